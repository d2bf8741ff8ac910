/*
 * Lists the carriers for parcels that members send back, with names in Chinese and English.
 */
import type { LogisticsCarrier } from '@/services/types/trade/after-sales';
import { bilingual } from '../../bilingual';

/**
 * The id and code are the same in both languages; only the name is translated.
 */
const carrier = (id: number, code: string, name: string, english: string): LogisticsCarrier =>
  bilingual({ id, code, name }, { name: english });

/** Courier who picks up returns. */
export const COURIER = carrier(1, 'SF', '顺丰速运', 'SF Express');

/**
 * The courier for pick-ups is the first entry and can also be chosen like the others.
 */
export const CARRIERS = [
  COURIER,
  carrier(2, 'JD', '京东快递', 'JD Express'),
  carrier(3, 'EMS', '邮政 EMS', 'China Post EMS'),
  carrier(4, 'ZTO', '中通快递', 'ZTO Express'),
  carrier(5, 'YTO', '圆通速递', 'YTO Express'),
  carrier(6, 'STO', '申通快递', 'STO Express'),
  carrier(7, 'YD', '韵达快递', 'Yunda Express'),
  carrier(8, 'JT', '极兔速递', 'J&T Express'),
  carrier(9, 'DBL', '德邦快递', 'Deppon Express'),
];
