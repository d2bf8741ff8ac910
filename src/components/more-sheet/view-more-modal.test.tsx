import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { ViewMoreModal } from './view-more-modal';

test('shows presets and modified presets', () => {
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const onClose = jest.fn();
  render(
    <ViewMoreModal
      visible
      onClose={onClose}
      btns={['cart', { type: 'home', text: { id: 'distribution.shop.title', defaultMessage: '店铺' } }]}
    />,
  );
  fireEvent.press(screen.getByText('购物车'));
  fireEvent.press(screen.getByText('店铺'));
  expect(open.mock.calls).toEqual([['Cart'], ['Home']]);
  expect(screen.queryByText('消息')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  expect(onClose).toHaveBeenCalled();
});
