import { MobileInput } from '@/ui/inputs/MobileInput';

interface Props {
  label: string;
  /** Such as "+852". */
  prefixData: string[];
  defaultPrefix?: string;
  onPrefixOnChange?(prefix: string): void;
  disabledPrefix?: boolean;
  maxLength?: number;
  defaultMobileNo?: string;
  onMobileChangeText?(number: string): void;
  onMobileFocusEdit?(): void;
  disabledInput?: boolean;
  /** The information icon at the end of the row. */
  enableRightImage?: boolean;
}

/** A mobile number with one of a fixed list of prefixes. */
export function PrefixedMobileInput({ label, defaultPrefix, maxLength, defaultMobileNo, ...props }: Props) {
  return (
    <MobileInput
      {...{ label, defaultPrefix, maxLength, defaultMobileNo }}
      displayPrefix
      digitOnly
      prefixData={props.prefixData.map((prefix) => ({ id: prefix, label: prefix }))}
      disablePrefix={props.disabledPrefix}
      disabled={props.disabledInput}
      enableRightImage={props.enableRightImage}
      onPrefixChange={props.onPrefixOnChange}
      onMobileChange={props.onMobileChangeText}
      onFocus={props.onMobileFocusEdit}
    />
  );
}
