import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PerfTraceName, traceEventStop } from '@/analytics/perf-trace-name';
import { fetchScreens } from '@/navigation/features';
import type { ScreenNavigation } from '@/navigation/routes';
import { openShop } from './open-shop';
import { claimStartRun, type StartRun } from './start-run';

/** Runs the start for the splash page, and opens the screen that it chooses. */
export function useStartRun(navigation: ScreenNavigation) {
  const [steps, setSteps] = useState<string[]>([]);
  /** Only the newest run may navigate. */
  const newest = useRef<StartRun>(undefined);
  const isLeaving = useRef(false);

  const start = async (): Promise<void> => {
    newest.current?.giveUp();
    const run = claimStartRun();
    newest.current = run;
    const showSteps = () => setSteps([...run.steps]);
    showSteps();
    run.onStep = showSteps;
    const next = await run.destination;
    if (!next) return;
    isLeaving.current = true;
    if (next.route === 'Main') {
      const span = run.trace.startChild('_goToNextPage');
      await openShop();
      return span.finish();
    }
    // Fetched before navigating, so that no empty page shows in between.
    await fetchScreens(next.route);
    // Uses the page's own navigation: a start without a connection ends before the navigation service is ready.
    if (run.isInFront()) navigation.dispatch(StackActions.replace(next.route, next.params));
  };

  const open = useEffectEvent(start);
  useEffect(() => {
    open();
    return () => {
      traceEventStop(PerfTraceName.SPLASH_PAGE_START);
      newest.current?.giveUp();
    };
  }, []);
  return { steps, start, isLeaving: () => isLeaving.current };
}
