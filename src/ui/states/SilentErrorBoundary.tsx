import { Component, type ReactNode } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';

/** A block that throws while rendering is left out; the rest of the page stays. */
export class SilentErrorBoundary extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: unknown): void {
    CrashReporting.captureException(error);
  }

  override render() {
    return this.state.isBroken ? null : this.props.children;
  }
}
