/** The four entries of the profile's summary. */
export type ProfileEntryComponent = 'skinScore' | 'skinSensitivity' | 'skinTone' | 'skinType';

/** The test whose button pulses in the summary pop-up. */
export type HighlightedButton = 'glowscan' | 'foundationFinder';

export interface ProfileStatus {
  didGlowscan: boolean;
  didFoundationFinder: boolean;
}

export type ProfileAction =
  | { type: 'GoToGlowscanResult' | 'ShowSkinTonePopup' | 'ShowSkinTypePopup' }
  | { type: 'ShowSummaryPopup'; highlightedButton: HighlightedButton };

const entries = {
  skinScore: { needs: 'glowscan', type: 'GoToGlowscanResult' },
  skinSensitivity: { needs: 'glowscan', type: 'GoToGlowscanResult' },
  skinTone: { needs: 'foundationFinder', type: 'ShowSkinTonePopup' },
  skinType: { needs: 'glowscan', type: 'ShowSkinTypePopup' },
} as const;

/** An entry shows its result, or offers the test that it still needs. */
export function decideProfileAction(pressed: { for: ProfileEntryComponent; status: ProfileStatus }): ProfileAction {
  const { needs, type } = entries[pressed.for];
  const isDone = needs === 'glowscan' ? pressed.status.didGlowscan : pressed.status.didFoundationFinder;
  return isDone ? { type } : { type: 'ShowSummaryPopup', highlightedButton: needs };
}
