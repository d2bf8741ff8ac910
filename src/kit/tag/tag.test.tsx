import { render, screen } from '@testing-library/react-native';
import { Provider } from '../provider/provider';
import { Tag } from './tag';

test('grows with its text, unless the caller sets a height', () => {
  render(<Tag>直飞</Tag>, { wrapper: Provider });
  const box = () => screen.getByText('直飞').parent?.parent;
  expect(box()).toHaveStyle({ minHeight: 16 });
  screen.rerender(<Tag viewStyle={{ height: 14 }}>直飞</Tag>);
  expect(box()).toHaveStyle({ height: 14, minHeight: 0 });
});
