import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { storeState } from '@/store/current-store';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { CustomText } from '@/ui/text/CustomText';
import { catalogueText, useContent } from '../content';
import { storeCurrentResult } from '../result/current-result';
import { RunSteps } from '../run/RunSteps';
import { type FinishedRun, problemOf, type RunStage, runAnalysis } from '../run/run-analysis';
import { GrowingBar } from '../stage/GrowingBar';
import { Selfie } from '../stage/Selfie';
import { Stage, StageFoot } from '../stage/Stage';
import { Viewfinder } from '../stage/Viewfinder';

const steps = ['loaderAnalysis', 'loaderRoutine', 'loaderProducts'];

/** The current step, and how far the bar grows during it. */
const stages = {
  analysis: { step: 0, to: 0.4, duration: 2000 },
  routine: { step: 1, to: 0.6, duration: 1000 },
  products: { step: 2, to: 0.85, duration: 1500 },
  finished: { step: 3, to: 1, duration: 1000 },
};

/** Runs one analysis of the stored selfie, and opens its result. */
export default function GlowscanLoadingPage({ route, navigation }: ScreenProps<'GlowscanLoadingPage'>) {
  const { text } = useContent('GLOWSCAN_LOADER');
  const [{ glowscanImage: selfie, glowscanPhotoType, skinAnnotation: annotation }] = useState(
    () => storeState().glowscan,
  );
  const [stage, setStage] = useState<RunStage>('analysis');
  const [result, setResult] = useState<FinishedRun>();
  const [outcome, setOutcome] = useState<'finished' | { problem: string }>();
  const isInFront = useIsInFront();
  const isResultOpen = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one run for each opening
  useEffect(() => {
    let isOpen = true;
    runAnalysis(route.params, selfie ?? '', { onStage: setStage, isWanted: () => isOpen }).then(setResult, (failure) =>
      setOutcome({ problem: problemOf(failure) }),
    );
    return () => {
      isOpen = false;
    };
  }, []);

  // When a run ends while another page covers it, for example one from a push message, it waits for the shopper.
  useEffect(() => {
    if (!outcome || !isInFront) return;
    if (outcome !== 'finished') {
      navigation.goBack();
      Toast.show(outcome.problem);
    } else if (isResultOpen.current) {
      // Back from the result by a swipe or the browser's button: returns to the questions.
      navigation.goBack();
    } else {
      isResultOpen.current = true;
      if (result) storeCurrentResult({ ...result, isStored: false, selfie, annotation });
      NavigationService.push('GlowscanResultPage', result?.products);
    }
  }, [outcome, isInFront, navigation, result, selfie, annotation]);

  const { step, to, duration } = stages[result ? 'finished' : stage];
  return (
    <Stage title={catalogueText('glowscan_landing_header_label')}>
      <Viewfinder isScanning>
        <Selfie uri={selfie} isWhole={glowscanPhotoType === 'GALLERY'} />
      </Viewfinder>
      <StageFoot>
        <CustomText role="heading" variant="title" color="textOnDark" style={styles.centred}>
          {text('loaderTitle')}
        </CustomText>
        <GrowingBar
          label={text('loaderTitle')}
          to={to}
          duration={duration}
          onArrival={result && (() => setOutcome('finished'))}
        />
        <RunSteps labels={steps.map(text)} current={step} />
      </StageFoot>
    </Stage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
