import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomText } from '@/ui/text/CustomText';
import { useStaticContent } from './static-content';

interface LinkProps {
  url: string | undefined;
  text: string;
  title?: string;
  useJsCode?: false;
}

/** Without an address it is plain text. */
function PageLink({ url, text, title = text, useJsCode }: LinkProps) {
  if (!url) return text;
  const open = () => NavigationService.navigate('Webview', { url, title, useJsCode });
  return (
    <CustomText role="link" variant="body" color="accent" onPress={open} style={styles.link}>
      {text}
    </CustomText>
  );
}

const part = (number: number) => I18n.translate(`sign_up_register_TNC_part${number}`);

/** The app's own sentence of consent. Without a checkbox it is shorter. */
export function TermConditions({ hideCheckBox }: { hideCheckBox?: boolean }) {
  const find = useStaticContent();
  const terms = <PageLink url={find('REG_TNC')?.value} text={part(2)} />;
  const privacy = (
    <PageLink url={find('REG_PRIVACY_POLICY')?.value} text={part(6)} title={I18n.translate('label_privacy_policy')} />
  );
  return (
    <>
      <CustomText variant="body">
        {part(1)}
        {terms}
        {` ${part(3)} `}
        {hideCheckBox ? privacy : <PageLink url={find('REG_TOFUSE')?.value} text={part(4)} />}
        {I18n.translate('form_full_stop')}
      </CustomText>
      {!hideCheckBox && (
        <CustomText variant="body">
          {part(5)}
          {privacy}
          {part(7)}
        </CustomText>
      )}
    </>
  );
}

/**
 * A sentence of the server's, split at every "%". A part that is a key of the static content is a link to it; `text`
 * has none.
 */
export function useLinkedSentence(content: string) {
  const find = useStaticContent();
  const pieces = content.split('%').map((piece, at, all) => {
    const entry = find(piece);
    // A "%" without a key next to it is a per cent sign: "10% off".
    const sign = at > 0 && !entry && !find(all[at - 1]) ? '%' : '';
    return entry ? { text: entry.title ?? '', url: entry.value } : { text: sign + piece };
  });
  return { pieces, text: pieces.map(({ text }) => text).join(''), hasLinks: pieces.some(({ url }) => url) };
}

export const TermsAndPrivacy = ({ content }: { content: string }) => (
  <CustomText variant="body">
    {useLinkedSentence(content).pieces.map(({ text, url }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is identified by its position
      <PageLink key={at} {...{ text, url }} useJsCode={false} />
    ))}
  </CustomText>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
