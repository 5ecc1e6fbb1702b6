/**
 * The letters of any script, with the blanks and signs that names hold: 瓦歷斯‧諾幹, Nur`aini, A/L. Who has only one name
 * writes "-" for the other.
 */
export const personName = /^[\p{L}\p{M}\p{P}\p{Zs}`´]+$/u;

const email = /^[a-zA-Z0-9._%+-]{1,60}@[a-zA-Z0-9.+-]+\.([a-zA-Z]{2,})$/;

function phoneNumberValidate(prefix: string | null | undefined, number: string | null | undefined): boolean {
  if (!prefix || !number) return false;
  if (prefix === '+60') return number.length >= 10 && number.startsWith('01');
  if (prefix === '+886') return /^09[0-9]{8}$/.test(number);
  return true;
}

export const Validators = {
  checkEmailValidate: (text: string | null | undefined): boolean => !!text && email.test(text),
  phoneNumberValidate,
};
