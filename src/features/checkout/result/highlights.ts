export interface Piece {
  text: string;
  isHighlighted: boolean;
}

/** Splits a text into words, but keeps together what is between "**" and "**", or from "**" to the end. */
export function piecesOf(text: string): Piece[] {
  const pieces: string[] = [];
  for (const word of text ? text.split(' ') : []) {
    const last = pieces.at(-1);
    if (last?.startsWith('**') && !last.endsWith('**')) pieces[pieces.length - 1] = `${last} ${word}`;
    else pieces.push(word);
  }
  return pieces.map((piece) =>
    piece.startsWith('**')
      ? { text: piece.replaceAll('*', ''), isHighlighted: true }
      : { text: piece, isHighlighted: false },
  );
}
