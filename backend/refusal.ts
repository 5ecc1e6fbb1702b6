/** Thrown by a call to refuse: the app gets the status and the code, and shows the catalogue's text for it. */
export class Refusal extends Error {
  constructor(
    readonly msgCode: string,
    message = msgCode,
    readonly status = 400,
    /** Further fields of the error, such as its `type` or the affected entries. */
    readonly more: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** Several errors in one answer, such as one for each field of a form. */
export class Refusals extends Refusal {
  constructor(
    first: Refusal,
    readonly others: Refusal[],
  ) {
    super(first.msgCode, first.message, first.status, first.more);
  }
}

export const notFound = (what: string) => new Refusal('E404', `${what} was not found`, 404, { type: 'NotFoundError' });
