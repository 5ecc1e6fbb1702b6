import { I18n } from '@/config/language/i18n';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';

interface Props {
  title: string;
  numberOfContent: number;
  showAllItem?: boolean;
  onPress?: () => void;
}

/** A title with the way to all of a list, and how long that is. */
export const ViewAllHeaderModule = ({ title, numberOfContent, showAllItem = true, onPress }: Props) => (
  <SectionHeading title={title}>
    {showAllItem && onPress && (
      <ViewAllLink
        of={title}
        text={`${I18n.translate('mybag_label_viewAll')} (${numberOfContent})`}
        onPress={onPress}
      />
    )}
  </SectionHeading>
);
