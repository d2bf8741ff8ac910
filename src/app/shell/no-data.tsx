import type { StyleProp, ViewStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { Empty } from './empty';

const picture = { img: require('@/images/empty/content.png'), width: 160, height: 160 };

/** Stands in place of rows or a record where there are none. */
export const NoData = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Empty
    style={style}
    imgOpt={picture}
    emptyLabel={<FormattedMessage id="design.rankingList.temporarilyNoData" defaultMessage="暂无数据" />}
  />
);
