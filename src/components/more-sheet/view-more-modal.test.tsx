import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { ViewMoreModal } from './view-more-modal';

test('offers the buttons by name, changed ones too', () => {
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const onClose = jest.fn();
  render(
    <ViewMoreModal
      visible
      onClose={onClose}
      btns={['cart', { type: 'home', text: { id: '', defaultMessage: '店铺首页' } }]}
    />,
  );
  fireEvent.press(screen.getByText('购物车'));
  fireEvent.press(screen.getByText('店铺首页'));
  expect(open.mock.calls).toEqual([['Cart'], ['Home']]);
  expect(screen.queryByText('消息')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  expect(onClose).toHaveBeenCalled();
});
