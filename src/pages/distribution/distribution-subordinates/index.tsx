/*
 * Shows the user's recruits as cards in a paged list. Each card has the recruit's picture and
 * name, and below them two figures: the day of the invitation and the number of orders that earned
 * a commission. The screen keeps no state of its own; usePagination holds the rows, and PagedList
 * draws them or the empty text.
 */
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Avatar } from '@/components/image/avatar';
import { PagedList } from '@/components/list/paged-list';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getApiDistributeDistributorSubordinates } from '@/services/distribution';
import type { Recruit } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { Figure, Figures } from '../figures';

/** Lists the distributors that the user has recruited. */
export default function MySubordinate() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  // No paths are given here, so this request relies on the hook's defaults to find the rows and
  // the total in the answer.
  const recruits = usePagination({ getData: getApiDistributeDistributorSubordinates });
  return (
    <PageContainer
      title={formatMessage({ id: 'distribution.mySubordinate.mySubordinate', defaultMessage: '我的下级' })}
    >
      <PagedList
        pages={recruits}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Subordinate recruit={item} />}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
            emptyLabel={
              <FormattedMessage
                id="distribution.mySubordinate.noSubordinate"
                defaultMessage="我的下级列表为空"
              />
            }
            style={styles.empty}
          />
        }
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

/**
 * A recruit without a name, or with an empty one, is shown by mobile number. A missing number of
 * orders counts as 0, because undefined would leave the figure blank.
 */
const Subordinate = ({ recruit }: { recruit: Recruit }) => (
  <Section style={styles.card}>
    <View style={styles.head}>
      <Avatar src={recruit.avatar} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {recruit.name || recruit.mobile}
      </Text>
    </View>
    <Figures>
      <Figure label={<FormattedMessage id="distribution.mySubordinate.inviteAt" defaultMessage="邀请时间" />}>
        {formatDate(recruit.createdAt, 'day')}
      </Figure>
      <Figure
        label={
          <FormattedMessage
            id="distribution.mySubordinate.profitOrderQuantity"
            defaultMessage="赚取佣金笔数"
          />
        }
        isHighlighted
      >
        {recruit.profitOrderQuantity ?? 0}
      </Figure>
    </Figures>
  </Section>
);

/**
 * The cards bring their own gap of 12 below, so the list needs padding only at the sides and the
 * top. The empty picture starts 70 below the top instead of being centred. A head is at least 52
 * high, which leaves 6 above and below an avatar of 40.
 */
const styles = createStyle({
  list: { paddingHorizontal: 12, paddingTop: 12 },
  empty: { justifyContent: 'flex-start', paddingTop: 70 },
  card: { marginBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  name: { text: 'title', flex: 1 },
});
