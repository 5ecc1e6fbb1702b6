import { createDecipheriv, createHash } from 'node:crypto';

function decipher(cipher: string, key: Buffer, iv: Buffer | null, base64: string): Buffer {
  const decoder = createDecipheriv(cipher, key, iv);
  return Buffer.concat([decoder.update(Buffer.from(base64, 'base64')), decoder.final()]);
}

/** Decrypts a payload for the middleware: a text and the encrypted IV from a header. */
export function decryptPayload(encrypted: string, encipheredIv: string, passPhrase: string): unknown {
  const digest = createHash('sha1').update(passPhrase).digest('hex');
  const key = Buffer.from(digest.slice(0, 32), 'hex');
  const iv = decipher('aes-128-ecb', key, null, encipheredIv);
  return JSON.parse(decipher('aes-128-cbc', key, iv, encrypted).toString('utf8'));
}
