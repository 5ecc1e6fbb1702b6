import { Linking } from 'react-native';
import { callNumber, openAddress } from './open-address';

test.each([
  ['2123 4567 / 2123 4568 (Pharmacy)', '21234567'],
  ['2123 4567 (8am-9pm)', '21234567'],
  ['2123 4567\n2123 4568', '21234567'],
  ['２１２３ ４５６７（藥房）、2123 4568', '21234567'],
  ['+852 2123-4567 ext. 12', '+85221234567'],
  ['(+852) 2123–4567', '+85221234567'],
  ['(02) 8123 4567', '0281234567'],
  ['1800-88-1234 or 03-1234 5678', '1800881234'],
  ['Tel. 02-2345-6789#123', '0223456789'],
])('"%s" dials %s', async (phone, number) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await callNumber(phone);
  expect(open).toHaveBeenLastCalledWith(`tel://${number}`);
});

test.each([
  ['intent://pay?id=7#Intent;package=com.example.bank;scheme=somebank;S.note=a;end', 'somebank://pay?id=7'],
  ['intent:21234567#Intent;scheme=tel;end', 'tel:21234567'],
  ['somebank://pay#Intent', 'somebank://pay#Intent'],
])('%s opens %s', async (address, link) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openAddress(address);
  expect(open).toHaveBeenLastCalledWith(link);
});
