import { useRef } from 'react';
import { DOUBLE_PRESS_MS } from '@/ui/gestures/double-press';

/**
 * Tells a press that only ends the typing of an amount from one that means the amount shown. In a browser the field has
 * already lost the focus when a press arrives: what counts is where the focus was when the touch or click began.
 */
export function useEndOfTyping() {
  const isTyping = useRef(false);
  const lastTouchWhileTyping = useRef(0);
  const isEndOfTyping = useRef(false);
  return {
    /** The field has taken or lost the focus. */
    setTyping(isFocused: boolean): void {
      isTyping.current = isFocused;
    },
    /** For `onStartShouldSetResponderCapture` of a view around the field and the button. It takes no touch away. */
    noteTouch(): boolean {
      if (isTyping.current) lastTouchWhileTyping.current = Date.now();
      isEndOfTyping.current = Date.now() - lastTouchWhileTyping.current < DOUBLE_PRESS_MS;
      return false;
    },
    /** For the handler of a press. Keys and screen readers press without a touch: each touch counts once. */
    hasEndedTyping(): boolean {
      const hasEnded = isTyping.current || isEndOfTyping.current;
      isEndOfTyping.current = false;
      return hasEnded;
    },
  };
}
