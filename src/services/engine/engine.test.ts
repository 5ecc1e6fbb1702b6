import { recordingStore } from '@test/recording-store';
import { AxiosError } from 'axios';
import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { call } from 'redux-saga/effects';
import { Completer } from '@/basics/completer';
import { buildSettings } from '@/config/build/build-settings';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiNetworking } from '@/network/api-networking';
import type { EndpointRecord } from '@/network/endpoint-record';
import { LocalRefusal, NetworkError } from '@/network/network-error';
import { type AppAction, createActions, triplet } from '@/store/create-actions';
import type { FieldsOf } from '@/store/request-types';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { raiseOverlay, underOverlay } from '@/store/under-overlay';
import { type CallRow, defineCalls, send } from './define-calls';
import { type Reply, Run } from './run';
import { startService } from './start-service';
import { callback, dispatch, type Steps } from './steps';

type Answer = (value?: unknown) => void;
interface Wish {
  wanted?: boolean;
  onSuccess?: Answer;
  onFailure?: Answer;
}

const { Actions } = createActions({
  ...triplet('getThing', ['id', 'onSuccess', 'onFailure']),
  ...triplet('getOther', ['payload', 'onSuccess']),
}).typed<{
  getThing: [id?: string, onSuccess?: Answer, onFailure?: Answer];
  getOther: [payload?: Wish, onSuccess?: Answer];
}>();
type Thing = FieldsOf<typeof Actions.getThing>;
type Other = FieldsOf<typeof Actions.getOther>;
const record: EndpointRecord = {
  api: '/{baseSiteId}/users/{userId}/things/{id}',
  instance: 'hybrisApi',
  method: 'get',
};

const change: EndpointRecord = { ...record, method: 'post' };

/** Never run: `npm run typecheck` fails when one of these begins to compile. */
function _slips(): CallRow<Other>[] {
  const idOf = ({ payload }: Run<{ payload?: { id?: string } }>) => ({ id: payload?.id });
  return [
    // @ts-expect-error: this request has no `id`
    { record, path: idOf },
    // @ts-expect-error: the same for what is sent as the body
    { record, data: idOf },
  ];
}

interface Sent {
  path: string;
  data: unknown;
  key: string | undefined;
  answer: (data: unknown, status?: number) => Promise<void>;
  refuse: (error: unknown) => Promise<void>;
}

/** Runs rows in a store of their own; the test answers what they send. */
function start(rows: { getThing?: CallRow<Thing>; getOther?: CallRow<Other> }) {
  const sent: Sent[] = [];
  const heard: string[] = [];
  const actions: AppAction[] = [];
  const settle = () => new Promise<void>((resolve) => setImmediate(resolve));
  jest.spyOn(ApiNetworking, 'koltAPINetworking').mockImplementation(
    (_record, path, data, key) =>
      new Promise((resolve, reject) => {
        sent.push({
          path,
          data,
          key,
          answer: (body, status = 200) => {
            resolve({ status, data: body } as never);
            return settle();
          },
          refuse: (error) => {
            reject(error);
            return settle();
          },
        });
      }),
  );
  const state = rootReducer(undefined, { type: 'start' });
  const middleware = createSagaMiddleware();
  const store = createStore((_: unknown, action: AppAction) => {
    actions.push(action);
    heard.push(action.type);
    return state;
  }, applyMiddleware(middleware));
  const service = defineCalls(Actions, rows as Required<typeof rows>);
  middleware.run(startService, service);
  heard.length = 0;
  const hear = (name: string) => (value?: unknown) => void heard.push(`${name} ${JSON.stringify(value)}`);
  return { sent, heard, hear, actions, service, run: middleware.run, dispatch: store.dispatch };
}

const standard: CallRow<Thing> = {
  record,
  path: ({ request }) => ({ id: request.id }),
  success: [dispatch(Actions.getThingSuccess, 'copy'), callback('onSuccess', 'body')],
  failure: [callback('onFailure', 'errorResponse'), dispatch(Actions.getThingFailure, 'wrappedError')],
};

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

test('a request runs its steps in the declared order', async () => {
  const { sent, heard, hear, actions, dispatch: put } = start({ getThing: standard });
  put(Actions.getThing('a/b', hear('ok'), hear('failed')));
  expect(sent[0]?.path).toBe('/tvyhk/users/anonymous/things/a%2Fb');
  await sent[0]?.answer({ name: 'Soap' });
  put(Actions.getThing('2', hear('ok'), hear('failed')));
  await sent[1]?.refuse({ response: { status: 400 } });
  expect(heard).toEqual([
    'GET_THING',
    'GET_THING_SUCCESS',
    'ok {"name":"Soap"}',
    'GET_THING',
    'failed {"status":400}',
    'GET_THING_FAILURE',
  ]);
  expect(actions.at(-1)?.error.error).toBeInstanceOf(NetworkError);
});

test.each([
  [{ a: 1, b: undefined, c: null, d: '' }, '?a=1&d='],
  [{ zone: ['A&B', undefined, 'C'] }, '?zone=A%26B&zone=C'],
  [{}, ''],
])('the query %j', (query, expected) => {
  const { sent, dispatch: put } = start({ getThing: { record: { ...record, api: '/things' }, query } });
  put(Actions.getThing());
  expect(sent[0]?.path).toBe(`/things${expected}`);
});

test('query parameters are appended to those of the path', () => {
  const { sent, dispatch: put } = start({ getThing: { record: { ...record, api: '/things?x=1' }, query: { y: 2 } } });
  put(Actions.getThing());
  expect(sent[0]?.path).toBe('/things?x=1&y=2');
});

test('latest cancels the earlier request, whose final steps still run before the new one begins', async () => {
  const steps = ['before', 'always'].map((name) => () => void heard.push(name));
  const row: CallRow<Thing> = { ...standard, mode: 'latest', before: steps.slice(0, 1), always: steps.slice(1) };
  const { sent, heard, hear, dispatch: put } = start({ getThing: row });
  put(Actions.getThing('1', hear('first')));
  put(Actions.getThing('2', hear('second')));
  await sent[1]?.answer(2);
  await sent[0]?.answer(1);
  expect(heard.filter((entry) => /first|second/.test(entry))).toEqual(['second 2']);
  const taken = heard.filter((entry) => /before|always/.test(entry));
  expect(taken).toEqual(['before', 'always', 'before', 'always']);
});

test('a run holds the overlay to its end, also when a newer one replaces it, and no longer', async () => {
  const { getState } = recordingStore();
  const isBlocked = () => getState().appUi.loading;
  const { sent, dispatch: put } = start({ getThing: { ...standard, mode: 'latest', underOverlay: true } });
  put(Actions.getThing('1'));
  put(Actions.getThing('2'));
  const screen = new Completer();
  const work = underOverlay(() => screen.promise);
  await sent[1]?.answer({});
  expect(isBlocked()).toBe(true);

  put(Actions.getThing('3'));
  screen.resolve();
  await work;
  expect(isBlocked()).toBe(true);
  await sent[2]?.refuse(new Error('no connection'));
  expect(isBlocked()).toBe(false);
});

test('a caller learns that no answer will come: at once if replaced, after the running request if ignored', async () => {
  const latest = start({ getThing: { ...standard, mode: 'latest', record: change } });
  latest.dispatch({ ...Actions.getThing('1'), onEnd: latest.hear('replaced') });
  expect(latest.heard.join()).not.toContain('replaced');
  latest.dispatch(Actions.getThing('2'));
  expect(latest.heard.join()).toContain('replaced');

  const leading = start({ getThing: { ...standard, mode: 'leading' } });
  leading.dispatch(Actions.getThing('1', leading.hear('answered')));
  leading.dispatch({ ...Actions.getThing('2'), onEnd: leading.hear('ignored') });
  await leading.sent[0]?.answer('Soap');
  expect(leading.heard.slice(-2).map((entry) => entry.split(' ')[0])).toEqual(['answered', 'ignored']);
});

test('latest calls back every caller of the same request, and only once', async () => {
  const { sent, heard, hear, dispatch: put } = start({ getThing: { ...standard, mode: 'latest' } });
  put(Actions.getThing('1', hear('account')));
  put(Actions.getThing('1', hear('wallet')));
  put(Actions.getThing('1', hear('bag')));
  await sent[0]?.answer('old');
  await sent[2]?.answer('new');
  put(Actions.getThing('1', hear('later')));
  await sent[3]?.answer('newest');
  const answers = heard.filter((entry) => /account|wallet|bag|later/.test(entry));
  expect(answers).toEqual(['account "new"', 'wallet "new"', 'bag "new"', 'later "newest"']);

  // The second asks for the same without a callback.
  const other = start({ getOther: { record, mode: 'latest', success: [callback('payload.onSuccess', 'body')] } });
  other.dispatch(Actions.getOther({ onSuccess: other.hear('page') }));
  other.dispatch(Actions.getOther());
  await other.sent[1]?.answer('all');
  expect(other.heard).toContain('page "all"');
});

test('latest still answers who waits for another question, but stores only the newest answer', async () => {
  const { sent, heard, hear, actions, dispatch: put } = start({ getThing: { ...standard, mode: 'latest' } });
  put({ ...Actions.getThing('1', hear('list')), onEnd: hear('end of list') });
  put({ ...Actions.getThing('2', hear('check')), onEnd: hear('end of check') });
  await sent[1]?.answer('new');
  await sent[0]?.answer('old');
  expect(heard.filter((entry) => /list|check/.test(entry))).toEqual([
    'check "new"',
    'end of check undefined',
    'list "old"',
    'end of list undefined',
  ]);
  const [before, answered] = [rootReducer(undefined, { type: 'start' }), actions.at(-1) as AppAction];
  expect(rootReducer(before, { ...answered, type: 'GET_ONLINE_ORDER_HISTORY_SUCCESS' })).toBe(before);
});

test('every runs requests in parallel, inOrder one after another', async () => {
  const every = start({ getThing: standard });
  every.dispatch(Actions.getThing('1', every.hear('first')));
  every.dispatch(Actions.getThing('2', every.hear('second')));
  await every.sent[1]?.answer(2);
  await every.sent[0]?.answer(1);
  expect(every.heard.filter((entry) => /first|second/.test(entry))).toEqual(['second 2', 'first 1']);

  const inOrder = start({ getThing: { ...standard, mode: 'inOrder' } });
  inOrder.dispatch(Actions.getThing('1'));
  inOrder.dispatch(Actions.getThing('2'));
  expect(inOrder.sent).toHaveLength(1);
  await inOrder.sent[0]?.refuse(new Error('no connection'));
  expect(inOrder.sent).toHaveLength(2);
});

test('of two reads for the same thing the store keeps the newer answer, also when the older one is last', async () => {
  const { sent, actions, hear, heard, dispatch: put, service, run } = start({ getThing: standard });
  put(Actions.getThing('1', hear('page')));
  put(Actions.getThing('2'));
  run(service.getThing, { id: '1' });
  await sent[2]?.answer('new');
  await sent[1]?.answer('other');
  await sent[0]?.answer('old');
  expect(heard.at(-1)).toBe('page "old"');
  const stored = actions
    .filter(({ type }) => type === 'GET_THING_SUCCESS')
    .map(({ isOutdated = false }) => !isOutdated);
  expect(stored).toEqual([true, true, false]);
});

test('callbacks that throw lead to the failure steps, and never crash the service', async () => {
  const { sent, heard, dispatch: put } = start({ getThing: standard });
  const faulty = () => {
    throw new Error('a screen went wrong');
  };
  put(Actions.getThing('1', faulty, faulty));
  await sent[0]?.answer({});
  expect(heard).toEqual(['GET_THING', 'GET_THING_SUCCESS', 'GET_THING_FAILURE']);
  put(Actions.getThing('2'));
  expect(sent).toHaveLength(2);
});

test('a response that fails its check is passed on as the error; a run that is not wanted has no effect', async () => {
  const row: CallRow<Other> = {
    record,
    when: ({ payload }) => (payload as Wish).wanted === true,
    check: ({ status }) => status === 200,
    success: [callback('payload.onSuccess')],
    failure: [callback('payload.onFailure', 'rawError')],
    always: [() => void heard.push('always')],
  };
  const { sent, heard, hear, dispatch: put } = start({ getOther: row });
  put(Actions.getOther({ wanted: false }));
  put(Actions.getOther({ wanted: true, onFailure: hear('failed') }));
  await sent[0]?.answer('', 204);
  expect(heard).toEqual(['GET_OTHER', 'GET_OTHER', 'failed {"status":204,"data":""}', 'always']);
  // Without a payload the row throws: that is a failure too, and the next request is still answered.
  put(Actions.getOther());
  put(Actions.getOther({ wanted: true }));
  expect(sent).toHaveLength(2);
});

test('calls can run each other and get the response, or nothing', async () => {
  const replies: (Reply | undefined)[] = [];
  const { sent, heard, hear, run, service } = start({
    getThing: standard,
    getOther: {
      *steps(own): Steps {
        const list = yield* send(own, { record: { ...record, api: '/list' } });
        replies.push(yield* service.getThing({ id: list.data[0], onSuccess: hear('inner') }));
        replies.push(yield* service.getThing({ id: list.data[1] }));
        return { data: 'done' };
      },
      success: [callback('onSuccess', 'body')],
    },
  });
  run(function* () {
    replies.push(yield call(service.getOther, { onSuccess: hear('outer') }));
  });
  await sent[0]?.answer(['1', '2']);
  await sent[1]?.answer('one');
  await sent[2]?.refuse(new Error('no connection'));
  expect(heard).toEqual(['GET_THING_SUCCESS', 'inner "one"', 'GET_THING_FAILURE', 'outer "done"']);
  expect(replies.map((reply) => reply?.data)).toEqual(['one', undefined, 'done']);
});

describe('a change whose answer is lost', () => {
  const lose = (request?: Sent) => request?.refuse(new AxiosError('no connection'));
  const refusal = { code: 7 };
  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
  const callbacks = {
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', ({ networkError }) => networkError.outcome)],
  };
  /** When the press was whose result is looked for. */
  const asked: number[] = [];
  const learning: CallRow<Thing> = {
    record: change,
    ...callbacks,
    afterLoss: {
      *findResult(run): Steps<Reply | false> {
        asked.push(run.startedAt);
        const { data } = yield* send(run, { record: { ...record, api: '/made' } });
        return data.made ? { status: 200, data } : false;
      },
    },
  };

  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ['setImmediate'] });
    id += 1;
  });
  afterEach(() => {
    jest.useRealTimers();
    buildSettings.omitsIdempotencyKey = false;
  });

  /** Each test has a thing of its own: what became of the last one's may still be unknown. */
  let id = 0;
  function press({ hear, dispatch: put }: ReturnType<typeof start>) {
    put(Actions.getThing(`thing ${id}`, hear('done'), hear('failed')));
  }

  test('is done when the backend shows it, after a loss of some seconds', async () => {
    const thing = start({ getThing: learning });
    press(thing);
    await lose(thing.sent[0]);
    await wait(0);
    await lose(thing.sent[1]);
    await wait(2000);
    await thing.sent[2]?.answer({ made: 'yes' });
    expect(thing.heard).toEqual(['GET_THING', 'done {"made":"yes"}']);
  });

  /** Presses, loses the answer, and answers each look-up. */
  async function loseAll(thing: ReturnType<typeof start>, answer: (request?: Sent) => unknown) {
    press(thing);
    await lose(thing.sent.at(-1));
    for (const pause of [0, 2000, 4000, 8000]) {
      await wait(pause);
      await answer(thing.sent.at(-1));
    }
  }
  const deny = (request?: Sent) => request?.answer({});
  const changes = ({ sent }: ReturnType<typeof start>) => sent.filter(({ path }) => path !== '/made');

  test('stays unconfirmed while the backend shows nothing, as it may still be at work', async () => {
    const thing = start({ getThing: learning });
    await loseAll(thing, deny);
    expect(thing.heard).toEqual(['GET_THING', 'failed "unconfirmed"']);
  });

  test.each([
    ['shows the change', (request?: Sent) => request?.answer({ made: 'yes' }), 'done {"made":"yes"}'],
    ['does not show it', deny, 'failed "refused"'],
    ['does not answer', lose, 'failed "unconfirmed"'],
  ])('is asked for when its repetition is refused, and the backend %s', async (_, answer, told) => {
    const thing = start({ getThing: learning });
    await loseAll(thing, lose);
    press(thing);
    await deny(thing.sent.at(-1));
    await thing.sent.at(-1)?.refuse(refusal);
    await wait(0);
    await answer(thing.sent.at(-1));
    expect(thing.heard.at(-1)).toBe(told);
  });

  test('gets another key when it is still not there after 90 seconds', async () => {
    const thing = start({ getThing: learning });
    await loseAll(thing, deny);
    for (const pause of [70_000, 70_000, 91_000]) {
      await wait(pause);
      press(thing);
      await deny(thing.sent.at(-1));
      await lose(thing.sent.at(-1));
      await wait(15_000);
    }
    const [first, ...others] = changes(thing).map(({ key }) => key);
    expect(others.map((key) => key === first)).toEqual([true, true, false]);
  });

  test.each<[string, CallRow<Thing>['afterLoss']]>([
    ['looked up', learning.afterLoss],
    ['not looked up', { onlyText: 'a message' }],
  ])('is not sent a second time within 90 seconds when the backend gets no keys: %s', async (_, afterLoss) => {
    buildSettings.omitsIdempotencyKey = true;
    const thing = start({ getThing: { ...learning, afterLoss } });
    await loseAll(thing, deny);
    await wait(70_000);
    press(thing);
    await deny(thing.sent.at(-1));
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');
    expect(changes(thing)).toHaveLength(1);
    await wait(10_000);
    press(thing);
    await deny(thing.sent.at(-1));
    expect(changes(thing)).toHaveLength(2);
  });

  test.each([
    ['a page has shown it', 'Cart', true],
    ['only the store holds it', 'Home', false],
  ] as const)('is settled or not when %s', async (_, page, isSettled) => {
    recordingStore();
    jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue(page);
    const shown = { on: ['Cart' as const], isIn: ({ appUi }: RootState) => appUi.loading };
    const thing = start({ getThing: { ...learning, afterLoss: { ...learning.afterLoss, shown } as never } });
    await loseAll(thing, lose);
    raiseOverlay();
    press(thing);
    expect(thing.sent.at(-1)?.path !== '/made').toBe(isSettled);
  });

  test('is settled once the same thing was changed in another way', async () => {
    const about = () => `thing ${id}`;
    const thing = start({
      getThing: { ...learning, afterLoss: { ...learning.afterLoss, thing: about } as never },
      getOther: { record: change, afterLoss: { sendAgain: 'a deletion', thing: about } },
    });
    await loseAll(thing, lose);
    thing.dispatch(Actions.getOther({}));
    await thing.sent.at(-1)?.answer({});
    press(thing);
    expect(thing.sent.at(-1)?.path).not.toBe('/made');
    expect(thing.sent.at(-1)?.key).not.toBe(thing.sent[0]?.key);
  });

  test.each<[string, CallRow<Thing>['afterLoss']]>([
    ['looked up', { ...learning.afterLoss, alsoAfterRefusal: true } as never],
    ['sent again', { sendAgain: 'a deletion' }],
  ])('waits for the next press when the shopper has left the waiting room: %s', async (_, afterLoss) => {
    const thing = start({ getThing: { ...learning, afterLoss } });
    press(thing);
    await thing.sent[0]?.refuse({ code: 310 });
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');
    press(thing);
    expect(thing.sent.map(({ path }) => path)).toEqual([thing.sent[0]?.path, thing.sent[0]?.path]);
  });

  test('is refused when the backend has undone it', async () => {
    const undone = () => {
      throw new LocalRefusal('undone');
    };
    const thing = start({ getThing: { ...learning, afterLoss: { findResult: undone } } });
    press(thing);
    await lose(thing.sent[0]);
    await wait(0);
    expect(thing.heard.at(-1)).toBe('failed "refused"');
  });

  test('stays unconfirmed when nobody answers, and the next press asks before it does anything', async () => {
    const thing = start({ getThing: learning });
    asked.length = 0;
    const losing = async (pause: number) => {
      await wait(pause);
      await lose(thing.sent.at(-1));
    };
    press(thing);
    for (const pause of [0, 0, 2000, 4000, 8000]) await losing(pause);
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');

    press(thing);
    await losing(0);
    expect(thing.sent.map(({ path }) => path).filter((path) => path !== '/made')).toHaveLength(1);
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');

    press(thing);
    await thing.sent.at(-1)?.answer({ made: 'yes' });
    expect(thing.sent.map(({ path }) => path).filter((path) => path !== '/made')).toHaveLength(1);
    expect(thing.heard.at(-1)).toBe('done {"made":"yes"}');

    // What was known before the first press tells what it has changed.
    expect(new Set(asked).size).toBe(1);

    // That press is settled: the next one is a new wish.
    press(thing);
    expect(thing.sent.at(-1)?.path).not.toBe('/made');
  });

  test('goes out again with the same key when nothing was done, and with another for another press', async () => {
    const thing = start({ getThing: learning });
    press(thing);
    await lose(thing.sent[0]);
    for (const pause of [0, 2000, 4000, 8000]) {
      await wait(pause);
      await lose(thing.sent.at(-1));
    }
    press(thing);
    await thing.sent.at(-1)?.answer({});
    expect(thing.sent.at(-1)?.key).toBe(thing.sent[0]?.key);
    await thing.sent.at(-1)?.answer({});
    press(thing);
    expect(thing.sent.at(-1)?.key).not.toBe(thing.sent[0]?.key);
  });

  test('is repeated with its key where that does no harm; what was deleted counts as done when it is not found', async () => {
    const isDone = (failure: unknown) => failure === refusal;
    const thing = start({ getThing: { record: change, ...callbacks, afterLoss: { sendAgain: 'a deletion', isDone } } });
    press(thing);
    await thing.sent[0]?.refuse(refusal);
    expect(thing.heard.at(-1)).toBe('failed "refused"');
    press(thing);
    await lose(thing.sent[1]);
    await wait(0);
    await thing.sent[2]?.refuse(refusal);
    expect(thing.heard.at(-1)).toBe('done {}');
    expect(thing.sent[2]?.key).toBe(thing.sent[1]?.key);
  });

  test('is not repeated after a sign-out', async () => {
    const thing = start({ getThing: { record: change, ...callbacks, afterLoss: { sendAgain: 'a name' } } });
    press(thing);
    await lose(thing.sent[0]);
    jest.spyOn(Run.prototype, 'isOfFormerMember', 'get').mockReturnValue(true);
    await wait(0);
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');
    expect(thing.sent).toHaveLength(1);
  });

  test('a repetition that is refused is not sent again, while nobody says whether the first one was made', async () => {
    let tries = 0;
    const isDone = () => {
      tries += 1;
      if (tries === 1) throw { code: 'ERR_NETWORK' };
      return true;
    };
    const thing = start({ getThing: { record: change, ...callbacks, afterLoss: { sendAgain: 'a password', isDone } } });
    press(thing);
    await lose(thing.sent[0]);
    await wait(0);
    await thing.sent[1]?.refuse(refusal);
    expect(thing.heard).toEqual(['GET_THING']);
    await wait(2000);
    expect(thing.heard.at(-1)).toBe('done {}');
    expect(thing.sent).toHaveLength(2);
  });

  test('is waited for once when it is part of another change', async () => {
    const outer: CallRow<Other> = {
      *steps() {
        throw yield new Promise((resolve) => thing.dispatch(Actions.getThing('1', undefined, resolve)));
      },
      failure: [callback('onSuccess', ({ networkError }) => networkError.outcome)],
      afterLoss: learning.afterLoss as CallRow<Other>['afterLoss'],
    };
    const failure: CallRow<Thing>['failure'] = [callback('onFailure', 'rawError')];
    const thing = start({ getThing: { ...learning, failure }, getOther: outer });
    thing.dispatch(Actions.getOther({}, thing.hear('ended')));
    for (const pause of [0, 0, 2000, 4000, 8000, 0]) {
      expect(thing.heard.at(-1)).not.toMatch('ended');
      await wait(pause);
      await lose(thing.sent.at(-1));
    }
    expect(thing.heard.at(-1)).toBe('ended "unconfirmed"');
  });

  test('that nobody can look up keeps its key for another press, by which the backend can recognise it', async () => {
    const thing = start({ getThing: { record: change, ...callbacks, afterLoss: { onlyText: 'a message' } } });
    for (const at of [0, 1]) {
      press(thing);
      await lose(thing.sent[at]);
    }
    expect(thing.heard.at(-1)).toBe('failed "unconfirmed"');
    expect(thing.sent[1]?.key).toBe(thing.sent[0]?.key);
  });
});
