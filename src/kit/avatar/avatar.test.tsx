import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from '../provider/provider';
import { Avatar } from './avatar';

const show = (props: ComponentProps<typeof Avatar>) => render(<Avatar {...props} />, { wrapper: Provider });
const picture = 'https://app.korvana.test/1.png';

test.each<[string, ComponentProps<typeof Avatar>, number]>([
  ['one Chinese character', { size: 'md', text: '李' }, 32],
  ['two letters', { size: 'md', text: 'HM' }, 19],
  ['a letter and a character', { size: 'md', text: 'A李' }, 19],
  ['a size of its own', { size: 50, text: '李', fontSize: 20 }, 20],
])('%s', (_, props, fontSize) => {
  show(props);
  expect(screen.getByText(String(props.text))).toHaveStyle({ fontSize, color: '#ffffff' });
});

test('an icon replaces a picture, and a picture replaces a text', () => {
  show({ icon: 'store', src: picture, text: '李' });
  expect(screen.queryByTestId('avatar-image')).toBeNull();
  expect(screen.queryByText('李')).toBeNull();
  screen.rerender(<Avatar src={picture} text="李" />);
  screen.getByTestId('avatar-image');
  expect(screen.queryByText('李')).toBeNull();
});

test('`styles` can change its size and corners, `style` can’t', () => {
  const box = () => screen.getByTestId('avatar-wrapper');
  show({ style: { width: 100, borderRadius: 1 } });
  expect(box()).toHaveStyle({ width: 60, borderRadius: 36 });
  screen.rerender(<Avatar shape="square" styles={{ avatarSquareWrap: { width: 40, height: 40 } }} />);
  expect(box()).toHaveStyle({ width: 40, height: 40, borderRadius: 5 });
});
