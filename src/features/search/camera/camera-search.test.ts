import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { FaTracker } from '@/analytics/fa-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { searchByCode, searchByPhoto } from './camera-search';

jest.mock('@/store/ask');

const page = { isOpen: () => true };
const offline = new Error('offline');
const products = [{ code: 'BP_1' }];
const base64String = 'photo';
const notRecognised = ['dialog', 'search_camera_label_image_search_fail'];

/** Returns the backend's answers in their order, and records what the shopper then sees. */
function given(answers: unknown[], isHosted = false) {
  const seen: unknown[][] = [];
  jest.mocked(ask).mockImplementation(async () => {
    const answer = answers.shift();
    if (answer === offline) throw offline;
    return answer;
  });
  jest.spyOn(BuConfigFlags, 'isAlgoliaPLPSearchDataSource').mockReturnValue(isHosted);
  jest.spyOn(Dialogs, 'showLocal').mockImplementation((key) => seen.push(['dialog', key]));
  jest.spyOn(Toast, 'show').mockImplementation(() => seen.push(['toast']));
  for (const way of ['push', 'replace'] as const) {
    jest.spyOn(NavigationService, way).mockImplementation((...request) => seen.push(request));
  }
  return seen;
}

test.each([
  [
    [{ keyword: 'serum' }, { products }],
    ['SearchCameraResult', { keyword: 'serum', base64String }],
  ],
  [[{ keyword: 'serum' }, { products: [] }], notRecognised],
  [[{ keyword: 'serum' }, offline], notRecognised],
  [[{ productIDs: ['B', 'A'], products }], ['SearchCameraResult', { productCodeArray: ['B', 'A'], base64String }]],
  [[{ productIDs: [], products }], ['SearchCameraResult', { products, base64String }]],
  [[undefined], notRecognised],
  [[offline], ['toast']],
])('a photo with the response %j leads to %j', async (answers, outcome) => {
  const seen = given(answers);
  await searchByPhoto(base64String, page);
  expect(seen).toEqual([outcome]);
});

test('a keyword reaches the hosted search even if the opener does not wait for it', async () => {
  const seen = given([{ keyword: 'serum' }], true);
  await searchByPhoto(base64String, page);
  expect(seen).toEqual([['search', { cameraSearchText: 'serum' }]]);
});

test('a response after the shopper has left opens nothing', async () => {
  const seen = given([{ products }]);
  await searchByPhoto(base64String, { isOpen: () => false });
  expect(seen).toEqual([]);
});

test.each([
  ['123', { products: [] }, 'not_found', 0],
  ['123', {}, 'not_found', 1],
  ['::', { products }, 'not_found', 0],
  ['123', offline, 'not_fail', 0],
])('the code %s with the response %j is %s', async (code, answer, ending, reports) => {
  const seen = given([answer]);
  const report = jest.spyOn(FaTracker, 'sendFaSeen').mockReset();
  expect(await searchByCode(code, page)).toBeUndefined();
  expect(seen).toEqual([['dialog', `search_camera_label_barcode_search_${ending}`]]);
  expect(report).toHaveBeenCalledTimes(reports);
});
