import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { twoTone } from '@/ui/pictures/compose';
import { Images } from '@/ui/pictures/images';
import * as icons from '@/ui/pictures/page-icons';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

const titles = {
  glowscan: 'BP_ENTRY_GLOWSCANLAB_TITLE',
  foundation: 'BP_ENTRY_FF_TITLE',
  tintly: 'BP_ENTRY_TINTLY_TITLE',
  seasonal: 'BP_ENTRY_HUEROOM_TITLE',
};
type Test = keyof typeof titles;
type Results = Partial<Record<Test, { lastUpdated?: string | null }>>;

const tests = Object.keys(titles) as Test[];
const picture = twoTone(icons.sparkles, '#FFC2D6');

/** The way to the beauty profile, with the tests that the shopper has taken ticked off. */
export function BeautyBlock() {
  const [results, setResults] = useState<Results>({});
  const isInFront = useIsInFront();
  // A test may have been completed on the page that covered the tab.
  useEffect(() => {
    if (!isInFront) return;
    ask((done, failed) => SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'homepage' }, done, failed)).then(
      (reply) => reply?.data && setResults(reply.data as Results),
      () => undefined,
    );
  }, [isInFront]);

  const taken = tests.filter((test) => results[test]?.lastUpdated);
  return (
    <Card isList>
      <ListRow
        icon={picture}
        title={I18n.translate('myAccount_control_title_beauty')}
        description={MessageCatalogue.getMessage(`BP_BEAUTY_PROFILE_ENTRY_FIN_${taken.length}`)}
        onPress={() => NavigationService.navigate('GlowscanBeautyProfilePage')}
      />
      <View style={styles.tests}>
        {tests.map((test) => (
          <View key={test} style={styles.test}>
            <AppImage
              source={taken.includes(test) ? Images.icon_check_clicked() : Images.icon_check_normal()}
              aria-label={taken.includes(test) ? I18n.translate('myAccount_control_label_testTaken') : undefined}
              style={styles.tick}
            />
            <CustomText variant="caption" color="textSecondary" style={styles.name}>
              {MessageCatalogue.getMessage(titles[test])}
            </CustomText>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  tests: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: Spacing.smaller, paddingHorizontal: Spacing.base },
  test: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: Spacing.smallest },
  tick: { width: 14, height: 14 },
  name: { flex: 1 },
});
