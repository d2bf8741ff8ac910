import { press, pressTwice } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { ComponentProps } from 'react';
import { fullDateText } from '@/utils/date-texts';
import { PopupDate } from './popup-date';

// In the next month, so that no day is in the past.
const day = (date: number) => format(addDays(addMonths(startOfMonth(new Date()), 1), date - 1), 'yyyy-MM-dd');
const today = format(new Date(), 'yyyy-MM-dd');

const chosen = jest.fn();
const onClose = jest.fn();
beforeEach(() => jest.clearAllMocks());

const open = (props: ComponentProps<typeof PopupDate>) =>
  renderInShell(<PopupDate visible {...props} handleOnDayRange={chosen} onClose={onClose} />);
const tap = (date: number) => press(new RegExp(`^${fullDateText(day(date))}`));

test.each<[string, ComponentProps<typeof PopupDate>, number[], unknown]>([
  ['two taps in any order select a range', { value: day(20) }, [10, 5], { start: day(5), end: day(10) }],
  ['two taps on the same day select a range', {}, [7, 7], { start: day(7), end: day(7) }],
  [
    'confirming without a tap keeps the range',
    { value: { start: day(3), end: day(9) } },
    [],
    { start: day(3), end: day(9) },
  ],
  ['one tap selects a single day', { isMultiSelect: false, value: new Date() }, [12], day(12)],
  ['the default is today', { isMultiSelect: false }, [], today],
])('%s', async (_, props, taps, expected) => {
  await open(props);
  for (const date of taps) await tap(date);
  if (!taps.length) await press('确认');
  expect(chosen.mock.calls).toEqual([[expected]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a double tap selects only the departure', async () => {
  await open({});
  await pressTwice(new RegExp(`^${fullDateText(day(7))}`));
  expect(chosen).not.toHaveBeenCalled();
  await tap(9);
  expect(chosen.mock.calls).toEqual([[{ start: day(7), end: day(9) }]]);
});

test('an incomplete range and an unavailable day are rejected', async () => {
  await open({});
  await tap(10);
  await press('确认');
  expect(await screen.findAllByText('请选择去返日期')).toHaveLength(2);

  screen.unmount();
  await open({ isMultiSelect: false, value: day(4), allowDates: [day(5)] });
  expect(screen.queryByRole('button', { name: new RegExp(`^${fullDateText(day(6))}`) })).toBeNull();
  await tap(4);
  await press('确认');
  await screen.findByText('该日期不可选，请重新选择');
  expect(chosen).not.toHaveBeenCalled();
});
