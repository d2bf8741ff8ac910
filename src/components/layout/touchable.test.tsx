import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from './touchable';

test('a pressed card keeps its opacity', () => {
  render(
    <Touchable testOnly_pressed onPress={() => {}}>
      <Text>航班动态</Text>
    </Touchable>,
  );
  expect(StyleSheet.flatten(screen.getByRole('button').props.style)).not.toHaveProperty('opacity');
});
