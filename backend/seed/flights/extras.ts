import type { AnclProduct } from '@/services/types/flight/ancillaries';

type Extra = AnclProduct & { english: Partial<AnclProduct> };

const baggage = (totalWeight: number, salePrice: number): Extra => ({
  productCode: `XL${totalWeight}`,
  productType: 'XL',
  productName: `${totalWeight}公斤行李额`,
  salePrice,
  saleUnit: '件',
  productImg: '/pictures/items/extra-baggage.svg',
  productDescH5Title: '行李托运说明',
  productDescH5Content:
    '<p>单件行李不超过32公斤，三边之和不超过158厘米。</p><p>起飞前两小时停止购买，未使用可全额退款。</p>',
  productSpecification: JSON.stringify({ bagUnit: 'PC', totalCount: 1, totalWeight }),
  english: {
    productName: `${totalWeight} kg of baggage`,
    saleUnit: 'piece',
    productDescH5Title: 'Checked baggage',
    productDescH5Content:
      '<p>A piece weighs up to 32 kg and measures up to 158 cm in all.</p><p>On sale until two hours before take-off. Unused baggage is refunded.</p>',
  },
});

const meal = (code: string, title: string, english: string, salePrice: number): Extra => ({
  productCode: `CS${code}`,
  productType: 'CS',
  productName: title,
  title,
  salePrice,
  saleQuantity: 2,
  productImg: '/pictures/items/meal-voucher.svg',
  english: { productName: english, title: english },
});

/** What can be bought for a ticket. */
export const BAGGAGE = [baggage(5, 50), baggage(10, 88), baggage(20, 160)];
export const MEALS = [
  meal('01', '菌菇鸡肉饭', 'Chicken with mushrooms and rice', 45),
  meal('02', '过桥米线', 'Yunnan rice noodles', 45),
  meal('03', '番茄牛腩饭', 'Beef with tomato and rice', 48),
  meal('04', '时蔬素食餐', 'Vegetables of the season', 38),
];
