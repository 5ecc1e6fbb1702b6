import { CustomText } from '@/ui/text/CustomText';
import type { ColorRole } from '@/ui/tokens/palette';

/** A heading whose end stands out. The plain part brings its own blank, since Chinese and Thai have none. */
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
