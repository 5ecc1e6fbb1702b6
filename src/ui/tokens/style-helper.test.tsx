import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { CustomText } from '../text/CustomText';
import { PRICETYPE, PriceStyle } from './price-style';
import { StyleHelper } from './style-helper';

const { margin, padding, border, flex, getIndex, joinLabelTextWithComponent } = StyleHelper;

test.each([
  [margin(4), { margin: 4 }],
  [margin(4, 8), { marginVertical: 4, marginHorizontal: 8 }],
  [margin(1, 2, 3), { marginTop: 1, marginHorizontal: 2, marginBottom: 3 }],
  [padding(1, 2, 3, 4), { paddingTop: 1, paddingRight: 2, paddingBottom: 3, paddingLeft: 4 }],
  [padding(), {}],
  [margin(1, 2, 3, 4, 5), {}],
  [border('1 solid red'), { borderWidth: 1, borderStyle: 'solid', borderColor: 'red' }],
  [border('1  red'), { borderWidth: 1, borderStyle: '', borderColor: 'red' }],
  [flex(), { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'flex-start' }],
  [flex('column', ''), { flexDirection: 'column', alignItems: 'flex-start', justifyContent: 'flex-start' }],
  [getIndex(), { zIndex: 30 }],
])('short forms of styles: %p', (style, expected) => {
  expect(style).toEqual(expected);
});

test('a label carries its mark', () => {
  render(joinLabelTextWithComponent({ label: 'Name', tail: <CustomText>*</CustomText> }) as React.ReactElement);
  expect(screen.getByText('Name*')).toBeOnTheScreen();
  expect(joinLabelTextWithComponent({ label: '', head: '*' })).toBe('');
});

test.each([
  ['ios', [1234567], '1,234,567'],
  ['ios', [12, 2], '12.00'],
  ['android', [1234567], '1,234,567'],
  ['android', [-1234.5678], '-1,234.5678'],
  ['android', [999], '999'],
  ['android', [1234.5, 2], '1,234.50'],
  ['android', [1234.567, 0, 1], '1,234.6'],
] as const)('on %s, %p is written as %s', (os, values, expected) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  expect(PriceStyle.priceWithComma(...(values as unknown as [number, number?, number?]))).toBe(expected);
  platform.restore();
});

test('only an old price is struck through', () => {
  const lines = [PRICETYPE.OLD, PRICETYPE.NORMAL, undefined].flatMap((type) =>
    [false, true].map((compact) => PriceStyle.getPriceStyle(type, compact).textDecorationLine),
  );
  expect(lines).toEqual(['line-through', 'line-through', undefined, undefined, undefined, undefined]);
});
