import { testShop } from '@test/shop';
import { StoreActions } from '@/store/store/actions';
import { loadCategories } from './requests';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('the categories are loaded once in each language', async () => {
  const { store } = await testShop.enter();
  const namesIn = async (language: string) => {
    store.dispatch(StoreActions.setLanguage(language));
    await loadCategories();
    return (await loadCategories()).map(({ cat_name }) => cat_name);
  };
  const english = await namesIn('en-HK');
  const chinese = await namesIn('zh-HK');
  expect(english).toContain('Skincare');
  expect(chinese).not.toContain('Skincare');
  expect(chinese).toHaveLength(english.length);
  expect(await testShop.seen('/video/categories')).toHaveLength(2);
});
