import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

/** Called when the page was scrolled, or its rows have moved. */
export const LayoutListeners = createContext<Set<() => void> | undefined>(undefined);

/** All rows of the page are mounted at once. This reports when the view with `ref` first comes onto the screen. */
export function useFirstInView() {
  const ref = useRef<View>(null);
  const watchers = useContext(LayoutListeners);
  const [wasInView, setWasInView] = useState(false);
  useEffect(() => {
    if (wasInView) return;
    const look = () =>
      ref.current?.measureInWindow((_x, top, _width, height) => {
        if (height > 0 && top + height > 0 && top < Dimensions.get('window').height) setWasInView(true);
      });
    look();
    watchers?.add(look);
    return () => {
      watchers?.delete(look);
    };
  }, [watchers, wasInView]);
  return { ref, wasInView };
}
