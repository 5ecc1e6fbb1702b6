import { Fragment } from 'react';
import { Text } from 'react-native';
import { systemFont } from '@/ui/text/system-font';
import { Typography } from '@/ui/tokens/design-tokens';

const bold = { fontFamily: Typography.fontFamily.medium };

/** A text in which a phrase stands out wherever it occurs. Goes inside a `CustomText`. */
export const BoldPhrase = ({ text, phrase }: { text: string; phrase: string }) =>
  text.split(phrase).map((piece, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: pieces may be equal
    <Fragment key={at}>
      {at > 0 && (
        <Text allowFontScaling={false} style={[bold, systemFont(bold, phrase)]}>
          {phrase}
        </Text>
      )}
      {piece}
    </Fragment>
  ));
