import type { ReactNode } from 'react';
import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../../layout/scroll-view';

/** Empty state of the flight list. Children replace its text. */
export const NoFlights = ({ children }: { children?: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.none}>
    <Empty
      imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
      emptyLabel={
        children ?? (
          <FormattedMessage
            id="flights.list.none"
            defaultMessage="暂未搜索到您所查询的航班信息，请更换改日期后重新查询"
          />
        )
      }
      textStyle={styles.noneText}
    />
  </ScrollView>
);

const styles = createStyle({
  none: { flexGrow: 1, paddingTop: 20, paddingBottom: 120 },
  noneText: { paddingHorizontal: 45, color: '$colorTextAssist' },
});
