import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { PdpActions } from '@/store/pdp/actions';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import type { HomeModuleProps } from '../layout/module-props';
import { PictureStrip } from './recommended/PictureStrip';
import { useRecommended } from './recommended/recommended-products';

/** Products selected by what the member has looked at. */
export default function InspiredByYourBrowsingModule({ waiting }: HomeModuleProps) {
  const memberNumber = MemberSession.isLogin() && MemberSession.getMemberNumber();
  const found = useRecommended(
    memberNumber ? (use) => PdpActions.postInspiredByBrowsing({ memberNumber }, use) : undefined,
  );
  if (!found?.products.length) return <SteadyPlace isEmpty={Boolean(found)}>{waiting}</SteadyPlace>;
  const title = I18n.translate('home_inspired_title');
  return (
    <View style={styles.module}>
      <SectionHeading title={title} style={styles.heading}>
        <ViewAllLink
          of={title}
          onPress={() => NavigationService.push('GeneralProductListPage', { fullQuery: found.query, title })}
        />
      </SectionHeading>
      <PictureStrip {...found} gap={zeplinSize(30)} style={styles.strip} />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  module: { paddingVertical: zeplinSize(10) },
  heading: { marginHorizontal: Spacing.base, marginBottom: zeplinSize(10) },
  strip: { paddingHorizontal: Spacing.base },
});
