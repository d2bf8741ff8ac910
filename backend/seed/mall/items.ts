import type { ItemVisit } from '@/services/types/item-visit';

export type MallItem = Omit<ItemVisit, 'shopItemId' | 'updatedAt'>;

const SHOP = 5001;

const item = (id: number, picture: string, itemName: string, salePrc: number, more?: Partial<MallItem>) => ({
  id,
  itemName,
  mainImage: `/pictures/items/${picture}.svg`,
  salePrc,
  lowPrc: salePrc,
  shopId: SHOP,
  inStock: 200,
  businessTypeDict: 'NORMAL',
  ...more,
});

/** The mall's goods. */
export const createItems = (): MallItem[] => [
  item(30001, 'coffee', '云岭小粒咖啡 挂耳礼盒 10g×10包', 59, {
    originalPrc: 79,
    advertise: '海拔 1500 米庄园直采',
  }),
  item(30002, 'tea', '古树普洱熟茶饼 357g', 168, { advertise: '客舱同款茶礼' }),
  item(30003, 'flower-cake', '现烤玫瑰鲜花饼 12枚礼盒装', 49.9, { originalPrc: 65 }),
  item(30004, 'plane', 'Korvana A320neo 合金飞机模型 1:200', 199, { advertise: '机长签名版限量发售' }),
  item(30005, 'suitcase', '20英寸前开盖登机箱 静音万向轮', 399, { originalPrc: 599 }),
  item(30006, 'pillow', '慢回弹记忆棉U型颈枕 可收纳', 79),
  item(30007, 'eye-mask', '真丝眼罩耳塞旅行套装', 69, { originalPrc: 89 }),
  item(30008, 'bottle', '轻量钛合金保温杯 350ml', 129),
  item(30009, 'power-bank', '10000mAh 自带线充电宝 3C认证可登机', 119, { originalPrc: 149 }),
  item(30010, 'umbrella', '晴雨两用折叠伞 仅重190g', 75, { inStock: 0 }),
  item(30011, 'bear', '小小飞行员 毛绒公仔', 59, { advertise: '每售出一只捐赠一本童书' }),
  item(30012, 'scarf', '手工扎染真丝方巾', 139, { isItemDelete: true }),
];
