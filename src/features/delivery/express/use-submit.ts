import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { NetworkError } from '@/network/network-error';
import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';

/** What is wrong with the shopper's choice, as a code of the message catalogue. */
export class ChoiceError extends Error {
  getMessage(): string {
    return MessageCatalogue.getMessage(this.message);
  }
}

/** Runs one submission at a time, behind the overlay, and tells the shopper what it throws. */
export function useSubmit() {
  const isUnderWay = useRef(false);
  return async (submission: () => Promise<void>): Promise<void> => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    dispatch(LoadingActions.isLoading(true));
    try {
      await submission();
    } catch (error) {
      Dialogs.showApiError((error as Partial<NetworkError> | undefined)?.getMessage?.());
    } finally {
      isUnderWay.current = false;
      dispatch(LoadingActions.isLoading(false));
    }
  };
}
