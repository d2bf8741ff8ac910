import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Flex } from './flex';

test.each<[ComponentProps<typeof Flex>, object]>([
  [{}, { flexDirection: 'row', flexWrap: 'nowrap', justifyContent: 'flex-start', alignItems: 'center' }],
  [
    { justify: 'between', align: 'start' },
    { justifyContent: 'space-between', alignItems: 'flex-start' },
  ],
  [
    { justify: 'around', align: 'end' },
    { justifyContent: 'space-around', alignItems: 'flex-end' },
  ],
  [
    { justify: 'space-evenly', align: 'stretch' },
    { justifyContent: 'space-evenly', alignItems: 'stretch' },
  ],
  [
    { direction: 'column', wrap: 'wrap' },
    { flexDirection: 'column', flexWrap: 'wrap' },
  ],
  [{ justify: 'end', style: { justifyContent: 'center' } }, { justifyContent: 'center' }],
])('%j lays out as %j', (props, layout) => {
  render(<Flex testID="box" {...props} />);
  expect(screen.getByTestId('box')).toHaveStyle(layout);
});

test.each([
  [undefined, 1],
  [0, 1],
  [2, 2],
])('an item with flex %s takes %i shares', (flex, share) => {
  render(<Flex.Item testID="item" flex={flex} />);
  expect(screen.getByTestId('item')).toHaveStyle({ flex: share });
});

test.each([Flex, Flex.Item])('is a button only with a press handler', async Box => {
  const onPress = jest.fn();
  render(
    <Box>
      <Text>航班</Text>
    </Box>,
  );
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(
    <Box onPress={onPress}>
      <Text>航班</Text>
    </Box>,
  );
  await userEvent.press(screen.getByRole('button', { name: '航班' }));
  expect(onPress).toHaveBeenCalled();
});
