import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import LatestCatalogIndex from '../screens/LatestCatalogIndex';

test('a cover that is pressed before its pages have arrived opens when they are there', async () => {
  const store = recordingStore();
  const props = screenProps('LatestCatalogIndex');
  const answer = (type: string, body: object) => act(async () => store.last(type).onSuccess(body));
  render(
    <Provider store={store}>
      <LatestCatalogIndex {...props} />
    </Provider>,
  );
  const slot = { slotId: 'r7DigitalMagazinePageMainSlot', components: { component: [{ readingEntries: 'may' }] } };
  await answer('GET_CMS_PAGES', { contentSlots: { contentSlot: [slot] } });
  await answer('GET_CMS_COMPONENTS', { component: [{ headline: 'May', readingChildPageEntries: 'page_1' }] });

  await act(async () => fireEvent.press(screen.getByRole('button', { name: /latestCatalog_button_open/ })));
  expect(props.navigation.navigate).not.toHaveBeenCalled();
  await answer('GET_CMS_COMPONENTS', { component: [{ uid: 'page_1' }] });
  expect(props.navigation.navigate).toHaveBeenCalledWith(
    'LatestCatalogDetailPage',
    expect.objectContaining({ currentEntry: expect.objectContaining({ subpage: [{ uid: 'page_1' }] }) }),
  );
});
