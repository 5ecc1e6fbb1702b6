/** A result of the hosted search. */
export type Hit = object;

export interface HighlightedField {
  /** The field to show. */
  attribute: string;
  hit: Hit;
  /** The result's field that marks the matches; `_highlightResult` by default. */
  highlightProperty?: string;
}

export interface TextPart {
  value: string;
  isHighlighted: boolean;
}

type Marked = Record<string, { value?: string } | undefined>;

/** The marks that the service puts around a match, by default or as requested by the search pages. */
const marks = /<\/?em>|<\/?mark>|__\/?ais-highlight__/;

/** A field's text, split where matches begin and end. */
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
