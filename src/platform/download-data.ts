const LONGEST_WAIT = 30_000;

/** Downloads from a host that is not one of the shop's backends: no token is sent. */
async function download<Content>(address: string, read: (response: Response) => Promise<Content>): Promise<Content> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LONGEST_WAIT);
  try {
    const response = await fetch(address, { signal: request.signal });
    if (!response.ok) throw new Error(`The download failed with ${response.status}`);
    return await read(response);
  } finally {
    clearTimeout(timer);
  }
}

export const downloadJson = <Content>(address: string): Promise<Content> =>
  download(address, (response) => response.json());

export async function downloadAsBase64(address: string): Promise<string> {
  const bytes = new Uint8Array(await download(address, (response) => response.arrayBuffer()));
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
