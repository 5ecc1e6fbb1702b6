import type { Delivery, DeliveryLine } from '../deliveries/deliveries';

// Products are selected by their codes, so one that is in two deliveries is selected in both.

/** Each once, in the order of the lines. */
export const codesOf = (lines: DeliveryLine[]): string[] => [
  ...new Set(lines.flatMap(({ entry }) => entry.product?.code || [])),
];

export const areSelected = (selected: string[], codes: string[]): boolean =>
  codes.every((code) => selected.includes(code));

/** Selects those that are not selected yet; if all are, it deselects them. Other codes stay as they are. */
export const toggle = (selected: string[], codes: string[]): string[] =>
  areSelected(selected, codes)
    ? selected.filter((code) => !codes.includes(code))
    : [...new Set([...selected, ...codes])];

/** The deliveries with those of their lines that can be selected and pass the test. */
export const withLines = (deliveries: Delivery[], passes: (line: DeliveryLine) => boolean = () => true): Delivery[] =>
  deliveries
    .map((delivery) => ({
      ...delivery,
      lines: delivery.lines.filter((line) => line.entry.product?.code && passes(line)),
    }))
    .filter(({ lines }) => lines.length > 0);
