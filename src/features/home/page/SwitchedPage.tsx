import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useMemo, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '@/navigation/routes';

interface Props {
  isShown: boolean;
  /** With another version a hidden page is outdated: it is dropped, and built again when it is next shown. */
  version?: number;
  children: ReactNode;
}

type Listener = Parameters<ScreenNavigation['addListener']>[1];

/**
 * The navigation for a page that shares its screen with others. Hidden, it is not focused: whatever waits, stops or
 * keeps its place on a covered screen does the same here.
 */
function usePageNavigation(isShown: boolean) {
  const screen = useContext(NavigationContext);
  const page = useRef({ isShown, listeners: { focus: new Set<Listener>(), blur: new Set<Listener>() } }).current;

  // Before the effects of the page's content, which ask whether it is focused.
  useLayoutEffect(() => {
    if (page.isShown === isShown) return;
    page.isShown = isShown;
    if (screen?.isFocused()) for (const tell of page.listeners[isShown ? 'focus' : 'blur']) tell({} as never);
  }, [isShown, page, screen]);

  return useMemo(() => {
    if (!screen) return undefined;
    const addListener = (event: 'focus' | 'blur', listener: Listener) => {
      const stop = screen.addListener(event, (...args) => page.isShown && listener(...args));
      page.listeners[event]?.add(listener);
      return () => {
        stop();
        page.listeners[event]?.delete(listener);
      };
    };
    return { ...screen, isFocused: () => page.isShown && screen.isFocused(), addListener } as typeof screen;
  }, [screen, page]);
}

/** One of several pages in the same place. It is built when it is first shown, and then stays as it was left. */
export function SwitchedPage({ isShown, version, children }: Props) {
  const navigation = usePageNavigation(isShown);
  const last = useRef({ version, children: undefined as ReactNode });
  if (isShown) last.current = { version, children };
  if (last.current.version !== version || !last.current.children) return null;
  return (
    <View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, !isShown && hidden]}>
      <NavigationContext value={navigation}>{last.current.children}</NavigationContext>
    </View>
  );
}

/** A browser needs no layout for it. On phones it would lose its scroll position without one. */
const hidden =
  Platform.OS === 'web' ? ({ display: 'none' } as const) : ({ opacity: 0, pointerEvents: 'none' } as const);
