import { isSkinTone } from '@/platform/try-on/analysis';
import { effectsOf, hairLook, makeUpLook, productsLike } from './effects';

const product = (category: string, color: string, intensity?: number) => ({
  color,
  shadeArray: { category, intensity },
});
const cherry = product('lipcolor', '#c8324a', 0.8);
const peach = product('lipstick', '#d98873', 0.6);
const peony = product('blush', '#e98ba0');

test('a slot uses its last product, and products without a slot are not applied', () => {
  expect(makeUpLook(effectsOf([peach, cherry, peony, product('nails', '#000000')]))).toEqual({
    lipstick: { color: '#c8324a', strength: 0.8 },
    blush: { color: '#e98ba0', strength: 0.5 },
  });
});

test.each([0, 0.7, 1])('the slider sets a strength of %s on copies of the shades that have one', (strength) => {
  const look = makeUpLook(effectsOf([cherry, peony], strength));
  expect([look.lipstick?.strength, look.blush?.strength, cherry.shadeArray.intensity]).toEqual([strength, 0.5, 0.8]);
});

test('hair colours accept missing amounts and amounts given as strings', () => {
  expect(hairLook({ colorHexCode: '#8C4B32', shineIntensity: '0.2' }, 1).hair).toMatchObject({
    shine: 0.2,
    smoothing: 0.5,
  });
  expect(hairLook(undefined, 1)).toEqual({});
});

test('a scanned colour finds the nearest product of its own slot, unless all are too different', () => {
  const scanned = { lipstick: { color: '#e98ba0', strength: 1 }, blush: { color: '#102030', strength: 1 } };
  expect(productsLike(scanned, [cherry, peony, peach])).toEqual([peach]);
});

test.each([
  ['#f3d9c3', true],
  ['#4a2c20', true],
  ['#808080', false],
  ['#2040c0', false],
  ['#ff0000', false],
])('%s is a skin tone: %s', (color, isSkin) => expect(isSkinTone(color)).toBe(isSkin));
