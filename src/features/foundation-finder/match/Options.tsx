import { I18n } from '@/config/language/i18n';
import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { Load } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

export interface OptionsProps<Option> {
  chosen?: Option;
  onChoose: (option: Option) => void;
}

const margins = { padding: Spacing.base };

/** A list of brands, products or colours with one choice. */
export function Options<Option extends { name: string }>(props: OptionsProps<Option> & { options: Option[] }) {
  const { options, chosen, onChoose } = props;
  if (options.length === 0) {
    return (
      <CustomText variant="body" color="textSecondary" style={margins}>
        {I18n.translate('foundation_match_nothing')}
      </CustomText>
    );
  }
  return (
    <RadioButtonGroupWithText
      needSeparator
      scrollEnabled={false}
      dataList={options.map(({ name }) => ({ display: name }))}
      selectedIndex={options.findIndex(({ name }) => name === chosen?.name)}
      clickAction={(index: number) => options[index] && onChoose(options[index])}
    />
  );
}

/** The same, for options that are loaded from the backend. */
export function LoadedOptions<Option extends { name: string }>({
  load,
  ...others
}: OptionsProps<Option> & { load: Load<Option[]> }) {
  if (load.status === 'loading') return <SkeletonList count={3} style={margins} />;
  if (load.status === 'failed') return <LoadFailed isFault={load.isFault} onRetry={load.reload} />;
  return <Options options={load.data ?? []} {...others} />;
}
