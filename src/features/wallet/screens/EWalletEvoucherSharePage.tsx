import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { fetchScreens } from '@/navigation/features';
import type { ScreenProps } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { useBusy } from '@/ui/buttons/use-busy';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { ContactButton } from '../transfer/ContactButton';
import { recipientTypes } from '../transfer/recipient';
import { sendTransfer } from '../transfer/send-transfer';
import { TransferCard } from '../transfer/TransferCard';

type WayName = VoucherTransfer['type'];
/** An error is shown when the member has finished typing. */
type Entry = { text: string; isFinished?: boolean };

const tabs = Object.keys(recipientTypes) as WayName[];

/** Gives a coupon or voucher to another member. */
export default function EWalletEvoucherSharePage({
  route: { params },
  navigation,
}: ScreenProps<'EWalletEvoucherSharePage'>) {
  const { vouchers: voucher, isCoupon } = params;
  const [type, setType] = useState<WayName>('phoneNo');
  const [entries, setEntries] = useState<Partial<Record<WayName, Entry>>>({});
  const way = recipientTypes[type];
  const { text = '', isFinished } = entries[type] ?? {};
  const value = way.read(text);
  const isValid = way.accepts(value);
  const enter = (entry: Entry) => setEntries((all) => ({ ...all, [type]: entry }));

  useEffect(() => void fetchScreens('EWalletCouponShareSendPage'), []);

  const [send, isSending] = useBusy(async () => {
    const result = await sendTransfer({ type, value, ticketNo: voucher.voucherCode ?? '' });
    if (!result) return;
    // Back must not lead to the form for something that was given away, unless the member has left it already.
    if (result.isSuccess && navigation.isFocused()) navigation.replace('EWalletCouponShareSendPage', result);
    else navigation.push('EWalletCouponShareSendPage', result);
  });

  return (
    <Screen
      title={I18n.translate('eWallet_EWalletCR_label_transfer_coupon')}
      ground="page"
      isPadded
      button={{
        label: I18n.translate('e_wallet_share_voucher_button'),
        disabled: !isValid,
        isBusy: isSending,
        onPress: send,
      }}
    >
      <TransferCard voucher={voucher} isCoupon={isCoupon} />
      <Card title={I18n.translate('eWallet_EWalletCR_label_transfer_coupon_friend_data')}>
        <TabsStrip
          titles={tabs.map((name) => I18n.translate(recipientTypes[name].label))}
          selected={tabs.indexOf(type)}
          onSelect={(index) => setType(tabs[index] ?? type)}
        />
        <Input
          key={type}
          label={I18n.translate(way.label)}
          value={text}
          inputMode={way.inputMode}
          autoCapitalize="none"
          autoCorrect={false}
          hint={I18n.translate(way.rule)}
          error={isFinished && value && !isValid ? I18n.translate(way.rule) : undefined}
          onChange={(typed) => enter({ text: typed })}
          onEndEditing={(typed) => enter({ text: typed, isFinished: true })}
          rightButton={
            type === 'phoneNo' && <ContactButton onPick={(number) => enter({ text: number, isFinished: true })} />
          }
        />
      </Card>
    </Screen>
  );
}
