import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { LoadingDots } from '@/ui/states/LoadingDots';
import { MessagePage } from '@/ui/states/MessagePage';
import { failureText } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { clearedSearch, type ListState } from './paging/list-state';
import type { PagedList } from './paging/use-product-paging';

/** Shown instead of products: they failed to load, the filters leave none, or there are none. */
export function NoProducts({ list, state: { hasFailed, isFault, isFiltered }, paging }: PagedList) {
  const message = (title: string, text: string, picture: ImageSource, button?: { label: string; onPress(): void }) => (
    <MessagePage
      picture={<AppImage source={picture} style={styles.picture} />}
      title={I18n.translate(title)}
      text={I18n.translate(text)}
      button={button && { ...button, label: I18n.translate(button.label) }}
      style={styles.empty}
    />
  );
  if (hasFailed) {
    const picture = isFault ? Images.icon_splash_maintenance() : Images.icon_splash_no_network();
    const retry = { label: 'shell_loadFailed_button_retry', onPress: paging.retry };
    return message('plp_failed_title', failureText(isFault), picture, retry);
  }
  if (isFiltered) {
    const clear = { label: 'plp_filtered_button_clear', onPress: () => paging.restart(clearedSearch) };
    return message('plp_empty_title', 'plp_filtered_description', Images.noResult(), clear);
  }
  const isPartOfPage = list.isFromHomePage || list.scrollEnabled === false;
  const browse = { label: 'wish_list_button_browse', onPress: () => NavigationService.navigate('Home') };
  return message('plp_empty_title', 'plp_empty_description', Images.noResult(), isPartOfPage ? undefined : browse);
}

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <CustomTouchableOpacity onPress={onPress} hitSlop={10}>
    <CustomText style={styles.action}>{I18n.translate(label)}</CustomText>
  </CustomTouchableOpacity>
);

interface NextPageProps {
  state: ListState;
  onRetry: () => void;
  /** Where reaching the end loads nothing, a button does. */
  onMore?: () => void;
}

/** After the products: more are loading, or failed to load. */
export function NextPage({ state, onRetry, onMore }: NextPageProps) {
  if (!state.products?.length) return null;
  if (state.isLoading) return <LoadingDots style={styles.next} />;
  if (!state.hasFailed) {
    if (!onMore || state.allDataCalled) return null;
    return (
      <View style={styles.next}>
        <Action label="plp_button_more" onPress={onMore} />
      </View>
    );
  }
  return (
    <View style={styles.next}>
      <CustomText style={styles.text}>{I18n.translate('plp_nextPage_failed')}</CustomText>
      <Action label="shell_loadFailed_button_retry" onPress={onRetry} />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  empty: { paddingVertical: zeplinSize(48), backgroundColor: 'transparent' },
  picture: { width: zeplinSize(140), height: zeplinSize(140) },
  text: {
    marginTop: zeplinSize(8),
    fontSize: Typography.zeplin.font14,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
  next: { width: '100%', minHeight: zeplinSize(72), alignItems: 'center', justifyContent: 'center' },
  action: {
    padding: zeplinSize(8),
    fontSize: Typography.zeplin.font14,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.purpleBlue,
  },
});
