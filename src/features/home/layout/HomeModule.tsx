import { Component, type ComponentType } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import type { Load } from '@/basics/component-code';
import { modulesOf } from '@/navigation/features';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import type { HomeModuleProps } from './module-props';

type Module = ComponentType<HomeModuleProps>;

const loaded = new Map<string, Module>();
const loading = new Map<string, Promise<Module>>();

/** Each module's code is loaded once; if that failed, the next page tries again. */
function fetchModule(name: string, load: Load): Promise<Module> {
  let fetching = loading.get(name);
  if (!fetching) {
    fetching = load().then((file) => {
      loaded.set(name, file.default);
      return file.default;
    });
    fetching.catch(() => loading.delete(name));
    loading.set(name, fetching);
  }
  return fetching;
}

/** Prefetches modules that a page is likely to start with, while it waits for its layout. */
export function preloadModules(names: string[]): void {
  for (const name of names) {
    const load = modulesOf('home')[name];
    // If this fails, the module is loaded again when it is rendered.
    if (load) fetchModule(name, load).catch(() => undefined);
  }
}

interface Props extends HomeModuleProps<Record<string, unknown>> {
  /** The name under which a feature registered it. */
  name: string;
}

/** A module of the home. An unknown one, or one that throws, is left out; the rest of the page is shown. */
export class HomeModule extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  isShown = false;

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    CrashReporting.captureException(error);
  }

  override componentDidMount(): void {
    this.isShown = true;
    const { name } = this.props;
    const load = modulesOf('home')[name];
    if (!load || loaded.has(name)) return;
    fetchModule(name, load).then(
      () => this.isShown && this.forceUpdate(),
      () => this.isShown && this.setState({ hasFailed: true }),
    );
  }

  override componentWillUnmount(): void {
    this.isShown = false;
  }

  override render() {
    const { name, ...props } = this.props;
    const { hasFailed } = this.state;
    if (!(name in modulesOf('home'))) return null;
    const Loaded = loaded.get(name);
    if (Loaded && !hasFailed) return <Loaded {...props} />;
    return <SteadyPlace isEmpty={hasFailed}>{props.waiting}</SteadyPlace>;
  }
}
