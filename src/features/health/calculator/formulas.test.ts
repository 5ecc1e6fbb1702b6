import { bandOf, bmiOf, bmrOf, commit, ranges } from './formulas';

test.each([
  [55, 165, 20.2, 'bmi_normal'],
  [56, 174, 18.5, 'bmi_normal'],
  [57, 151, 25, 'bmi_overweight'],
  [73, 156, 30, 'bmi_obese1'],
  [140, 200, 35, 'bmi_obese2'],
  [1, 250, 0.16, 'bmi_underweight'],
])('%d kg at %d cm is a BMI of %d, banded after rounding', (weight, height, bmi, label) => {
  expect(bmiOf(weight, height)).toBe(bmi);
  expect(bandOf(bmi).label).toBe(label);
});

test.each([
  [55, true, 1290.25],
  [55, false, 1456.25],
  [64.07, true, 1380.95],
])('the BMR of %d kg (female: %s) is %d', (weight, isFemale, bmr) => {
  expect(bmrOf({ weight, height: 165, age: 26, isFemale })).toBe(bmr);
});

test.each([
  ['abc', 0, 1],
  ['', 0, 1],
  ['-5', 0, 1],
  ['250', 0, 200],
  ['70.5', 0, 70.5],
  ['70,5', 0, 70.5],
  ['199.5', 1, 200],
  ['1', -1, 1],
  ['64.1', -1, 63.1],
])('a weight typed as "%s" and stepped by %d is %d', (typed, step, weight) => {
  expect(commit(typed, ranges.weight, step)).toBe(weight);
});
