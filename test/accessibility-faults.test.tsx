import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Icon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import { findAccessibilityFaults } from './accessibility-faults';

test('reports a button with an icon but without a label', () => {
  render(
    <PressArea onPress={() => {}}>
      <Icon name="close" />
    </PressArea>,
  );
  expect(findAccessibilityFaults()).toEqual(['no name: button']);
  screen.unmount();
});

test('reports a text that Android wouldn’t announce', () => {
  render(<Text aria-live="polite">32A</Text>);
  expect(findAccessibilityFaults()).toEqual(['silent, as Android’s texts ignore aria-live: 32A']);
  screen.unmount();
});
