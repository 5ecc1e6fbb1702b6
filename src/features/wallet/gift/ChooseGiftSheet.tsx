import { useEffect, useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { GiftOnSale } from '@/records/wallet';
import { formatMoney } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { useBusy } from '@/ui/buttons/use-busy';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';

interface Props {
  gifts: GiftOnSale[];
  onClose(): void;
}

/** The first step of sending a gift: its value and a message. It stays open below the form, for members who return. */
export function ChooseGiftSheet({ gifts, onClose }: Props) {
  const [couponId, setCouponId] = useState(gifts[0]?.couponId ?? '');
  const [message, setMessage] = useState('');
  const amountLabel = I18n.translate('eWallet_sendGift_label_amount');

  // The member may close the sheet before the answer arrives.
  const isInFront = useIsInFront();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = isInFront;
    return () => {
      isShown.current = false;
    };
  }, [isInFront]);

  const [goOn, isBusy] = useBusy(async () => {
    await ask((done, failed) => EGiftCardActions.postAddEGiftCardToCart({ couponId, message }, done, failed)).then(
      () => isShown.current && NavigationService.navigate('GiftFormFill', { cardId: couponId, message }),
      (error) => isShown.current && showFailure(error),
    );
  });

  return (
    <ModalSheet
      isOpen
      title={I18n.translate('eWallet_sendGift_title')}
      onClose={onClose}
      button={{ label: I18n.translate('general_continue'), isBusy, onPress: goOn }}
    >
      <CustomText variant="bodyStrong">{amountLabel}</CustomText>
      <ChipGroup role="radiogroup" aria-label={amountLabel}>
        {gifts.map((gift) => (
          <Chip
            key={gift.couponId}
            role="radio"
            label={formatMoney(gift.amount)}
            isSelected={gift.couponId === couponId}
            onPress={() => setCouponId(gift.couponId)}
          />
        ))}
      </ChipGroup>
      <InputWithCounter
        title={I18n.translate('eWallet_sendGift_label_message')}
        value={message}
        maxTextLength={120}
        onChange={setMessage}
      />
    </ModalSheet>
  );
}
