import { ItemLayout } from './item-layout';
import { itemParams } from './item-link';
import { ItemPage } from './item-page';
import { MallBlocks } from './mall-blocks';

export const params = itemParams;

export default function ItemDetail() {
  return (
    <ItemPage>
      <ItemLayout>
        <MallBlocks />
      </ItemLayout>
    </ItemPage>
  );
}
