import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { BackButton } from '../buttons/BackButton';
import { IconButton, type IconButtonProps } from '../buttons/IconButton';
import { Colors, Palette } from '../tokens/design-tokens';
import { AppBar, type AppBarProps } from './AppBar';
import { useIsInFront } from './use-is-in-front';

const tones = {
  white: { ground: Palette.surface, ink: Palette.text, statusBar: 'dark-content' },
  aqua: { ground: Palette.brand, ink: Palette.onBrand, statusBar: 'dark-content' },
  petrol: { ground: Palette.action, ink: Palette.textOnDark, statusBar: 'light-content' },
} as const;

export interface ScreenBarProps {
  title: string;
  /** White as a rule, aqua for the home, petrol for browsing products. */
  tone?: keyof typeof tones;
  /** The back button: an arrow, a close icon for the end of a task, or none on the first page of a tab. */
  back?: 'arrow' | 'close' | 'none';
  /** Runs instead of going back. */
  onBack?: () => void;
  /** Icon buttons on the right, in the bar's colour. */
  actions?: Omit<IconButtonProps, 'tintColor' | 'style'>[];
  /** Anything else on the right, such as a plain `Button`. */
  right?: ReactNode;
  showBag?: boolean;
  /** Lies transparent over the content, which leaves room for what it must not cover. */
  floats?: boolean;
  /** Further props of the `AppBar`, for the rare page that needs them. */
  appBar?: AppBarProps;
}

/** The top bar of a `Screen`, with the phone's status bar in its tone. */
export function ScreenBar({
  title,
  tone = 'white',
  back = 'arrow',
  onBack,
  actions,
  right,
  floats = false,
  ...others
}: ScreenBarProps) {
  const { ground, ink, statusBar } = tones[tone];
  const isInFront = useIsInFront();
  const bgColor = floats ? Colors.transparent : (others.appBar?.bgColor ?? ground);
  const icons = actions?.map((action) => <IconButton key={action.label} {...action} tintColor={ink} />);
  return (
    <View style={[styles.bar, { backgroundColor: bgColor }, floats && styles.floating]}>
      {isInFront && <StatusBar barStyle={statusBar} animated />}
      <AppBar
        title={title}
        showBack={back === 'arrow'}
        onPressBack={onBack}
        leftButtons={back === 'close' ? <BackButton isClose color={ink} onPress={onBack} /> : undefined}
        rightButtons={
          icons?.length || right ? (
            <>
              {icons}
              {right}
            </>
          ) : undefined
        }
        showRightCart={others.showBag}
        rightCartColor={ink}
        rightCartFontColor={tone === 'petrol' ? Palette.text : Palette.textOnDark}
        tintColor={ink}
        showLine={tone === 'white' && !floats}
        {...others.appBar}
        bgColor={Colors.transparent}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 10 },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
