import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { formatMoney } from '@/rules/product/currency';
import { useAppSelector } from '@/store/use-app-selector';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { exceedsCardLimit } from '../row-texts';
import type { RechargeAmounts } from '../types';

export function RechargeAmountChips({ rechargeAmountOption, selectedRechargeAmount, ...owner }: RechargeAmounts) {
  const balance = useAppSelector(({ eWallet }) => eWallet.eWalletCardsWsDTO?.EPrepayCard?.balance?.value);
  const limit = useAppSelector(({ app }) => app.tolvaryPay_topUp_max_limit);
  const title = I18n.translate('eWallet_Rechagre_label_SelectRecharge');
  return (
    <View style={styles.block}>
      <CustomText variant="bodyStrong">{title}</CustomText>
      <ChipGroup role="radiogroup" aria-label={title}>
        {rechargeAmountOption.map((amount) => (
          <Chip
            key={amount}
            role="radio"
            label={formatMoney(Number(amount))}
            isSelected={amount === selectedRechargeAmount}
            disabled={exceedsCardLimit(amount, balance, limit)}
            onPress={() => owner.onSelectRechargeAmount(amount)}
          />
        ))}
      </ChipGroup>
    </View>
  );
}

const styles = StyleSheet.create({ block: { padding: Spacing.base, gap: Spacing.small } });
