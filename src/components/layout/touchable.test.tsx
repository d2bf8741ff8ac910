import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from './touchable';

test('a card stays as it is under the finger', () => {
  render(
    <Touchable testOnly_pressed onPress={() => {}}>
      <Text>航班动态</Text>
    </Touchable>,
  );
  expect(StyleSheet.flatten(screen.getByRole('button').props.style)).not.toHaveProperty('opacity');
});
