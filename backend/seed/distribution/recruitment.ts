/*
 * Builds the recruitment data for new distributors, with each text in both languages. The caller
 * supplies the items, so the name and shop of the qualifying item come from the mall's data and
 * aren't repeated here.
 */
import type { DistributionRecruitment } from '@/services/types/distribution';
import { bilingual } from '../../bilingual';
import type { MallItem } from '../mall/items';
import { SHOPS } from '../mall/shops';

/** Designed pages of the programme: introduction and home page. */
export const RECRUIT_PAGE = '/distribution/recruit';
export const INDEX_PAGE = '/distribution/home';

/**
 * Id of the item whose purchase counts as a requirement. If the given items don't contain it,
 * `shopItemsThreshold` is simply an empty list.
 */
const COFFEE = 30001;

/** Requirements, fields and agreements for new distributors. */
export const recruitment = (items: MallItem[]): DistributionRecruitment =>
  bilingual(
    {
      recruitStatus: 'ENABLED',
      hasRecruitThreshold: true,
      recruitUrl: RECRUIT_PAGE,
      distributeIndexUrl: INDEX_PAGE,
      recruitTitle: '满足任一条件，优先审核',
      orderAmtThreshold: 99,
      orderQtyThreshold: 2,
      shopItemsThreshold: items
        .filter(({ id }) => id === COFFEE)
        .map(({ id, itemName, english, shop }) =>
          bilingual(
            { itemId: id, itemName, shopId: SHOPS[shop].id, shopSkus: [{ shopItemId: id }] },
            { itemName: english.itemName },
          ),
        ),
      agreementsThreshold: [
        bilingual({ id: 6030, title: '分销员服务协议' }, { title: 'Affiliate agreement' }),
      ],
      userInfoTypeThreshold: ['REAL_NAME', 'GENDER', 'ID_NUMBER'],
    },
    { recruitTitle: 'Any of these speeds up your review' },
  );
