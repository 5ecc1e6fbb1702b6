import { useEffect, useRef, useState } from 'react';
import { useCountdown } from '../countdown/use-countdown';

/** How long a shopper waits for a new code when the reply names no span. */
const DEFAULT_SPAN = 60_000;

interface CodeReply {
  /** Milliseconds until a new code may be asked for. */
  smsTimespan?: number | string | null;
}

interface Handlers<Reply> {
  onSent?: (reply: Reply) => void;
  onFailure?: (error: unknown) => void;
}

interface State<Reply> {
  isSending?: boolean;
  /** Of the last code that was sent. It outlasts a failed resend, as that code does. */
  reply?: Reply;
  /** Why the last request failed. */
  error?: unknown;
  resendAt?: number;
}

export function spanOf(reply: CodeReply | undefined): number {
  const span = Number.parseInt(String(reply?.smsTimespan), 10);
  return Number.isNaN(span) ? DEFAULT_SPAN : Math.trunc(span / 1000) * 1000;
}

/**
 * Asking for a one-time code, and again once the wait is over. `send` makes the backend call and rejects when it
 * fails; it gets the arguments of `request`.
 */
export function useOneTimeCode<Reply extends object, Args extends unknown[] = []>(
  send: (...args: Args) => Promise<Reply & CodeReply>,
  handlers: Handlers<Reply> = {},
) {
  const [state, setState] = useState<State<Reply>>({});
  // Two quick presses both come before the next render, so the guard reads a ref.
  const current = useRef(state);
  const latest = useRef(handlers);
  latest.current = handlers;
  const secondsLeft = useCountdown(state.resendAt, { now: Date.now });

  function update(next: State<Reply>) {
    current.current = next;
    setState(next);
  }
  // An answer that comes after the screen has closed is stale.
  useEffect(
    () => () => {
      current.current = {};
    },
    [],
  );

  /** Does nothing while a request is under way or the wait lasts. */
  async function request(...args: Args): Promise<void> {
    const { isSending, resendAt = 0, reply: lastReply } = current.current;
    if (isSending || Date.now() < resendAt) return;
    const sending = { isSending: true, reply: lastReply };
    const isStale = () => current.current !== sending;
    update(sending);
    let reply: Reply & CodeReply;
    try {
      reply = await send(...args);
    } catch (error) {
      if (isStale()) return;
      update({ reply: lastReply, error });
      latest.current.onFailure?.(error);
      return;
    }
    if (isStale()) return;
    update({ reply, resendAt: Date.now() + spanOf(reply) });
    latest.current.onSent?.(reply);
  }

  const { reply, error, isSending = false } = state;
  return {
    request,
    /** Begins the wait for a code that another request had sent, such as a form's step. */
    adopt: (sent: Reply & CodeReply) => update({ reply: sent, resendAt: Date.now() + spanOf(sent) }),
    /** Starts afresh, as for another phone number. The answer to a request under way is dropped. */
    reset: () => update({}),
    reply,
    error,
    isSending,
    canRequest: !isSending && secondsLeft === 0,
    secondsLeft,
  };
}
