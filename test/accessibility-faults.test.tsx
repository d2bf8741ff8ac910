import { render, screen } from '@testing-library/react-native';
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
