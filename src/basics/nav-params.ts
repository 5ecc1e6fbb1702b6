import { NullCheck } from './null-check';

interface ScreenProps {
  // Every route has parameters of its own.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  route?: { params?: any };
}

/** A route parameter, or the fallback when it is missing; '', 0 and false are values. */
// biome-ignore lint/suspicious/noExplicitAny: the screen that reads the parameter knows its type
function getParam<T = any>(props: ScreenProps | undefined, key: string, fallback?: T): T {
  const value = props?.route?.params?.[key];
  return NullCheck.isNull(value) ? (fallback as T) : value;
}

export const NavParams = { getParam };
