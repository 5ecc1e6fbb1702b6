import { createContext, useEffect, useId, useRef, useState } from 'react';
import type { AccessibilityActionEvent, PressableProps } from 'react-native';

// VoiceOver takes a control that contains others, such as a product tile, for a single one. The others are its actions.

interface Action {
  name: string;
  label: string;
  press: () => void;
}

/** Adds an action, or removes it. */
type Tell = (name: string, action?: Action) => void;

export const ActionsContext = createContext<Tell | undefined>(undefined);

/** The control around them. */
export function useNestedActions(): [Tell, PressableProps] {
  const [actions, setActions] = useState<Action[]>([]);
  const [tell] = useState<Tell>(
    () => (name: string, action?: Action) =>
      setActions((all) => [...all.filter((other) => other.name !== name), ...(action ? [action] : [])]),
  );
  if (actions.length === 0) return [tell, {}];
  const press = ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ name }) => name === nativeEvent.actionName)?.press();
  return [
    tell,
    { accessibilityActions: actions.map(({ name, label }) => ({ name, label })), onAccessibilityAction: press },
  ];
}

/** Rendered by a control in another one. */
export function NestedAction({ tell, label, onPress }: { tell: Tell; label: string; onPress: () => void }) {
  const name = useId();
  const latest = useRef(onPress);
  latest.current = onPress;
  useEffect(() => {
    tell(name, { name, label, press: () => latest.current() });
    return () => tell(name);
  }, [tell, name, label]);
  return null;
}
