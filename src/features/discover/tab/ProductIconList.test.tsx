import { render, screen } from '@testing-library/react-native';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { ProductIconList } from './ProductIconList';

test.each([true, false])('the link to the try-on follows its switch (%s)', (hasTryOn) => {
  jest.spyOn(ModifaceHelper, 'isEnableModiface').mockReturnValue(hasTryOn);
  const iconList = [{ title: 'Try on', landingTarget: 'tolvary://tvyhk/TINTLY' }, { title: 'No link' }];
  render(<ProductIconList iconList={iconList} isOverBanners={false} onClicklinkTopList={jest.fn()} />);
  expect(screen.queryByText('Try on') !== null).toBe(hasTryOn);
  expect(screen.getByText('No link')).toBeTruthy();
});
