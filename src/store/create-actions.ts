import type { TypedCreator } from './request-types';

/** An action's type, and one field for each parameter that its creator declares. */
export interface AppAction {
  type: string;
  // Fields differ from action to action; the row of the service and the slice's handler say what they hold.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  [field: string]: any;
}

type Names = readonly string[] | null;

interface ActionFields {
  // biome-ignore lint/suspicious/noExplicitAny: the service that answers names the value
  onSuccess: (result?: any) => void;
  // biome-ignore lint/suspicious/noExplicitAny: a NetworkError, or the raw error where the service says so
  onFailure: (error?: any) => void;
  // biome-ignore lint/suspicious/noExplicitAny: as onFailure
  onFail: (error?: any) => void;
}
// biome-ignore lint/suspicious/noExplicitAny: fields without a fixed meaning are typed where they are read
type Field<Name> = Name extends keyof ActionFields ? ActionFields[Name] : any;

type Arguments<N extends Names> = N extends readonly string[] ? { -readonly [I in keyof N]?: Field<N[I]> } : unknown[];

export type Creators<Table extends Record<string, Names>> = {
  [Name in keyof Table]: (...values: Arguments<Table[Name]>) => AppAction;
};

/** The parameters of a table's requests, by name: `{ deleteProduct: [code: string, isSuccess?: () => void] }`. */
type Signatures<Table, Requests> = { [Name in keyof Requests]: Name extends keyof Table ? unknown[] : never };

type TypedCreators<Table extends Record<string, Names>, Requests extends Signatures<Table, Requests>> = {
  [Name in keyof Table]: Name extends keyof Requests
    ? TypedCreator<Table[Name], Requests[Name]>
    : Creators<Table>[Name];
};

type IsCapital<C extends string> = C extends Lowercase<C> ? false : true;
type IsSmall<C extends string> = C extends Uppercase<C> ? false : true;
type First<S extends string> = S extends `${infer C}${string}` ? C : '';
type StartsWord<Before extends string, C extends string, After extends string> =
  IsCapital<C> extends true
    ? Before extends ''
      ? false
      : IsCapital<Before> extends true
        ? IsSmall<After>
        : true
    : false;

/** The type of an action, derived by the compiler, so that a misspelt one does not compile. See typeOf. */
export type TypeOf<S extends string, Before extends string = ''> = S extends `${infer C}${infer Rest}`
  ? `${StartsWord<Before, C, First<Rest>> extends true ? '_' : ''}${Uppercase<C>}${TypeOf<Rest, C>}`
  : '';

/** `getAppIconList` becomes `GET_APP_ICON_LIST`; a run of capitals is one word (`getIPAddress`: `GET_IP_ADDRESS`). */
export function typeOf(creatorName: string): string {
  return creatorName
    .replace(/([a-z0-9])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toUpperCase();
}

/**
 * The actions of one domain, from a table of creator names and the names of their parameters
 * (`null`: none). The same creator name in two tables gives the same type, so one dispatch reaches both slices.
 */
export function createActions<const Table extends Record<string, Names>>(table: Table) {
  const types: Record<string, string> = {};
  const creators: Record<string, (...values: unknown[]) => AppAction> = {};
  for (const [name, parameters] of Object.entries(table)) {
    if (parameters?.includes('type')) throw new Error(`A parameter of ${name} would replace the action's own type`);
    const type = typeOf(name);
    types[type] = type;
    creators[name] = (...values) => {
      const action: AppAction = { type };
      parameters?.forEach((parameter, index) => {
        if (index < values.length) action[parameter] = values[index];
      });
      return action;
    };
  }
  const ActionTypes = types as { readonly [Name in keyof Table & string as TypeOf<Name>]: TypeOf<Name> };
  return {
    ActionTypes,
    Actions: creators as unknown as Creators<Table>,
    /** The same table with the signatures of the requests that screens send, so that a wrong field does not compile. */
    typed: <Requests extends Signatures<Table, Requests>>() => ({
      ActionTypes,
      Actions: creators as unknown as TypedCreators<Table, Requests>,
    }),
  };
}

type Triplet<Name extends string, Request extends Names, Success extends Names> = { readonly [N in Name]: Request } & {
  readonly [N in `${Name}Success`]: Success;
} & { readonly [N in `${Name}Failure`]: readonly ['error'] };

/** The rows of a request and its two outcomes, to spread into a table: `x`, `xSuccess` (data) and `xFailure` (error). */
export function triplet<
  const Name extends string,
  const Request extends Names,
  const Success extends Names = readonly ['data'],
>(name: Name, request: Request, success?: Success): Triplet<Name, Request, Success> {
  const rows = { [name]: request, [`${name}Success`]: success === undefined ? ['data'] : success };
  return { ...rows, [`${name}Failure`]: ['error'] } as unknown as Triplet<Name, Request, Success>;
}
