import { CustomText } from '@/ui/text/CustomText';
import type { ColorRole } from '@/ui/tokens/palette';

/** A heading with a highlighted end. The plain part contains its own space, because Chinese and Thai have none. */
export const TwoToneTitle = ({
  plain,
  marked,
  color = 'accent',
}: {
  plain: string;
  marked: string;
  color?: ColorRole;
}) => (
  <CustomText role="heading" variant="title">
    {plain}
    <CustomText variant="title" color={color}>
      {marked}
    </CustomText>
  </CustomText>
);
