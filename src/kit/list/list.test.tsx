import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ItemProps } from './item';
import { List } from './list';

test('a row with `disabled` still handles presses, and `onClick` replaces `onPress`', async () => {
  const [onPress, onClick] = [jest.fn(), jest.fn()];
  render(
    <List renderHeader={() => '出行服务'}>
      <List.Item disabled onPress={onPress}>
        值机选座
      </List.Item>
      <List.Item onPress={onPress} onClick={onClick}>
        航班动态
      </List.Item>
      <List.Item>退改规则</List.Item>
    </List>,
  );
  screen.getByText('出行服务');
  await userEvent.press(screen.getByRole('button', { name: '值机选座' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('button', { name: '航班动态' }));
  expect([onPress, onClick].map(press => press.mock.calls.length)).toEqual([1, 1]);
  expect(screen.queryByRole('button', { name: '退改规则' })).toBeNull();
});

test.each<[string, Partial<ItemProps>, (number | undefined)[]]>([
  ['one text', { children: '行李' }, [1]],
  ['one text of several lines', { children: '行李', multipleLine: true }, [undefined]],
  ['two texts', { children: ['行李', '二十公斤'], multipleLine: true }, [1, 1]],
  ['a text and nothing', { children: ['行李', null] }, [1]],
  ['two texts that wrap', { children: ['行李', '二十公斤'], wrap: true }, [undefined, undefined]],
  ['an element of its own', { children: <Text>行李</Text> }, []],
])('%s: number of lines', (_, props, lines) => {
  render(<List.Item {...props} />);
  expect(screen.queryAllByTestId('item-wrap-default').map(text => text.props.numberOfLines)).toEqual(lines);
});
