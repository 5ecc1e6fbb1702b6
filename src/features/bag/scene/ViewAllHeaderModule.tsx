import { I18n } from '@/config/language/i18n';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';

interface Props {
  title: string;
  numberOfContent: number;
  showAllItem?: boolean;
  onPress?: () => void;
}

/** A title with a link to the whole list, and its length. */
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
