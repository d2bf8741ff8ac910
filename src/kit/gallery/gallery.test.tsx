import { readdirSync } from 'node:fs';
import { findAccessibilityFaults } from '@test/accessibility-faults';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { defaultThemeVariables } from '../theme/default-variables';
import { Gallery } from './index';

const NO_STORIES = ['index.tsx', 'parts.tsx', 'gallery.test.tsx'];
const files = readdirSync(__dirname).filter(file => file.endsWith('.tsx') && !NO_STORIES.includes(file));

test('every component shows in both languages', async () => {
  render(<Gallery theme={defaultThemeVariables} />);
  const texts = () => screen.getAllByText(/./);
  const entries = screen
    .getAllByRole('button')
    .flatMap(button => within(button).queryAllByText(/^[A-Z]\w+$/));
  const names = entries.map(entry => entry.props.children);
  expect(names).toHaveLength(files.length);
  for (const name of names) {
    fireEvent.press(screen.getByText(name));
    await waitFor(() => expect(texts().length).toBeGreaterThan(3));
    expect(findAccessibilityFaults()).toEqual([]);
    fireEvent.press(screen.getByText('中文'));
    fireEvent.press(screen.getByText('English'));
    fireEvent.press(screen.getByRole('button', { name: 'All components' }));
  }
});
