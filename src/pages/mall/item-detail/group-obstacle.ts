import { translate } from '@/i18n/intl';
import { RequestError } from '@/services/request-error';
import {
  postApiTradeMarketGroupGroupDetailSearch,
  postApiTradeMarketGroupGroupIsSucceed,
} from '@/services/trade';
import { GROUP_PURCHASING_STATUS } from '@/utils/constants/promotions';

/** Why the user can't join the group, if so. A link may lead into one that is over, unknown or the user's own. */
export async function findGroupObstacle(id: number, userId?: number) {
  const closed = translate('item.actionBar.reOpenGroupClosed', '无法加入该团，是否需要新开团');
  try {
    const isFull = (await postApiTradeMarketGroupGroupIsSucceed({ id }))?.value;
    if (isFull) return translate('item.actionBar.reOpenGroupValid', '当前团已满，是否需要新开团');
    const group = await postApiTradeMarketGroupGroupDetailSearch({ id, includePerson: true });
    const { groupStatus = GROUP_PURCHASING_STATUS.ongoing, groupPersonList = [] } = group ?? {};
    const isOwn = groupPersonList.some(({ ownerId }) => ownerId === userId);
    return isOwn || groupStatus !== GROUP_PURCHASING_STATUS.ongoing ? closed : undefined;
  } catch (error) {
    if (error instanceof RequestError && error.refusal === 'final') return closed;
    throw error;
  }
}
