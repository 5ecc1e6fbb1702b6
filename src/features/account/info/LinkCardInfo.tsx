import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import { MemberCardPopUps } from '../member-card-pop-ups';
import { openWebPage } from '../web-pages';

/** Invites an online account to link a member card, with what that brings. */
export const LinkCardInfo = () => (
  <Card {...TestIds.testID(TestIds.viewLinkCardInfo)}>
    <View style={styles.row}>
      <AppImage source={AccountImages.ic_member_offer_gold()} style={styles.icon} />
      <View style={styles.grows}>
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('myAccount_info_label_joinYour')}
        </CustomText>
        <CustomText variant="heading" role="heading">
          {I18n.translate('myAccount_info_label_tolvaryMemberShip')}
        </CustomText>
      </View>
    </View>
    {StaticContentLookup.getMemberBenefit()?.map(({ id, title, value }) => (
      <View key={id} style={styles.row}>
        <CustomText variant="body" style={styles.grows}>{`・${title ?? ''}`}</CustomText>
        <ViewAllLink
          of={title}
          text={I18n.translate('myAccount_info_label_viewMore')}
          testId={TestIds.myAccountViewMore}
          onPress={() => openWebPage(value, title)}
        />
      </View>
    ))}
    <Button
      label={I18n.translate('myAccount_info_label_linkMemberCard')}
      onPress={() => MemberCardPopUps.showLinkCardPopUp({ isDirectToLinkCard: true })}
    />
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: 44, height: 44 },
  grows: { flex: 1 },
});
