/*
 * Shows the checkout's row for the member card's details: a summary once it is complete, otherwise
 * a hint to fill them in. The profile comes from the store and the e-mail address from
 * `MemberSession`. A press opens the form page with the cart and a callback, which marks the page
 * with the outcome; until `memberConfirmed` is set, complete details carry a reminder to confirm
 * them.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ModuleHeading } from '../modules/ModuleHeading';
import type { RowProps } from '../page/types';
import { summaryLines } from './member-rules';

/**
 * `summaryLines` leaves out whatever is missing, so the count alone tells whether the details are
 * complete. A line added there needs a higher number here.
 */
const ALL_LINES = 4;

/**
 * The order decides: a market that offers the card first gets its icon whatever `hasPointrove`
 * says.
 */
function iconOf(region: string) {
  const { offersCardFirst, hasPointrove } = marketFacts(region);
  if (offersCardFirst) return Images.sg_checkout_member_info();
  return hasPointrove ? Images.icon_membercard() : Images.icon_new_membercard();
}

/** The details for the member card that this order buys. */
export function CheckoutMemberInfo({ page: { cart, memberConfirmed, actions } }: RowProps) {
  const region = useAppSelector(({ store }) => store.region);
  const profile = useAppSelector(({ user }) => user.userProfile?.[region]);
  const [email, setEmail] = useState('');
  // Asks again for each new profile object. While the address is unknown or cannot be read it is
  // empty, and the summary counts as incomplete.
  useEffect(() => {
    if (!profile) return;
    MemberSession.getUserEmail().then(
      (known = '') => setEmail(known),
      () => setEmail(''),
    );
  }, [profile]);

  const lines = summaryLines(profile, email, region);
  const isComplete = lines.length === ALL_LINES;
  // Called with true after the details were saved, and with false when the shopper goes on without
  // the card.
  const onSubmitted = (memberConfirmed: boolean) => actions.mark({ memberConfirmed });
  return (
    <Card>
      <ModuleHeading
        isPrivate
        icon={iconOf(region)}
        title={I18n.translate('checkout_member_title')}
        text={isComplete ? lines.join('\n') : I18n.translate('checkout_member_hint_fill')}
        onPress={() => NavigationService.navigate('CheckoutMemberInfoPage', { cart, onSubmitted })}
      />
      {isComplete && !memberConfirmed && (
        <CustomText variant="caption" style={styles.hint}>
          {I18n.translate('checkout_member_hint_confirm')}
        </CustomText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  hint: {
    padding: Spacing.smaller,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.warningTint,
    overflow: 'hidden',
  },
});
