import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { CommonFlatList, type CommonFlatListProps } from '../list/common-flat-list';

/** List of gift cards with an empty state. */
export const CardList = <Card,>(props: CommonFlatListProps<Card>) =>
  props.data?.length ? (
    <CommonFlatList {...props} />
  ) : (
    <Empty
      imgOpt={{ img: require('@/images/card/shopping-card-empty.png'), width: 148, height: 148 }}
      emptyLabel={<FormattedMessage id="common.cardList.noCard" defaultMessage="您暂无可用礼品卡~" />}
    />
  );
