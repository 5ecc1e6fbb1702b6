import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { LanguageMap } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Theme } from '@/ui/tokens/design-tokens';
import type { HomeModuleProps, HomeSettings } from '../layout/module-props';

type Settings = { uri: LanguageMap };

const getBannerImage = ({ uri, lang }: Partial<Settings> & HomeSettings) => ({
  uri: CmsLangHelper.getStringBylang(uri, lang) ?? '',
});

/** A narrow banner that switches between the standard and the express home. */
export default function ExpressEntryPointModule({ config }: HomeModuleProps<Settings>) {
  const source = getBannerImage(config);
  if (!source.uri) return null;
  return (
    <CustomTouchableOpacity
      aria-label={I18n.translate('home_expressEntry_button')}
      onPress={() => config.onHomePageModeChange?.()}
      style={styles.banner}
    >
      <AppImage source={source} resizeMode="cover" style={styles.picture} />
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  banner: { alignSelf: 'center', margin: zeplinSize(16) },
  picture: { width: zeplinSize(272), height: zeplinSize(39), borderRadius: zeplinSize(18) },
});
