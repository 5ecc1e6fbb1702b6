import { useEffect } from 'react';
import { DateUtils } from '@/basics/date-utils';
import type { AppConfigEntry } from '@/records/app-config';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { useAppSelector } from '@/store/use-app-selector';

export type Configuration = AppConfigEntry[] | undefined;

const POINTS = 'review.reward.value.2';
const LENGTH = 'CustomerReviewRewardCommentLengthValidator.comment.length';
const WINDOW = 'CustomerReviewRewardOrderCompleteDateValidator';
const DAY = 86_400_000;

const find = (configuration: Configuration, key: string) => configuration?.find((entry) => entry.key === key)?.value;

/** Loads the commerce configuration, which contains the terms of the reward for reviews. */
export function useConfiguration(): Configuration {
  useEffect(() => {
    dispatch(FormActions.getConfigParam());
  }, []);
  return useAppSelector(({ appData }) => appData.configurationListWsDTO?.configuration);
}

export interface RewardTerms {
  /** The minimum length of a comment that earns the points. */
  validLength: number;
  earnPoint: number;
}

export function rewardTerms(configuration: Configuration): RewardTerms {
  const integerSetting = (key: string) => Number.parseInt(String(find(configuration, key)), 10) || 0;
  return { validLength: integerSetting(LENGTH), earnPoint: integerSetting(POINTS) };
}

/** The editor's hint for a comment of this length: a text's key, and the number for its placeholder. */
export function rewardPrompt(length: number, { validLength, earnPoint }: RewardTerms, isRewardAvailable: boolean) {
  const isEnough = length > 0 && length >= validLength;
  // Without the terms, which may have failed to load, there is nothing to promise.
  const isOffered = isRewardAvailable && earnPoint > 0;
  if (isEnough) return { key: `rating_reviews_program_${isOffered ? 3 : 2}`, value: earnPoint, isEnough };
  return { key: `rating_reviews_program_${isOffered && length === 0 ? 1 : 0}`, value: validLength, isEnough };
}

/** In percent. The bar is full at `factor` times the length that earns the points. */
export function commentProgress(length: number, { validLength }: RewardTerms, factor: number): number {
  return length === 0 ? 0 : Math.min(100, (100 * length) / (validLength * factor));
}

/** The campaign runs between its dates, and for the period after it in which its last orders can still be reviewed. */
export function isShowRatingReviewBanner(configuration: Configuration, serverDate: string): boolean {
  const now = DateUtils.convertISO8601ToTimestamp(serverDate);
  const time = (name: string) => {
    const date = find(configuration, `${WINDOW}.${name}`);
    return date === undefined ? now : DateUtils.convertISO8601ToTimestamp(String(date));
  };
  const end = time('endDate') + (Number(find(configuration, `${WINDOW}.day`)) || 0) * DAY;
  return Number(find(configuration, POINTS)) > 0 && now > time('startDate') && now < end;
}
