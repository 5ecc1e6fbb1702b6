import { Component } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import { fetchComponent, fetchedComponent } from '@/basics/component-code';
import { modulesOf } from '@/navigation/features';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import type { HomeModuleProps } from './module-props';

/** Prefetches modules that a page is likely to start with, while it waits for its layout. */
export function preloadModules(names: string[]): void {
  const modules = modulesOf('home');
  // One that fails is loaded again when it is rendered.
  void Promise.allSettled(names.flatMap((name) => modules[name] ?? []).map(fetchComponent));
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
    const load = modulesOf('home')[this.props.name];
    if (!load || fetchedComponent(load)) return;
    fetchComponent(load).then(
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
    const load = modulesOf('home')[name];
    if (!load) return null;
    const Loaded = fetchedComponent(load);
    if (Loaded && !hasFailed) return <Loaded {...props} />;
    return <SteadyPlace isEmpty={hasFailed}>{props.waiting}</SteadyPlace>;
  }
}
