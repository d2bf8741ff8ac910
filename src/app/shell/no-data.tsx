/*
 * Shows a picture with a translated text through `Empty` where there is nothing to list.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { Empty } from './empty';

/**
 * Created once, so each render passes the same object.
 */
const picture = { img: require('@/images/empty/content.png'), width: 160, height: 160 };

/** The empty state of a list or record. */
export const NoData = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Empty
    style={style}
    imgOpt={picture}
    emptyLabel={<FormattedMessage id="design.rankingList.temporarilyNoData" defaultMessage="暂无数据" />}
  />
);
