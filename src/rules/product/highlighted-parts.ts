/** A record that the hosted search found. */
export type Hit = object;

export interface HighlightedField {
  /** The field to show. */
  attribute: string;
  hit: Hit;
  /** The hit's member that marks what matches; `_highlightResult` unless told. */
  highlightProperty?: string;
}

export interface TextPart {
  value: string;
  isHighlighted: boolean;
}

type Marked = Record<string, { value?: string } | undefined>;

/** The marks that the service puts around a match, by itself or on the search pages' demand. */
const marks = /<\/?em>|<\/?mark>|__\/?ais-highlight__/;

/** A field's text, cut where matches begin and end. */
export function highlightedParts({
  attribute,
  hit,
  highlightProperty = '_highlightResult',
}: HighlightedField): TextPart[] {
  const fields = hit as Record<string, unknown>;
  const text = (fields[highlightProperty] as Marked | undefined)?.[attribute]?.value ?? fields[attribute] ?? '';
  return String(text)
    .split(marks)
    .map((value, at) => ({ value, isHighlighted: at % 2 === 1 }))
    .filter(({ value }) => value !== '');
}
