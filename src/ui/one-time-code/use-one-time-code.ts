import { useEffect, useRef, useState } from 'react';
import { useCountdown } from '../countdown/use-countdown';

/** The waiting time for a new code when the reply contains none. */
const DEFAULT_SPAN = 60_000;

interface CodeReply {
  /** Milliseconds until a new code can be requested. */
  smsTimespan?: number | string | null;
}

interface Handlers<Reply> {
  onSent?: (reply: Reply) => void;
  onFailure?: (error: unknown) => void;
}

interface State<Reply> {
  isSending?: boolean;
  /** The reply for the last code that was sent. A failed resend keeps it, because that code is still valid. */
  reply?: Reply;
  /** Why the last request failed. */
  error?: unknown;
  resendAt?: number;
}

export function spanOf(reply: CodeReply | undefined): number {
  const span = Number.parseInt(String(reply?.smsTimespan), 10);
  return Number.isNaN(span) ? DEFAULT_SPAN : Math.trunc(span / 1000) * 1000;
}

/** The countdown shows 00:00 for a second before it ends. */
const resendTime = (reply: CodeReply | undefined) => Date.now() + spanOf(reply) + 1000;

/**
 * Requests a one-time code, and another one once the waiting time is over. `send` makes the backend call and rejects
 * when it fails; it gets the arguments of `request`.
 */
export function useOneTimeCode<Reply extends object, Args extends unknown[] = []>(
  send: (...args: Args) => Promise<Reply & CodeReply>,
  handlers: Handlers<Reply> = {},
) {
  const [state, setState] = useState<State<Reply>>({});
  // Two quick presses both happen before the next render, so the guard reads a ref.
  const current = useRef(state);
  const latest = useRef(handlers);
  latest.current = handlers;
  const secondsLeft = useCountdown(state.resendAt, { now: Date.now });

  function update(next: State<Reply>) {
    current.current = next;
    setState(next);
  }
  // An answer that arrives after the screen has closed is ignored.
  useEffect(
    () => () => {
      current.current = {};
    },
    [],
  );

  /** Does nothing while a request is in progress or the waiting time lasts. */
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
    update({ reply, resendAt: resendTime(reply) });
    latest.current.onSent?.(reply);
  }

  const { reply, error, isSending = false } = state;
  return {
    request,
    /** Starts the waiting time for a code that another request had sent, such as a form's step. */
    adopt: (sent: Reply & CodeReply) => update({ reply: sent, resendAt: resendTime(sent) }),
    /** Starts again, for example for another phone number. The answer to a pending request is dropped. */
    reset: () => update({}),
    reply,
    error,
    isSending,
    canRequest: !isSending && secondsLeft === 0,
    secondsLeft,
  };
}
