export interface ConsentPiece {
  /** Shown before the text. */
  link?: 'privacy' | 'tnc';
  text: string;
}

/** Editors write "$_p" for the link to the privacy policy and "$_t" for that to the terms. */
export const consentPieces = (sentence: string): ConsentPiece[] =>
  sentence.split('$').map((piece) => {
    if (piece.includes('_p')) return { link: 'privacy', text: piece.replace('_p', '') };
    if (piece.includes('_t')) return { link: 'tnc', text: piece.replace('_t', '') };
    return { text: piece };
  });
