import { convertResponse } from './convert-response';

test('converts numbers, texts and booleans to their declared types', () => {
  const invoices = convertResponse('GET /api/basic/invoice/list', [
    { id: '7', isDefault: '1', title: 3060, taxpayerCode: '' },
    // Too large for a number.
    { id: '1234567890123456789', isDefault: 'false' },
    { id: '0071' },
  ]);
  expect(invoices).toEqual([
    { id: 7, isDefault: true, title: '3060', taxpayerCode: '' },
    { id: '1234567890123456789', isDefault: false },
    { id: '0071' },
  ]);

  const days = convertResponse('POST /api/tkt/xbe/search/calendar', [
    { depDate: '2026-12-24', minPrice: '680.5' },
    { depDate: '2026-12-25', minPrice: '' },
  ]);
  expect(days).toStrictEqual([{ depDate: '2026-12-24', minPrice: 680.5 }, { depDate: '2026-12-25' }]);

  const seats = { availableDates: [1798041600000, '2026-12-25'] };
  expect(convertResponse('POST /api/lucky-bag/query-available-date', seats)).toEqual({
    availableDates: ['2026-12-24', '2026-12-25'],
  });
});

test.each([
  ['2026-12-26T23:30:00.000+0000', '2026-12-27 07:30:00'],
  ['2026-12-27T07:30:00+08:00', '2026-12-27 07:30:00'],
  // The local time of an airport abroad.
  ['2026-12-27T00:50:00+09:00', '2026-12-27T00:50:00'],
  ['2026-12-26T16:00:00Z', '2026-12-27 00:00:00'],
])('reads the departure %s as %s', (departTime, read) => {
  const { goJourneys } = convertResponse('POST /api/tkt/xbe/order/detail', { goJourneys: [{ departTime }] });
  expect(goJourneys[0]).toMatchObject({ departTime: read });
});

test.each([undefined, '', {}, { success: true, message: '操作成功' }])('treats %j as empty', answer => {
  expect(convertResponse('GET /api/basic/invoice/list', answer)).toEqual([]);
  expect(convertResponse('POST /api/trade/cart/count', answer)).toBeUndefined();
});

test('an empty text instead of a record can be destructured', () => {
  const { data } = convertResponse('GET /api/basic/notice/station-letter/page', '' as { data?: unknown });
  expect(data).toBeUndefined();
});

test('adds missing records and lists, and removes empty texts from lists', () => {
  const flights = convertResponse('POST /api/tkt/xbe/search/list', {
    goJourney: ['', { dstAirport: { cityName: '上海' } }],
  });
  expect(flights).toEqual({
    goJourney: [{ orgAirport: {}, dstAirport: { cityName: '上海' } }],
    backJourney: [],
  });
});

test.each([
  [[{ id: '7', lowPrc: '12.5' }], [{ id: 7, lowPrc: 12.5 }]],
  [{ articleData: [{ id: '7' }] }, { articleData: [{ id: 7 }] }],
])('reads a field that can be a list or a record: %j', (_DATA_, read) => {
  const page = { serviceData: { block: { _DATA_ } } };
  expect(convertResponse('GET /api/design/page/design-data', page)).toEqual({
    serviceData: { block: { _DATA_: read } },
  });
});
