import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { NetworkError } from '@/network/network-error';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

interface Captcha {
  image?: string;
  token?: string;
}

/** A picture of characters, and a field for them. Its value is the picture's token, "|" and the text. */
export function CaptchaComponent(props: FieldWidgetProps) {
  const { value, onChange, onBlur, onSubmitEditing, ref } = props;
  const [captcha, setCaptcha] = useState<{ picture: { uri: string }; token: string }>();
  // Until its own picture has loaded, the field may contain the answer to one from an earlier visit.
  const typed = value.startsWith(`${captcha?.token ?? ''}|`) ? value.slice(value.indexOf('|') + 1) : '';
  const latest = useRef({ typed, request: 0 });
  latest.current.typed = typed;

  const refresh = useCallback(() => {
    const request = ++latest.current.request;
    const fail = (error?: NetworkError) => {
      if (request !== latest.current.request) return;
      Dialogs.showApiError(error?.getMessage?.(), { title: I18n.translate('formUpdate_error_title') });
    };
    const show = (reply?: Captcha) => {
      if (request !== latest.current.request) return;
      if (!reply?.image || !reply.token) return fail();
      const text = latest.current.typed;
      setCaptcha({ picture: { uri: reply.image }, token: reply.token });
      onChange(`${reply.token}|${text}`);
    };
    dispatch(FormActions.getCaptcha(show, fail));
  }, [onChange]);

  useEffect(() => {
    refresh();
    return () => {
      latest.current.request += 1;
    };
  }, [refresh]);

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.picture}>
          {captcha && (
            <AppImage
              source={captcha.picture}
              aria-label={I18n.translate('form_captcha_picture')}
              style={styles.picture}
            />
          )}
        </View>
        <Button
          kind="secondary"
          isSmall
          icon={Images.icon_refresh()}
          label={I18n.translate('contactUs_question_button_refresh')}
          onPress={refresh}
          style={styles.button}
        />
      </View>
      <Input
        {...lookOf(props)}
        {...{ ref, onSubmitEditing }}
        value={typed}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="next"
        onChange={(text) => onChange(`${captcha?.token ?? ''}|${text}`)}
        onEndEditing={onBlur}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingTop: Spacing.large,
    paddingBottom: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  picture: { width: 150, height: 39, backgroundColor: Palette.fill },
  button: { flexShrink: 1, paddingHorizontal: Spacing.small },
});
