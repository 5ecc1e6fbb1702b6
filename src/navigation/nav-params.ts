import { NullCheck } from '@/basics/null-check';

interface Screen<Params> {
  route?: { params?: Params | null };
}

/** A route parameter, or the fallback when it is missing; '', 0 and false are values. */
function getParam<Params, Key extends keyof Params & string>(
  props: Screen<Params> | undefined,
  key: Key,
): NonNullable<Params[Key]> | undefined;
function getParam<Params, Key extends keyof Params & string, Fallback>(
  props: Screen<Params> | undefined,
  key: Key,
  fallback: Fallback,
): NonNullable<Params[Key]> | Fallback;
function getParam(props: Screen<Record<string, unknown>> | undefined, key: string, fallback?: unknown): unknown {
  const value = props?.route?.params?.[key];
  return NullCheck.isNull(value) ? fallback : value;
}

/** For screens that may be opened without their parameters. */
export const NavParams = { getParam };
