import { render, screen } from '@testing-library/react-native';
import { RefundTable, toFeeRows } from './refund-table';

test('fees of the same period share a row, each in its column', () => {
  const entries = [
    { timeType: 'W1', description: '起飞前-7天-48小时', type: 0, cashFee: 120 },
    { timeType: 'W1', description: '', type: 1, cashFee: 0, feeDesc: '免费' },
    { timeType: 'W1', type: 2, cashFee: 50, feeDesc: '不得签转' },
    { timeType: 'W2', description: '48小时-4小时', type: 1, feeDesc: '不得变更' },
    { timeType: 'W1', description: '1-2-3-4', type: 7, feeDesc: '?' },
  ];
  render(<RefundTable data={toFeeRows(entries)} />);
  const cells = screen.getAllByText(/.+/).map(cell => cell.props.children);
  expect(cells.slice(4)).toEqual([
    ...['7天-48小时', '¥120', '免费', '不得签转'],
    ...['48小时-4小时', '--', '不得变更', '--'],
    ...['1-2-3-4', '--', '--', '--'],
  ]);
});
