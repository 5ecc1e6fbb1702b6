/** The HTTP clients by name; `api-clients.ts` makes them. Records name their client, so this file needs none. */
export type ClientName =
  | 'hybrisApi'
  | 'kOltApi'
  | 'oAuthApi'
  | 'sampleApi'
  | 'vaz2uzHybrisApi'
  | 'vaz2uzApi'
  | 'insderApi'
  | 'modifaceApi'
  | 'modifaceKoltApi'
  | 'oocommApi'
  | 'livestreamApi';

/** One backend call. Records are constants: nothing changes them while the app runs. */
export interface EndpointRecord {
  /** Path below the client's base URL, with placeholders such as `{baseSiteId}`; may end in a query. */
  readonly api: string;
  readonly instance: ClientName;
  readonly method: 'get' | 'post' | 'put' | 'patch' | 'delete';
  /** The body goes out encrypted, announced by the header `X-Content-IV`. */
  readonly headerContentIV?: boolean;
  readonly contentTypeJson?: boolean;
  readonly contentTypeMultipart?: boolean;
  /** The middleware answers this call with a number or a word as its `status`; whoever asked judges it. */
  readonly hasBareStatus?: boolean;
  /** The shopper must not notice a failure: no alert and no fail page. Only for tracking and advertising. */
  readonly isBackground?: boolean;
  /** Milliseconds until the call is given up, where it must not take as long as the others of its client. */
  readonly timeout?: number;
}
