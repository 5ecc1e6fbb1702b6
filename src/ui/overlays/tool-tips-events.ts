import type { View } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { frameLeft } from '../tokens/screen-dimensions';

export const ToolTipsEvent = 'toolTipsEvent';
export const ToolTipsDismissEvent = 'toolTipsDismissEvent';

export type ToolTipsPosition = 'top' | 'bottom' | 'left' | 'right';

/** The event's payload: a text, and the screen position of the control that it explains. */
export interface ToolTipsMessage {
  toolTipsText: string;
  toolTipsPosition: ToolTipsPosition;
  buttonWidth: number;
  buttonHeight: number;
  arrowX: number;
  arrowY: number;
  /** The same as `arrowY`; without it nothing shows. */
  toolTipsOffset: number;
}

/** The state of the bubble in its host. */
export interface ToolTipsState {
  toolTipsDisplay: 'flex' | 'none';
  toolTipsText: string;
  toolTipsPosition: ToolTipsPosition;
  toolTipsOffset: number;
  toolTipsButtonX: number;
  toolTipsButtonY: number;
  toolTipsButtonWidth: number;
  toolTipsButtonHeight: number;
  refreshCount?: number;
}

/** What shows tool tips. When it ends, it clears `toolTipsTimeout` and removes its listeners. */
export interface ToolTipsHost {
  state: ToolTipsState;
  setState<Field extends keyof ToolTipsState>(state: Pick<ToolTipsState, Field>, done?: () => void): void;
  toolTipsTimeout?: ReturnType<typeof setTimeout>;
}

export const hiddenToolTips: ToolTipsState = {
  toolTipsDisplay: 'none',
  toolTipsText: '',
  toolTipsPosition: 'top',
  toolTipsOffset: 0,
  toolTipsButtonX: 0,
  toolTipsButtonY: 0,
  toolTipsButtonWidth: 0,
  toolTipsButtonHeight: 0,
};

const SHOWN_FOR = 2000;

const refreshed = ({ refreshCount }: ToolTipsState) => (typeof refreshCount === 'number' ? refreshCount + 1 : 0);

function hide(host: ToolTipsHost): void {
  if (host.state.toolTipsDisplay !== 'flex') return;
  host.setState({ toolTipsDisplay: 'none', refreshCount: refreshed(host.state) });
}

/** Shows a bubble in the host for two seconds; a second press closes it. Returns the listener's identifier. */
export const setEventListener = (host: ToolTipsHost): string =>
  AppEvents.addEventListener(ToolTipsEvent, (message?: ToolTipsMessage) => {
    clearTimeout(host.toolTipsTimeout);
    if (!message?.toolTipsOffset || !message.toolTipsText) return;
    host.setState(
      {
        toolTipsDisplay: host.state.toolTipsDisplay === 'none' ? 'flex' : 'none',
        toolTipsText: message.toolTipsText,
        toolTipsPosition: message.toolTipsPosition,
        toolTipsOffset: message.toolTipsOffset,
        toolTipsButtonX: message.arrowX,
        toolTipsButtonY: message.arrowY,
        toolTipsButtonWidth: message.buttonWidth,
        toolTipsButtonHeight: message.buttonHeight,
        refreshCount: refreshed(host.state),
      },
      () => {
        host.toolTipsTimeout = setTimeout(() => hide(host), SHOWN_FOR);
      },
    );
  });

export const setDismissEventListener = (host: ToolTipsHost): string =>
  AppEvents.addEventListener(ToolTipsDismissEvent, () => hide(host));

/** Explains a control: measures its position and shows the text beside it. */
export function showToolTips(
  view: View | null,
  toolTipsText: string,
  toolTipsPosition: ToolTipsPosition = 'top',
  staysOpen = false,
): void {
  view?.measureInWindow((x, arrowY, buttonWidth, buttonHeight) => {
    const arrow = { arrowX: x - frameLeft(), arrowY, buttonWidth, buttonHeight, toolTipsOffset: arrowY };
    if (staysOpen) AppEvents.emit(ToolTipsDismissEvent);
    AppEvents.emit(ToolTipsEvent, { toolTipsText, toolTipsPosition, ...arrow } satisfies ToolTipsMessage);
  });
}

/** Says that a quantity is at its limit. Unlike an explanation, it stays when the shopper presses or types on. */
export const showLimit = (stepper: View | null, text: string): void => showToolTips(stepper, text, 'top', true);
