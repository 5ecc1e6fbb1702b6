import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Pager, type PagerHandle } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

/** The news of a release, page by page in a sheet over the home. The home decides when to show it. */
export default function HomeWhatsNewPage({ route, navigation }: ScreenProps<'HomeWhatsNewPage'>) {
  const entries = route.params.data ?? [];
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const isLast = page >= entries.length - 1;

  // A second press must not close the screen below.
  const isClosed = useRef(false);
  function close() {
    if (isClosed.current) return;
    isClosed.current = true;
    navigation.goBack();
  }

  return (
    <ModalSheet
      isOpen
      title={I18n.translate('whatsNew_header')}
      onClose={close}
      closeTestId={TestIds.whatsNewsCloseBtn}
      isPadded={false}
      height="95%"
      button={{
        label: I18n.translate(isLast ? 'whatsNew_button_label_ok' : 'whatsNew_button_label_next'),
        onPress: isLast ? close : () => pager.current?.turnTo(page + 1),
      }}
    >
      <View {...TestIds.testID(TestIds.whatsNewsView)}>
        <Pager ref={pager} onPageChange={setPage} dotsStyle={styles.dots}>
          {entries.map(({ title, content, image }, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
            <View key={at} style={styles.page}>
              <CustomText role="heading" variant="headline" style={styles.centred}>
                {title}
              </CustomText>
              <CustomText variant="body" color="textSecondary" style={[styles.centred, styles.content]}>
                {content}
              </CustomText>
              <AppImage source={{ uri: image }} resizeMode="contain" style={styles.picture} />
            </View>
          ))}
        </Pager>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: Spacing.smaller, paddingTop: Spacing.smaller, paddingHorizontal: Spacing.larger },
  centred: { textAlign: 'center' },
  /** Images are aligned, whatever the length of the texts. */
  content: { flexGrow: 1 },
  picture: { height: Math.min(Theme.zeplinSize(327), Theme.deviceHeight * 0.42), marginTop: Spacing.smaller },
  dots: { marginTop: Spacing.smaller },
});
