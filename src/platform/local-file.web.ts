/** A chosen file is in the browser's memory, under an address that only this page can read. */
export async function readLocalFile(uri: string): Promise<{ base64: string; size: number }> {
  const content = await (await fetch(uri)).blob();
  const address = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
  return { base64: address.slice(address.indexOf(',') + 1), size: content.size };
}
