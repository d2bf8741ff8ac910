import { formatPrice } from '@/i18n/price';

/** "¥1,315", "¥9.5". */
export const yuan = (price: number) => `¥${formatPrice({ price, isSimple: true })}`;
