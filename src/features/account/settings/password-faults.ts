export interface Passwords {
  current: string;
  next: string;
  confirmation: string;
}

const LEAST_LENGTH = 8;
const EMPTY = 'myAccount_changepw_empty_error';

function faultOfNew(password: string): string | undefined {
  if (!password) return EMPTY;
  if (password.length < LEAST_LENGTH) return 'myAccount_changepw_digits_error';
  return password.includes('&') ? 'myAccount_changepw_format_error' : undefined;
}

function faultOfConfirmation({ next, confirmation }: Passwords): string | undefined {
  if (!confirmation) return EMPTY;
  return confirmation === next ? undefined : 'myAccount_changepw_comfirm_error';
}

/** The key of each invalid field's message. */
export const passwordFaults = (typed: Passwords): Partial<Passwords> => ({
  current: typed.current ? undefined : EMPTY,
  next: faultOfNew(typed.next),
  confirmation: faultOfConfirmation(typed),
});
