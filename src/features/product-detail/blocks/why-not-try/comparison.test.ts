import { ingredientsOf } from './comparison';

const ingredients = (...values: string[]) => ({
  name: 'ovraIngredients',
  featureValues: values.map((value) => ({ value })),
});

test.each([
  ['the first value of the first feature that has one', [[ingredients(), ingredients('Aqua', 'Oil')]], 'Aqua'],
  ['nothing from a later classification', [[], [ingredients('Aqua')]], undefined],
])('the ingredients are %s', (_what, classes, shown) => {
  expect(ingredientsOf({ classifications: classes.map((features) => ({ features })) })).toBe(shown);
});
