import { Fragment, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/layout/Divider';
import { Pager, type PagerHandle } from '@/ui/layout/Pager';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { type ServiceEvent, type ServiceEventTab, ServiceEventTabs } from './service-event-tabs';

const buttons = [
  { tab: 'beautyCourse', labelKey: 'service_and_event_component_show_more', link: 'PMLAND/service-and-event' },
  { tab: 'promotionEvent', labelKey: 'service_and_event_component_find_store', link: 'STORELOCATOR' },
];

const Entry = ({ entry, button }: { entry: ServiceEvent; button: (typeof buttons)[number] }) => (
  <View style={styles.entry}>
    <View style={styles.row}>
      <AppImage
        source={entry.uri ? { uri: entry.uri } : Images.icon_default_square()}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.words}>
        <CustomText variant="bodyStrong">{entry.title}</CustomText>
        {!!entry.dateTime && (
          <CustomText variant="caption" color="accent">
            {entry.dateTime}
          </CustomText>
        )}
        <CustomText variant="caption" color="textSecondary">
          {entry.details}
        </CustomText>
      </View>
    </View>
    <Button
      isSmall
      label={I18n.translate(button.labelKey)}
      onPress={() => DeepLink.follow(button.link)}
      style={styles.button}
    />
  </View>
);

/** A tab of an unknown kind has no entries. */
function Entries({ tab }: { tab: ServiceEventTab }) {
  const button = buttons.find((one) => one.tab === tab.key);
  if (!button) return null;
  return tab.event.map((entry, at) => (
    <Fragment key={entry.index}>
      {at > 0 && <Divider />}
      <Entry entry={entry} button={button} />
    </Fragment>
  ));
}

/** Beauty courses and events of the stores, in a tab each. It keeps its initial tabs. */
export function ServiceAndEventComponent({ data, style }: { data?: ServiceEventTab[]; style?: StyleProp<ViewStyle> }) {
  const [tabs] = useState(() => data ?? ServiceEventTabs.tabContent);
  const [selected, select] = useState(0);
  const pager = useRef<PagerHandle>(null);
  return (
    <View style={[styles.block, style]}>
      <TabsStrip
        titles={tabs.map(({ title }) => title)}
        selected={selected}
        onSelect={(tab) => pager.current?.turnTo(tab)}
      />
      <Pager ref={pager} onPageChange={select} dotsStyle={null}>
        {tabs.map((tab) => (
          <Entries key={tab.key} tab={tab} />
        ))}
      </Pager>
    </View>
  );
}

const side = Theme.zeplinSize(90);
const styles = StyleSheet.create({
  block: { marginTop: Spacing.large, backgroundColor: Palette.surface },
  entry: { gap: Spacing.smaller, paddingHorizontal: Spacing.base, paddingVertical: Spacing.small },
  row: { flexDirection: 'row', gap: Spacing.small },
  picture: { width: side, height: side },
  words: { flex: 1, gap: Spacing.smallest },
  button: { alignSelf: 'flex-end' },
});
