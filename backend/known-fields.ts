import type { SentBy } from '@/network/endpoint-record';
import type { Calls, Records } from './call';

/**
 * Rules out that calls send a field that the type of their record lacks: mostly a misspelt one, which the compiler alone
 * would accept, as most fields are optional. Its error names them: "getPaymentModesApi.paymentModes.kode".
 */
export type KnownFields<Table> = Calls & { readonly [Path in UnknownFields<Table>]: 'no record has this field' };

type UnknownFields<Table> = {
  [Name in keyof Table & keyof Calls]: Below<Name, Surplus<Returned<Table[Name]>, SentBy<Records[Name]>>>;
}[keyof Table & keyof Calls];

type Returned<Call> = Call extends (...values: never[]) => infer Value ? Exclude<Awaited<Value>, Response> : never;

/** The paths of the fields in `Sent` that `Known` lacks, down to the sixth level. */
type Surplus<Sent, Known, Level extends 1[] = []> =
  IsSame<Sent, Known> extends true
    ? never
    : unknown extends Sent | Known
      ? never
      : Level['length'] extends 6
        ? never
        : Sent extends readonly (infer Item)[]
          ? Surplus<Item, ItemOf<Known>, [...Level, 1]>
          : Sent extends object
            ? {
                [Field in keyof Sent & string]: Field extends FieldsOf<Known>
                  ? Below<Field, Surplus<NonNullable<Sent[Field]>, NonNullable<ValueOf<Known, Field>>, [...Level, 1]>>
                  : Field;
              }[keyof Sent & string]
            : never;

type IsSame<One, Other> =
  (<Type>() => Type extends One ? 1 : 2) extends <Type>() => Type extends Other ? 1 : 2 ? true : false;
type Below<Field extends string, Path> = Path extends string ? `${Field}.${Path}` : never;

// These take each member of a union on its own.
type ItemOf<Known> = Known extends readonly (infer Item)[] ? NonNullable<Item> : never;
type FieldsOf<Known> = Known extends unknown ? keyof Known : never;
type ValueOf<Known, Field> = Known extends unknown ? (Field extends keyof Known ? Known[Field] : never) : never;
