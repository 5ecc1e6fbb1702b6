import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { backendUrl } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { useAppSelector } from '@/store/use-app-selector';
import { BottomButton } from '@/ui/buttons/BottomButton';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Images } from '@/ui/pictures/images';
import { agreeTo, setTermsShowing, versionOf } from '../agreement';
import { brightButton, Poster } from '../Poster';

const link = (path: string, name: string) => `<a href="${backendUrl('webShop')}${path}">${name}</a>`;

const builtInTerms = () =>
  `<p>${I18n.translate('welcome_terms_text', {
    R1: link('/terms-conditions', I18n.translate('sign_up_register_TNC_part4')),
    R2: link('/privacy-policy', I18n.translate('sign_up_register_TNC_part6')),
  })}</p>`;

/** Terms that have changed since the shopper accepted them. They must be accepted again to continue. */
export default function TermsAgreement({ route, navigation }: ScreenProps<'TermsAgreement'>) {
  const { data, callback } = route.params;
  useBlockedBack(navigation);
  useEffect(() => {
    setTermsShowing(true);
    return () => setTermsShowing(false);
  }, []);

  // They may be accepted in another tab of the browser, and the fail page may cover this one in the meantime.
  const isAccepted = useAppSelector(({ app, store }) => (app.buTermsAgreement[store.region] ?? 0) >= versionOf(data));
  const isInFront = useIsFocused();
  const proceed = useEffectEvent(() => callback?.());
  useEffect(() => {
    if (isAccepted && isInFront) proceed();
  }, [isAccepted, isInFront]);

  const agree = useOneAtATime(() => agreeTo(data));
  const { image, value, buttonLabel } = data ?? {};
  return (
    <View style={styles.page}>
      <Poster
        image={image}
        own={Images.terms_agreement()}
        html={value || builtInTerms()}
        label={I18n.translate('welcome_label_terms')}
        foot={20}
        style={styles.page}
      />
      <BottomButton {...brightButton} label={buttonLabel || I18n.translate('welcome_button_next')} onPress={agree} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
