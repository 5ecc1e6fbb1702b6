import type { BuConfig } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import type { MarketId } from '../markets';

/** How one key of the market's configuration is read. */
export interface Reading<Value> {
  /** "SECTION.KEY", as the middleware names them. */
  key: string;
  /** Returned when the market has no such key. */
  missing: Value;
  /** Returned before there is a configuration or a market. */
  unavailable: Value;
  /**
   * A configuration without the key's section counts as none at all: always, or ("section") only when the market has
   * a record.
   */
  strict?: boolean | 'section';
  /** Other markets get `unavailable`. */
  market?: MarketId;
  /** Values of another type count as missing. */
  type?: 'boolean' | 'number' | 'string';
}

/** The configurations of all markets, as soon as there is also a market to choose from them. */
function configurations(): Record<string, BuConfig | undefined> | undefined {
  return currentStore.region() ? currentStore.state()?.app?.buConfigList : undefined;
}

/** The configuration of the current market, empty when there is none. */
export const marketConfig = (): BuConfig => configurations()?.[currentStore.region()] ?? {};

/** Reads the store at every call, never throws, and returns values as they were sent. */
export function readConfig<Value>(reading: Reading<Value>): Value {
  const { key, missing, unavailable, strict, market, type } = reading;
  const markets = configurations();
  if (!markets || (market && market !== currentStore.region())) return unavailable;
  const record = markets[currentStore.region()];
  const [section = '', name = ''] = key.split('.');
  const values = record?.[section];
  if (!values && (strict === true || (strict === 'section' && record))) return unavailable;
  const value = values?.[name] ?? missing;
  return type && typeof value !== type ? missing : value;
}
