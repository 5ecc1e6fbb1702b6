import { Component, type ComponentType } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import { type AnyComponent, fetchComponent, fetchedComponent, type Load } from '@/basics/component-code';
import { openLatestRelease } from '@/platform/not-loaded';
import { LoadFailed, type LoadFailedProps } from './LoadFailed';

interface State {
  isReady: boolean;
  /** "load": its code did not arrive. "fault": it threw while rendering. */
  failure?: 'load' | 'fault';
}

/**
 * A component whose code is loaded when it is first shown. Until then `waiting` is shown. If it cannot be loaded, or
 * throws while rendering, `failed` is shown and offers another try; the rest of the app continues.
 */
export function lazyComponent(
  load: Load,
  waiting: ComponentType = () => null,
  failed: ComponentType<LoadFailedProps> = LoadFailed,
): AnyComponent {
  return class LazyComponent extends Component<object, State> {
    override state: State = { isReady: !!fetchedComponent(load) };
    isShown = false;

    static getDerivedStateFromError = (): Partial<State> => ({ failure: 'fault' });

    override componentDidCatch(error: unknown): void {
      CrashReporting.captureException(error);
    }

    override componentDidMount(): void {
      this.isShown = true;
      if (!this.state.isReady) this.fetch();
    }

    override componentWillUnmount(): void {
      this.isShown = false;
    }

    fetch = async (): Promise<void> => {
      this.setState({ failure: undefined });
      try {
        await fetchComponent(load);
        if (this.isShown) this.setState({ isReady: true });
      } catch {
        if (this.isShown) this.setState({ failure: 'load' });
      }
    };

    /** May restart the app, so it takes a press. */
    retry = async (): Promise<void> => {
      await this.fetch();
      if (!fetchedComponent(load)) await openLatestRelease();
    };

    override render() {
      const [Waiting, Failed] = [waiting, failed];
      const { isReady, failure } = this.state;
      const Loaded = isReady && fetchedComponent(load);
      if (failure) return <Failed onRetry={this.retry} onReconnect={this.fetch} isFault={failure === 'fault'} />;
      return Loaded ? <Loaded {...this.props} /> : <Waiting />;
    }
  };
}
