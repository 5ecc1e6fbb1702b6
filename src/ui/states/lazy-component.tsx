import { Component, type ComponentType } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import { openLatestRelease } from '@/platform/not-loaded';
import { LoadFailed, type LoadFailedProps } from './LoadFailed';

// Each loaded component takes properties of its own.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Any = any;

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
  load: () => Promise<{ default: ComponentType<Any> }>,
  waiting: ComponentType = () => null,
  failed: ComponentType<LoadFailedProps> = LoadFailed,
): ComponentType<Any> {
  let Loaded: ComponentType<Any> | undefined;

  return class LazyComponent extends Component<Any, State> {
    override state: State = { isReady: !!Loaded };
    isShown = false;

    static getDerivedStateFromError = (): Partial<State> => ({ failure: 'fault' });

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
      this.setState({ failure: undefined });
      try {
        Loaded ??= (await load()).default;
        if (this.isShown) this.setState({ isReady: true });
      } catch {
        if (this.isShown) this.setState({ failure: 'load' });
      }
    };

    retry = async (): Promise<void> => {
      await this.fetch();
      if (!Loaded) await openLatestRelease();
    };

    override render() {
      const [Waiting, Failed] = [waiting, failed];
      const { isReady, failure } = this.state;
      if (failure) return <Failed onRetry={this.retry} isFault={failure === 'fault'} />;
      return Loaded && isReady ? <Loaded {...this.props} /> : <Waiting />;
    }
  };
}
