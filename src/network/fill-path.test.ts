import { fillPath } from './fill-path';

test.each([
  ['/stores/{name}', { name: 'A/B #1?x' }, '/stores/A%2FB%20%231%3Fx'],
  ['/stores/{name}', { name: '..' }, '/stores/%252E%252E'],
  ['/stores/{name}', { name: "50% $& $'" }, "/stores/50%25%20%24%26%20%24'"],
  ['/stores/{name}', { name: '屈臣' }, '/stores/%E5%B1%88%E8%87%A3'],
  [
    '/components?ids={ids}&type={type}',
    { ids: 'A,B%2CC', type: '/search&x=1' },
    '/components?ids=A,B%2CC&type=/search%26x%3D1',
  ],
  ['/{baseSiteId}/{submitLink}', { submitLink: 'forms/a/b?step=1' }, '/{baseSiteId}/forms/a/b?step=1'],
  ['/fieldOptions/{Field}', { Field: 'CITY/TW A?/..' }, '/fieldOptions/CITY/TW%20A%3F/%252E%252E'],
  ['/forms/{{formId}}/{{formId}}', { formId: 'join' }, '/forms/join/{{formId}}'],
  ['/{a}/{b}', { a: '{b}', b: undefined }, '/%7Bb%7D/{b}'],
])('%s filled with %j', (path, values, filled) => {
  expect(fillPath(path, values)).toBe(filled);
});
