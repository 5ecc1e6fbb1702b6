import { StyleSheet, View } from 'react-native';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Spacing } from '../tokens/design-tokens';

interface Props {
  error?: string;
  /** Shown while there is no error. */
  hint?: string;
  /** For the `aria-describedby` of the field. */
  id?: string;
}

/** The line under a field. It keeps its height while empty, so that an error does not move the layout. */
export function FieldMessage({ error, hint, id }: Props) {
  useAnnouncement(error);
  return (
    <View id={id} style={styles.line}>
      {error ? (
        <CustomText key="error" role="alert" aria-live="assertive" variant="caption" color="error">
          {error}
        </CustomText>
      ) : (
        Boolean(hint) && (
          <CustomText variant="caption" color="textMuted">
            {hint}
          </CustomText>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 26, paddingVertical: Spacing.smallest },
});
