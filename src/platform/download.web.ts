import type { downloadDocument as onPhones } from './download';

/** Browsers set their own headers, and store the document among their downloads. */
export const downloadDocument: typeof onPhones = async (address, name, mimeType) => {
  try {
    const answer = await fetch(address);
    if (!answer.ok) return false;
    const link = document.createElement('a');
    link.href = URL.createObjectURL(new Blob([await answer.blob()], { type: mimeType }));
    link.download = name;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return true;
  } catch {
    return false;
  }
};
