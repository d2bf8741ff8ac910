/*
 * Tests `Tabs` as a user meets it: tabs are found by role and name, and pages by their text. Most
 * tests press or swipe and then check both the callback and what is shown. Pages that aren't
 * current count as hidden, so the plain text queries don't find them although they stay mounted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { Portal } from '../portal/portal';
import { Provider } from '../provider/provider';
import { Tabs } from './tabs';

const titles = (count: number) => Array.from({ length: count }, (_, index) => ({ title: `tab ${index}` }));
const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * Throws unless exactly one tab is selected, so each use also checks that there aren't two.
 */
const selected = () => screen.getByRole('tab', { selected: true });
/**
 * `rerender` keeps this wrapper, so tests can pass a bare `Tabs` to it.
 */
const wrapper = ({ children }: { children: React.ReactNode }) => (
  <Provider>
    <Portal.Host>{children}</Portal.Host>
  </Provider>
);
const show = (props: ComponentProps<typeof Tabs>) => render(<Tabs {...props} />, { wrapper });
const pages = ['flights', 'hotels', 'shop'].map(name => <Text key={name}>{name}</Text>);

test('a press shows another tab with its page and calls `onChange` once', () => {
  const onChange = jest.fn();
  const tabs = titles(3);
  show({ tabs, onChange, children: pages });
  expect(screen.queryByText('shop')).toBeNull();
  fireEvent.press(tab('tab 2'));
  // The second press hits the current tab and must not call `onChange` again.
  fireEvent.press(tab('tab 2'));
  expect(onChange.mock.calls).toEqual([[2, tabs[2]]]);
  expect(selected()).toBe(tab('tab 2'));
  screen.getByText('shop');
  expect(screen.queryByText('flights')).toBeNull();
});

test('with `page` the parent controls the tab', () => {
  const onChange = jest.fn();
  show({ tabs: titles(3), page: 1, onChange });
  fireEvent.press(tab('tab 2'));
  expect(onChange).toHaveBeenCalledWith(2, { title: 'tab 2' });
  // The press was reported, but `page` is still 1 and wins over the user's choice.
  expect(selected()).toBe(tab('tab 1'));
  // There is no tab 7 among three, so this `page` is ignored and tab 1 stays selected.
  screen.rerender(<Tabs tabs={titles(3)} page={7} />);
  expect(selected()).toBe(tab('tab 1'));
});

test.each([
  ['known before', { tabs: [], initialPage: 2 }],
  ['that comes with the tabs', { tabs: null }],
])('starts on an `initialPage` %s', (_, before) => {
  // In the first case the choice of 2 has to survive while there are no tabs. In the second,
  // `initialPage` goes from its default 0 to 2 together with the tabs.
  show(before);
  expect(screen.queryByRole('tab')).toBeNull();
  screen.rerender(<Tabs tabs={titles(3)} initialPage={2} />);
  expect(selected()).toBe(tab('tab 2'));
  fireEvent.press(tab('tab 1'));
  // An unchanged `initialPage` must not undo the press.
  screen.rerender(<Tabs tabs={titles(3)} initialPage={2} />);
  expect(selected()).toBe(tab('tab 1'));
});

test('a swipe selects the page on which it ends', () => {
  const onChange = jest.fn();
  // Ends a swipe at the offset `x`. After the first swipe 'flights' is a hidden page, so the query
  // has to include hidden elements.
  const rest = (x: number) =>
    fireEvent(screen.getByText('flights', { includeHiddenElements: true }), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
  show({ tabs: titles(3), swipeable: true, onChange, children: pages });
  // Makes a page 300 wide, so that the offset 300 is page 1.
  fireEvent(screen.getByText('flights'), 'layout', { nativeEvent: { layout: { width: 300, height: 500 } } });
  rest(300);
  expect(onChange.mock.calls).toEqual([[1, { title: 'tab 1' }]]);
  screen.getByText('hotels');
  // Coming to rest on the current page again isn't a new selection.
  rest(300);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a segmented control shows five tabs and doesn’t change the array', () => {
  const tabs = titles(7);
  show({ tabs, type: 'segmentation' });
  expect(screen.getAllByRole('tab')).toHaveLength(5);
  expect(tabs).toHaveLength(7);
});

test('more than ten tabs are also listed in a panel', () => {
  // Ten is the limit without a panel; the eleventh tab below brings the button.
  show({ tabs: titles(10) });
  expect(screen.queryByRole('button', { name: '展开' })).toBeNull();
  screen.rerender(<Tabs tabs={titles(11)} />);
  fireEvent.press(screen.getByRole('button', { name: '展开' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'tab 9' }));
  expect(selected()).toBe(tab('tab 9'));
  // The button has its first name again, which shows that the choice closed the panel.
  screen.getByRole('button', { name: '展开' });
});

test('custom tabs can be selected', () => {
  // Holds the page as a parent would: the press must pass through `onChange` and come back as
  // `page` before the brackets move.
  function Owner() {
    const [page, setPage] = useState(0);
    return (
      <Tabs
        tabs={titles(3)}
        page={page}
        onChange={setPage}
        renderTab={({ tab: { title }, page: index, current, onPress }) => (
          <Text onPress={onPress}>{index === current ? `[${title}]` : title}</Text>
        )}
      />
    );
  }
  render(<Owner />, { wrapper });
  fireEvent.press(screen.getByText('tab 1'));
  screen.getByText('[tab 1]');
});
