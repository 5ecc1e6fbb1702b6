import { readScanMessage } from './scan-message';

const scanned = { status: 'SCANNED', imageurl: 'AAAA', points: {} };

test.each([
  [scanned, scanned],
  [JSON.stringify(scanned), scanned],
  [
    { ...scanned, status: 1000 },
    { ...scanned, status: 1000 },
  ],
  [{ ...scanned, status: '1000' }, undefined],
  [{ status: 'SCANNED' }, undefined],
  [{ status: '9000' }, 'close'],
  [{ status: 9000 }, undefined],
  ['no JSON', undefined],
  [null, undefined],
])('the message %j reads as %j', (message, read) => expect(readScanMessage(JSON.stringify(message))).toEqual(read));
