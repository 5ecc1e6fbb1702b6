import { Component, type ComponentType } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import { LoadFailed } from './LoadFailed';

// Each loaded component takes properties of its own.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Any = any;

/**
 * A component whose code is loaded when it is first shown. Until then `waiting` is shown. If it cannot be loaded, or
 * throws while rendering, the shopper is told and can try again; the rest of the app continues.
 */
export function lazyComponent(
  load: () => Promise<{ default: ComponentType<Any> }>,
  waiting: ComponentType = () => null,
): ComponentType<Any> {
  let Loaded: ComponentType<Any> | undefined;

  return class LazyComponent extends Component<Any, { isReady: boolean; hasFailed: boolean }> {
    override state = { isReady: !!Loaded, hasFailed: false };
    isShown = false;

    static getDerivedStateFromError = () => ({ hasFailed: true });

    override componentDidCatch(error: unknown): void {
      CrashReporting.captureException(error);
    }

    override componentDidMount(): void {
      this.isShown = true;
      if (!Loaded) this.fetch();
    }

    override componentWillUnmount(): void {
      this.isShown = false;
    }

    fetch = async (): Promise<void> => {
      this.setState({ hasFailed: false });
      try {
        Loaded ??= (await load()).default;
        if (this.isShown) this.setState({ isReady: true });
      } catch {
        if (this.isShown) this.setState({ hasFailed: true });
      }
    };

    override render() {
      const Waiting = waiting;
      if (this.state.hasFailed) return <LoadFailed onRetry={this.fetch} />;
      return Loaded && this.state.isReady ? <Loaded {...this.props} /> : <Waiting />;
    }
  };
}
