import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { LoadingDots } from '@/ui/states/LoadingDots';
import { MessagePage } from '@/ui/states/MessagePage';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ListState } from './paging/list-state';

interface Props {
  state: ListState;
  onRetry: () => void;
}

/** Shown instead of products: there are none, or they failed to load. */
export function NoProducts({ state: { hasFailed }, onRetry }: Props) {
  const [title, text] = hasFailed
    ? ['plp_failed_title', 'shell_loadFailed_label_description']
    : ['plp_empty_title', 'plp_empty_description'];
  return (
    <MessagePage
      picture={
        <AppImage source={hasFailed ? Images.icon_splash_no_network() : Images.noResult()} style={styles.picture} />
      }
      title={I18n.translate(title)}
      text={I18n.translate(text)}
      button={hasFailed ? { label: I18n.translate('shell_loadFailed_button_retry'), onPress: onRetry } : undefined}
      style={styles.empty}
    />
  );
}

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <CustomTouchableOpacity onPress={onPress} hitSlop={10}>
    <CustomText style={styles.action}>{I18n.translate(label)}</CustomText>
  </CustomTouchableOpacity>
);

interface NextPageProps extends Props {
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
