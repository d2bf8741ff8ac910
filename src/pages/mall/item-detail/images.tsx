import { ProductImage } from '@/components/image/product-image';
import { deviceWidth } from '@/utils/constants/screen';
import { useItemDetail } from './item-context';

export function Images() {
  const { itemInfo } = useItemDetail().staticData;
  return <ProductImage src={itemInfo.mainImage} size={deviceWidth} />;
}
