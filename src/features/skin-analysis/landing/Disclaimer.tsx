/*
 * Asks for consent in a sheet whose button stays disabled until the checkbox is ticked. The
 * sentence beside the box comes from the message catalogue and is cut into pieces, some of which
 * begin with a link. Those pieces are used twice: joined as plain text for the checkbox's label,
 * and drawn as text with pressable links. Agreeing and closing are passed to the parent, which
 * also holds the open state.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { backendUrl } from '@/config/build/build-settings';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { openAddress } from '@/platform/open-address';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { catalogueText } from '../content';

interface ConsentPiece {
  /** Shown before the text. */
  link?: 'privacy' | 'tnc';
  text: string;
}

/** Editors write "$_p" for the link to the privacy policy and "$_t" for that to the terms. */
const consentPieces = (sentence: string): ConsentPiece[] =>
  sentence.split('$').map((piece) => {
    if (piece.includes('_p')) return { link: 'privacy', text: piece.replace('_p', '') };
    if (piece.includes('_t')) return { link: 'tnc', text: piece.replace('_t', '') };
    return { text: piece };
  });

const paths = { privacy: '/privacy-policy', tnc: '/terms-conditions' };
type Link = keyof typeof paths;

const labelOf = (link: Link) => catalogueText(`glowscan_disclaimer_${link}_label`);
/**
 * An address from the catalogue wins. If that message is empty, the path is appended to the web
 * shop's address, because "+" binds tighter than "||".
 */
const open = (link: Link) =>
  openAddress(MessageCatalogue.getMessage(`glowscan_disclaimer_${link}_link`) || backendUrl('webShop') + paths[link]);

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onAgree: () => void;
}

/** The tick stays while the sheet is closed. */
export function Disclaimer({ isOpen, onClose, onAgree }: Props) {
  // Kept apart from isOpen, so closing the sheet doesn't reset it.
  const [isTicked, setTicked] = useState(false);
  const pieces = consentPieces(catalogueText('glowscan_disclaimer_content'));
  return (
    <ModalSheet
      isOpen={isOpen}
      title={catalogueText('glowscan_disclaimer_dialog_title')}
      onClose={onClose}
      button={{ label: catalogueText('glowscan_disclaimer_btn_label'), disabled: !isTicked, onPress: onAgree }}
    >
      <CustomText variant="body" color="textSecondary">
        {catalogueText('glowscan_disclaimer_dialog_msg')}
      </CustomText>
      <Checkbox
        label={pieces.map(({ link, text }) => (link ? labelOf(link) : '') + text).join('')}
        isChecked={isTicked}
        onChange={setTicked}
      >
        <CustomText variant="body">
          {pieces.map(({ link, text }) => (
            <Fragment key={`${link}${text}`}>
              {link && (
                <CustomText
                  role="link"
                  variant="bodyStrong"
                  color="accent"
                  style={styles.link}
                  onPress={() => open(link)}
                >
                  {labelOf(link)}
                </CustomText>
              )}
              {text}
            </Fragment>
          ))}
        </CustomText>
      </Checkbox>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
