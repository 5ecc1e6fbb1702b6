import type { ComponentProps } from 'react';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { FinderColors } from './colors';

type Props<Data> = Omit<ComponentProps<typeof Screen<Data>>, 'title'> & { title?: string; color?: string };

/** A page of the finder: bar and content on the same skin tone. */
export const FinderScreen = <Data,>({ color = FinderColors.page, ...screen }: Props<Data>) => (
  <Screen<Data>
    title={I18n.translate('foundation_title')}
    appBar={{ bgColor: color, showLine: false }}
    groundColor={color}
    {...screen}
  />
);
