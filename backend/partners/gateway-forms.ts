import { checkedCard, declinedCard, everydayCard } from '../shop/cards';

export type Say = (name: string) => string;

const field = (label: string, name: string, more: string) =>
  `<label>${label}<input name="${name}" inputmode="numeric" ${more}></label>`;

const submit = (label: string, outcome: string) =>
  `<button value="${outcome}"${outcome === 'paid' ? '' : ' class="quiet"'}>${label}</button>`;

const form = (say: Say, action: string, fields: string, buttons: string) =>
  `<main><form action="${action}" novalidate>${fields}<p id="problem" role="alert" data-offline="${say('offline')}"></p>
${buttons}${submit(say('cancel'), 'cancelled')}</form></main>`;

const testCards = { pays: everydayCard, checked: checkedCard, declined: declinedCard };

export const cardFields = (say: Say): string =>
  `${field(say('number'), 'card', 'maxlength="23" placeholder="1234 1234 1234 1234"')}<div class="pair">
${field(say('expiry'), 'expiry', 'maxlength="5"')}${field(say('cvc'), 'cvc', 'maxlength="4"')}</div>`;

export function cardForm(say: Say, action: string, amount: string, savedCard: string | undefined): string {
  const pay = submit(`${say('pay')} ${amount}`, 'paid');
  if (savedCard) {
    const shown = `readonly value="•••• •••• •••• ${savedCard.slice(-4)}"`;
    return form(say, action, field(say('saved'), 'saved', shown), pay);
  }
  const chips = Object.entries(testCards).map(
    ([name, number]) => `<button data-card="${number.replace(/(\d{4})\B/g, '$1 ')}">${say(name)}</button>`,
  );
  return `${form(say, action, cardFields(say), pay)}<aside>${say('testCards')}<div>${chips.join('')}</div></aside>`;
}

export const bankCheckForm = (say: Say, action: string): string =>
  form(
    say,
    action,
    `<p>${say('check')}</p>${field(say('code'), 'code', 'maxlength="6"')}`,
    submit(say('confirm'), 'paid'),
  );

export const walletForm = (say: Say, action: string, amount: string): string =>
  form(say, action, '', submit(`${say('pay')} ${amount}`, 'paid') + submit(say('decline'), 'declined'));

export const returnLink = (say: Say, isPaid: boolean, link: string): string =>
  `<main><h2>${say(isPaid ? 'approved' : 'notApproved')}</h2><a class="button" href="${link}">${say('back')}</a></main>`;

const passesLuhn = (digits: string) =>
  [...digits].reverse().reduce((sum, digit, at) => {
    const value = Number(digit) * (1 + (at % 2));
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

/** The error of an entered card, by name. */
export function cardProblem(number: string, expiry: string, cvc: string, now: Date): string | undefined {
  if (!/^\d{15,19}$/.test(number) || !passesLuhn(number)) return 'badNumber';
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d\d)$/.exec(expiry) ?? [];
  if (!month || Date.UTC(2000 + Number(year), Number(month)) <= now.getTime()) return 'badExpiry';
  return /^\d{3,4}$/.test(cvc) ? undefined : 'badCvc';
}
