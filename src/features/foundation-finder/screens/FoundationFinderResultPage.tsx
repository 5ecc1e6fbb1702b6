import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { reportConcerns, reportShade } from '../analytics';
import { FinderScreen } from '../look/FinderScreen';
import { chosenAnswers } from '../questions/answers';
import { ArtistTip, BrandBanner, Choices, Greeting, OtherBrandButton, SignInOffer } from '../result/blocks';
import { Coupon } from '../result/Coupon';
import { FeedbackForm } from '../result/FeedbackForm';
import { changeBrand, leaveResult, startOver } from '../result/leave-result';
import { NoShade } from '../result/NoShade';
import { isShade, varieties } from '../result/result-helper';
import { SendResult } from '../result/SendResult';
import { Shades } from '../result/Shades';
import { TryAgain } from '../result/TryAgain';
import { useSavedResult } from '../result/use-saved-result';
import { useSelfie } from '../result/use-selfie';

/** The shades that were found, and all that can be done with them. */
export default function FoundationFinderResultPage(props: ScreenProps<'FoundationFinderResultPage'>) {
  const { params } = props.route;
  const { selectedBrand, staticContent = {} } = params;
  const [results] = useState(() =>
    params.updateResult ? currentStore.state()?.foundationFinder.foudationData : params.finderResults,
  );
  const isMember = useAppSelector(() => MemberSession.isLogin());
  const savedId = useSavedResult(results, params);
  const selfie = useSelfie(params);
  const found = results && results.success !== false ? results : undefined;
  const hasShade = varieties.some((type) => isShade(found?.[type]));
  const chosen = chosenAnswers(params.questions, params.questionAnswerIdPair);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, on arrival
  useEffect(() => {
    if (found && !params.updateResult) reportShade(found.best);
    reportConcerns(chosen);
  }, []);

  const hasAnswer = !params.hasFailed;
  const brands = params.originalBands ?? results?.other_available_brands ?? [];
  const chooseBrand = () => NavigationService.push('FoundationFinderBrandSelectionPage', { ...params, brands });
  return (
    <FinderScreen isPadded showBag onBack={() => leaveResult(params)}>
      {selectedBrand ? (
        <BrandBanner brand={selectedBrand} onChange={() => changeBrand(params)} />
      ) : (
        found && <Greeting selfie={selfie} />
      )}
      {found && <Shades results={found} resultId={params.resultId} />}
      {!found && (hasAnswer ? <NoShade /> : <TryAgain {...props} />)}
      {hasShade && <SendResult savedId={savedId} />}
      {found && !isMember && BuConfigFlags.isEnableLoginPopupFoundationFinder() && <SignInOffer />}
      {!!params.payload && brands.length > 0 && <OtherBrandButton onPress={chooseBrand} />}
      {!!results?.promotion_code && (
        <Coupon code={results.promotion_code} content={staticContent} isMember={isMember} />
      )}
      {chosen.length > 0 && <Choices chosen={chosen} />}
      {!!results?.tips && <ArtistTip tip={results.tips} picture={staticContent.RESULT_TIPS_IMAGE} />}
      {hasShade && <FeedbackForm />}
      <Button
        kind="secondary"
        label={I18n.translate('foundation_result_startOver')}
        onPress={() => startOver(results, params)}
      />
    </FinderScreen>
  );
}
