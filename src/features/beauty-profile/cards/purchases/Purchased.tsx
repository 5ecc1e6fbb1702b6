import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { change } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { Rating } from '@/ui/inputs/Rating';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../ProfileCard';
import { productPicture } from '../parts/product-link';
import type { CardProps } from '../types';

const texts = {
  done: 'profileCards_rated',
  refused: 'profileCards_notRated',
  unconfirmed: 'general_message_unconfirmed',
};

/** The middleware also answers some other codes with success, and has then stored nothing. */
async function sendRating(productCode: string | undefined, value: number): Promise<keyof typeof texts> {
  const rating = { memberNumber: MemberSession.getMemberNumber(), productCode, value };
  const outcome = await change((onSuccess, onFailure) =>
    SkinAnalysisActions.postGlowscanBeautyProfilePurchaseReviewUpdate(rating, onSuccess, onFailure),
  );
  return outcome.kind === 'done' && outcome.result?.status?.code !== 1000 ? 'refused' : outcome.kind;
}

function RatingForm({ product, onRated, onSkip }: { product: ProductWsDTO; onRated: () => void; onSkip?: () => void }) {
  const [stars, setStars] = useState(5);
  const [send, isSending] = useBusy(async () => {
    const outcome = await sendRating(product.code, stars);
    Toast.show(I18n.translate(texts[outcome]));
    if (outcome === 'done') onRated();
  });

  return (
    <>
      <View style={styles.product}>
        <AppImage source={productPicture(product)} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <CustomText variant="bodyStrong" numberOfLines={2}>
            {product.name}
          </CustomText>
          <Rating isSelectable size={Theme.zeplinSize(30)} onPress={setStars} />
        </View>
      </View>
      <View style={styles.buttons}>
        {onSkip && (
          <Button
            kind="plain"
            isSmall
            label={I18n.translate('profileCards_skip')}
            disabled={isSending}
            onPress={onSkip}
          />
        )}
        <Button isSmall label={I18n.translate('profileCards_rate')} isBusy={isSending} onPress={send} />
      </View>
    </>
  );
}

/** Asks for a rating of each product that was bought and not rated, one after the other. */
function RatingCard({ unrated }: { unrated: ProductWsDTO[] }) {
  const [waiting, setWaiting] = useState(unrated);
  const [product, ...others] = waiting;
  if (!product) return null;
  return (
    <ProfileCard testID="purchased-card" title={I18n.translate('profileCards_purchased')}>
      <RatingForm
        key={product.code}
        product={product}
        onRated={() => setWaiting(others)}
        onSkip={others.length > 0 ? () => setWaiting([...others, product]) : undefined}
      />
    </ProfileCard>
  );
}

export const Purchased = ({ own: { unrated } }: CardProps) => unrated && <RatingCard unrated={unrated} />;

const styles = StyleSheet.create({
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.small,
    borderRadius: Spacing.base,
    backgroundColor: Palette.warningTint,
  },
  picture: {
    width: Theme.zeplinSize(80),
    height: Theme.zeplinSize(80),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  words: { flex: 1, gap: Spacing.smaller },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.small },
});
