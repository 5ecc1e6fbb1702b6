import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { chosenOption } from '../rules/options';
import { FieldGroup } from './FieldGroup';
import { Radio } from './Radio';
import type { FieldWidgetProps } from './widget';

/** A short list of options, all visible. The field stores the id of the chosen one. */
export function RadioOptions(props: FieldWidgetProps) {
  const { field, onChange, ref } = props;
  const entries = useAppSelector((state) => state.app.staticContentList);
  const options = field.optionList ?? [];
  if (options.length === 0) return null;
  const chosen = chosenOption(field);
  return (
    <FieldGroup of={props} role="radiogroup">
      {options.map((option, at) => {
        const uri = entries?.find(({ key, image }) => key === option.iconClass && image)?.image;
        const picture = uri ? { uri } : Images.icon_default_square();
        return (
          <Radio
            key={option.id}
            ref={at === 0 ? ref : undefined}
            label={option.label}
            isChosen={option === chosen}
            disabled={field.readOnly}
            // Reasons and other plain answers have no picture.
            icon={option.iconClass && <AppImage source={picture} resizeMode="contain" style={styles.icon} />}
            onPress={() => onChange(option.id)}
          />
        );
      })}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({ icon: { width: 50, height: 30 } });
