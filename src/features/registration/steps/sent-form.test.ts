import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { sendEntry } from '@/features/dynamic-form';
import type { FormDefinition } from '@/records/form';
import { completeMembership } from '../first-sign-in/requests';
import { openAccount, type Progress } from '../sign-up/open-account';
import { signInNewMember } from './new-member';

jest.mock('./new-member', () => ({ ...jest.requireActual('./new-member'), signInNewMember: jest.fn() }));
jest.mock('@/features/dynamic-form', () => ({
  ...jest.requireActual('@/features/dynamic-form/helpers'),
  sendEntry: jest.fn(),
}));

const notKnownYet = I18n.translate('general_message_firstAttemptOpen');
const field = (name: string, inputValue: string, type = 'TEXT') => ({ name, type, inputValue, dtoFields: [name] });
const form = (email: string, captcha = ''): FormDefinition => ({
  submit: '/whole',
  steps: [{ fields: [field('email', email), field('password', 'Shopping1'), field('captcha', captcha, 'CAPTCHA')] }],
});

const ways = {
  registration: (filled: FormDefinition, progress: Progress) => openAccount(filled, 0, progress),
  'first sign-in': (filled: FormDefinition, progress: Progress) => completeMembership(filled, 0, {}, progress),
};

describe.each(Object.entries(ways))('a %s whose answer was lost', (_name, send) => {
  /** The second press, on a form with this address, when the first one has (not) opened the account. */
  async function pressAgain(email: string, isOpen: boolean, seconds = 0) {
    const progress: Progress = {};
    const forms = () => jest.mocked(sendEntry).mock.calls.filter(([{ api }]) => api === '/whole').length;
    const loss = new Error('No answer');
    jest.mocked(sendEntry).mockImplementation(async ({ api }) => (api === '/whole' ? Promise.reject(loss) : {}));
    await expect(send(form('lim@example.com', '1'), progress)).rejects.toBe(loss);
    const lostAt = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(lostAt + seconds * 1000);
    jest.mocked(sendEntry).mockResolvedValue({});
    if (!isOpen) jest.mocked(signInNewMember).mockRejectedValueOnce({ err: 'login.400.bad.credentials' });
    const username = await send(form(email, '2'), progress).catch((failure) => failure.getMessage());
    return { username, forms: forms() };
  }

  let alert: jest.SpyInstance;
  beforeEach(() => {
    jest.resetAllMocks();
    jest.mocked(signInNewMember).mockResolvedValue();
    alert = jest.spyOn(Dialogs, 'showLocalWithTitle').mockReturnValue();
  });
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['the same form, which had arrived', 'lim@example.com', true, 0, 'lim@example.com', 1, 0],
    ['the same form, which had not', 'lim@example.com', false, 0, 'lim@example.com', 2, 0],
    ['a corrected one, when the first had arrived', 'lin@example.com', true, 0, 'lim@example.com', 1, 1],
    ['a corrected one, when the first may still arrive', 'lin@example.com', false, 60, notKnownYet, 1, 0],
    ['a corrected one, when the first is known to have failed', 'lin@example.com', false, 91, 'lin@example.com', 2, 0],
  ])('is followed by %s', async (_case, email, isOpen, seconds, username, forms, alerts) => {
    expect(await pressAgain(email, isOpen, seconds)).toEqual({ username, forms });
    expect(alert).toHaveBeenCalledTimes(alerts);
  });
});
