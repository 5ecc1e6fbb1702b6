import { firstReason } from '@/basics/outcome';
import { buildSettings } from '@/config/build/build-settings';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { crashService } from '@/platform/crash-service';
import {
  Aes,
  base64ToBytes,
  bytesToBase64,
  bytesToHex,
  bytesToText,
  Digest,
  hexToBytes,
  randomBytes,
  utf8ToBytes,
} from '@/platform/crypto';

interface Encrypted {
  /** Sent as the body or header. */
  encrypted: string;
  /** Sent beside it in a header of its own. */
  iv: string;
}

const key = hexToBytes(Digest.sha1(buildSettings.payloadPassPhrase).slice(0, 32));

/** Notes the current operation for the crash report. */
const noteForCrash = (functionName: string) =>
  crashService.setContext('UTF-8', { page: 'PayloadCrypto', function: functionName });

/** Encrypts what the middleware only accepts encrypted; it shares the pass phrase. */
export const PayloadCrypto = {
  encrypt(text: string): Encrypted {
    noteForCrash('encrypt');
    // The first 16 hexadecimal digits are the IV, as characters and not as the bytes that they encode.
    const iv = utf8ToBytes(bytesToHex(randomBytes(16)).slice(0, 16));
    return {
      encrypted: bytesToBase64(Aes.encryptCbc(key, iv, utf8ToBytes(text))),
      iv: bytesToBase64(Aes.encryptEcb(key, iv)),
    };
  },

  /** The form in which the middleware expects values before encryption. */
  convertToJSON: (value: unknown): string => JSON.stringify(value, null, '\t'),

  /** The catalogue's message for the first error that a refusal lists, or the empty text. */
  getCmsMsgFromErr(failure: unknown): string {
    const code = firstReason(failure)?.msgCode;
    return code ? MessageCatalogue.getMessage(code) : '';
  },

  // No screen uses these yet.
  /** The text, or with `parse` the value of its JSON. What cannot be decrypted is returned unchanged. */
  decrypt(text: string, iv: string, parse = false): unknown {
    noteForCrash('decrypt');
    try {
      const plain = bytesToText(Aes.decryptCbc(key, Aes.decryptEcb(key, base64ToBytes(iv)), base64ToBytes(text)));
      return parse ? JSON.parse(plain) : plain;
    } catch {
      return text;
    }
  },
};
