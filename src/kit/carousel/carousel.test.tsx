import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';
import { Provider } from '../provider/provider';
import { Carousel } from './carousel';

const slides = ['Shanghai', 'Beijing', 'Sanya'].map(name => <Text key={name}>{name}</Text>);
const draw = (props: ComponentProps<typeof Carousel>) => (
  <Carousel dots sliderWidth={300} style={{ height: 100 }} {...props}>
    {props.children ?? slides}
  </Carousel>
);
const show = (props: ComponentProps<typeof Carousel> = {}) => render(draw(props), { wrapper: Provider });
const shown = () => screen.getByTestId('carousel-dots').props['aria-label'];
/** Ends a swipe at this offset. */
const rest = (x: number) =>
  fireEvent(screen.getByText('Shanghai'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x, y: 0 } },
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('calls `afterChange` when scrolling ends on another slide', () => {
  const afterChange = jest.fn();
  show({ afterChange });
  rest(600);
  rest(600);
  expect(afterChange.mock.calls).toEqual([[2]]);
  expect(shown()).toBe('3 / 3');
});

test('follows `selectedIndex`, limited to the last slide', () => {
  show({ selectedIndex: 7 });
  expect(shown()).toBe('3 / 3');
  screen.rerender(draw({ selectedIndex: 1 }));
  expect(shown()).toBe('2 / 3');
});

test('stays on its slide when others are removed', () => {
  show({ selectedIndex: 2 });
  screen.rerender(draw({ selectedIndex: 2, children: slides.slice(0, 2) }));
  expect(shown()).toBe('2 / 2');
  screen.rerender(draw({ selectedIndex: 2, children: [] }));
  expect(screen.queryByTestId('carousel-wrapper')).toBeNull();
});

test('keeps its slide when the user unfolds the phone', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype as never, 'scrollTo' as never);
  show({ selectedIndex: 2 });
  screen.rerender(draw({ selectedIndex: 2, sliderWidth: 600 }));
  // Without the animation, Android would stop at the end of the smaller slides.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 1200, animated: true });
});

test('`infinite` puts the last slide before the first', () => {
  const afterChange = jest.fn();
  show({ infinite: true, afterChange });
  // The cloned slides are hidden from screen readers.
  expect(screen.getAllByText(/./)).toHaveLength(3);
  rest(300);
  expect(afterChange).toHaveBeenLastCalledWith(2);
  rest(1500);
  expect(afterChange).toHaveBeenLastCalledWith(0);
});

test('autoplay pauses during a touch', () => {
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  show({ autoplay: true, infinite: true });
  wait(3400);
  expect(shown()).toBe('1 / 3');
  wait(100);
  expect(shown()).toBe('2 / 3');
  fireEvent(screen.getByText('Shanghai'), 'touchStart');
  wait(9000);
  expect(shown()).toBe('2 / 3');
  fireEvent(screen.getByText('Shanghai'), 'touchEnd');
  wait(3500);
  wait(3000);
  expect(shown()).toBe('1 / 3');
});

test('arrows are only shown towards existing slides', () => {
  show({ arrows: true });
  const previous = () => screen.queryByRole('button', { name: '上一张' });
  const next = () => screen.queryByRole('button', { name: '下一张' });
  expect(previous()).toBeNull();
  fireEvent.press(next() as never);
  fireEvent.press(next() as never);
  expect(shown()).toBe('3 / 3');
  expect(next()).toBeNull();
  fireEvent.press(previous() as never);
  expect(shown()).toBe('2 / 3');
});

test.each<[string, ComponentProps<typeof Carousel>, object]>([
  ['a share of the slider', { style: { width: '50%', height: 100 }, sliderWidth: 400 }, { width: 200 }],
  ['narrowed', { cellSpacing: 10, itemWidth: 77 }, { width: 260 }],
  ['of its own', { itemWidth: 77 }, { width: 77 }],
  ['vertical', { vertical: true, cellSpacing: 10, style: { height: 300 } }, { height: 280 }],
])('size of a slide: %s', (_, props, size) => {
  show(props);
  expect(screen.getByText('Shanghai').parent?.parent?.parent?.parent).toHaveStyle(size);
});
