import { StyleSheet } from 'react-native';
import { RedemptionOffersModule } from '@/features/bag';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';

/** Products that can be redeemed with this one. The block is the bag's, and has its own margins. */
export const Redemption = ({ page }: BlockProps) => (
  <Block isFullWidth style={styles.block}>
    <RedemptionOffersModule redemptionData={page.data.productRedemptionList?.products} />
  </Block>
);

const styles = StyleSheet.create({ block: { paddingTop: 0, paddingBottom: 0 } });
