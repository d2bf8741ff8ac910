/*
 * Visits the refund, baggage and points tabs in two openings of the same sheet, then counts the
 * requests.
 */
import { NavigationContainer } from '@react-navigation/native';
import { press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { ServiceDesc } from './service-desc';

/**
 * Stays mounted between the visits, so `ServiceDesc` keeps its state while the sheet is closed.
 */
function Fare() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text role="button" onPress={() => setIsOpen(true)}>
        规则
      </Text>
      <ServiceDesc visible={isOpen} onClose={() => setIsOpen(false)} isDQ handBaggageDesc="1件5公斤" />
    </>
  );
}

test('the sheet always opens on the refund tab, and fetches the rules of points only once', async () => {
  await renderInShell(
    <NavigationContainer>
      <Fare />
    </NavigationContainer>,
  );
  const sent = watch('');
  for (const _visit of [1, 2]) {
    await press('规则');
    // This text belongs to the refund tab. On the second visit it proves the reset, as the sheet
    // was closed on the points tab.
    await screen.findByText('退改规则以产品须知为准');
    await press('行李');
    expect(screen.getByText('1件5公斤')).toBeTruthy();
    expect(screen.queryByText('托运行李')).toBeNull();
    await press('积分');
    // The rules are HTML inside a web view, where text queries don't find them.
    await waitFor(() =>
      expect(screen.UNSAFE_getByType('WebView' as never).props.source.html).toContain('3 个工作日'),
    );
    fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  }
  expect(sent).toHaveLength(1);
});
