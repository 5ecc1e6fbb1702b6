import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { CardFace } from '../member-card/CardFace';
import { formatPoints, pointBalance } from '../member-card/points';
import { AccountExpirePointBarModule } from './AccountExpirePointBarModule';
import { PointsFigure } from './PointsFigure';

const Line = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View style={styles.line}>
    {cells.map((cell) => (
      <CustomText key={cell} variant={isHead ? 'captionStrong' : 'body'} shouldUxcamBlur={!isHead}>
        {cell}
      </CustomText>
    ))}
  </View>
);

/** The points of Hong Kong's loyalty programme. The line under them opens the list of their expiry dates. */
export function PointroveCardInfo({ isVip }: { isVip: boolean }) {
  const batches = useAppSelector(pointBalance)?.entries ?? [];
  const [isListOpen, setIsListOpen] = useState(false);
  const expiryDate = I18n.translate('pointrove_expiry_date');
  return (
    <View style={styles.block}>
      <CardFace>
        <PointsFigure />
      </CardFace>
      <AccountExpirePointBarModule data={batches[0]} isVip={isVip} onClick={() => setIsListOpen(true)} />
      <ModalSheet isOpen={isListOpen} title={expiryDate} onClose={() => setIsListOpen(false)}>
        <View>
          <Line isHead cells={[I18n.translate('pointrove_point'), expiryDate]} />
          {batches.map(({ pointsBalance, expirationDate }) => (
            <Line
              key={`${expirationDate} ${pointsBalance}`}
              cells={[formatPoints(pointsBalance), formatDate(expirationDate)]}
            />
          ))}
        </View>
      </ModalSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: Spacing.small,
    borderBottomWidth: 1,
    borderBottomColor: Palette.divider,
  },
});
