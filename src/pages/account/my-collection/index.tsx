/*
 * Sets up ItemVisits as the list of favourites: it says what identifies an entry, which request
 * removes it, and what to show when the list is empty. It holds no state, so loading and updating
 * the list are left to ItemVisits.
 */
import { ItemVisits } from '@/components/item-visits/item-visits';
import { useIntl } from '@/i18n/intl';
import { postApiItemContentUpBatchCancel } from '@/services/item';
import { PERSONAL_OP_TYPE_MAP } from '@/utils/constants/content';

/**
 * Used for both the list and the removal. If they differed, deleting would cancel another kind of
 * entry than the one shown.
 */
const opType = PERSONAL_OP_TYPE_MAP.FAVORITE;

/** Lists the user's favourite items. */
export default function MyCollection() {
  const { formatMessage } = useIntl();
  return (
    <ItemVisits
      title={formatMessage({ id: 'member.myCollection.myCollection', defaultMessage: '我的收藏' })}
      opType={opType}
      keyOf={({ shopItemId }) => shopItemId}
      onDelete={targetId => postApiItemContentUpBatchCancel({ targetId, targetType: 'ITEM', opType })}
      deletedText={formatMessage({ id: 'member.myCollection.deleteOk', defaultMessage: '取消收藏成功' })}
      openItemBy="push"
      empty={{
        picture: require('@/images/empty/collection.png'),
        text: formatMessage({ id: 'member.myCollection.noCollection', defaultMessage: '收藏为空' }),
      }}
    />
  );
}
