/*
 * Shows how many friends were invited and a table of the invitations, and lets the user decide on
 * those that are waiting. Pressing a row stores its id, which gives the sheet that record to show;
 * the sheet gets its two buttons only for the status `WAIT_AUDIT`. Both buttons go through one
 * submit handler, which sends the decision, closes the sheet and renews the list. The count has a
 * request of its own, apart from the list.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { Icon } from '@/components/icon/icon';
import { PagedList } from '@/components/list/paged-list';
import { StateText } from '@/components/page/state';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { fetchInviteCount, fetchInviteList, verifyPass, verifyReject } from '@/services/sign-up';
import type { SignUpRecord } from '@/services/types/sign-up';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';
import { recruitParams } from '../recruit/campaign';
import { RecordSheet } from '../recruit/record-sheet';
import { SkyPage } from '../recruit/sky-page';
import { stateOf } from '../recruit/states';

export const params = recruitParams;

/** Lists the friends who signed up with the user's invitation. The user accepts or rejects them. */
export default function SignUpRecruitInviteList() {
  const { formatMessage } = useIntl();
  const { playInstanceId = '' } = useRouteParams(params);
  const records = usePagination({ getData: fetchInviteList, initArgs: { playInstanceId } });
  const count = useRecord(fetchInviteCount, { playInstanceId });
  // Holds the id rather than the record, so an open sheet shows the row as it is in the list after
  // a renewal, not an old copy.
  const [shownId, setShownId] = useState<number>();
  // Undefined as long as no row is chosen, or when the chosen one is no longer among the loaded
  // rows; the sheet then gets no record.
  const shown = records.rows.find(({ id }) => id === shownId);
  const close = () => setShownId(undefined);

  // Takes the request as an argument, so accepting and rejecting share one pending state and the
  // same steps afterwards.
  const [review, isSending] = useSubmit(
    async (send: (record: { value: number }) => Promise<unknown>, value: number) => {
      // The request carries the record's id as `value`. If it fails, the lines below don't run:
      // the sheet keeps its record and the user can choose again.
      await send({ value });
      close();
      records.refresh();
    },
  );

  return (
    <SkyPage title={formatMessage({ id: 'coupons.recruit.invitations', defaultMessage: '邀请记录' })}>
      <View style={styles.count}>
        <View style={styles.brought}>
          <Icon type="finish" size={20} color={themes.$done} />
          <FormattedMessage
            id="coupons.recruit.invited"
            defaultMessage="已成功邀请好友"
            style={styles.countLabel}
          />
        </View>
        <RecordView record={count} inline>
          {({ value = 0 }) => (
            <FormattedMessage
              id="coupons.recruit.people"
              defaultMessage="{count} 人"
              values={{ count: value }}
              style={styles.figure}
            />
          )}
        </RecordView>
      </View>
      <PagedList
        pages={records}
        ending="records"
        empty={null}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={<TableHeader />}
        renderItem={({ item, index }) => (
          <Invitation record={item} position={index + 1} onPress={() => setShownId(item.id)} />
        )}
        contentContainerStyle={styles.list}
      />
      <RecordSheet
        record={shown}
        onClose={close}
        footerProps={
          shown?.status === 'WAIT_AUDIT'
            ? {
                // The check for `WAIT_AUDIT` also tells TypeScript that `shown` is defined. That
                // holds inside the handlers because `shown` is a constant.
                renderFooter: () => (
                  <View style={styles.buttons}>
                    <Button
                      size="large"
                      capsule
                      onPress={() => review(verifyReject, shown.id)}
                      style={styles.button}
                    >
                      {formatMessage({ id: 'coupons.recruit.reject', defaultMessage: '拒绝' })}
                    </Button>
                    <Button
                      type="primary"
                      size="large"
                      capsule
                      onPress={() => review(verifyPass, shown.id)}
                      style={styles.button}
                    >
                      {formatMessage({ id: 'coupons.recruit.pass', defaultMessage: '通过' })}
                    </Button>
                  </View>
                ),
              }
            : undefined
        }
      />
      <Loading toast visible={isSending} />
    </SkyPage>
  );
}

/**
 * Uses the same width styles as the rows, so the headings stand above their columns. The empty
 * view keeps the place of the position numbers.
 */
const TableHeader = () => (
  <View style={styles.heads}>
    <View style={styles.place} />
    <FormattedMessage
      id="coupons.recruit.friend"
      defaultMessage="受邀人"
      style={[styles.head, styles.name]}
    />
    <FormattedMessage id="coupons.recruit.day" defaultMessage="邀请日期" style={[styles.head, styles.day]} />
    <FormattedMessage id="coupons.recruit.state" defaultMessage="状态" style={[styles.head, styles.state]} />
  </View>
);

interface InvitationProps {
  record: SignUpRecord;
  /** Position in the list, from 1. */
  position: number;
  onPress: () => void;
}

const Invitation = ({ record: { memberName, createdAt, status }, position, onPress }: InvitationProps) => {
  // The chip allows for an undefined state: it then keeps its shape but gets no colors from here.
  const state = stateOf(status);
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Text style={[styles.head, styles.place]}>{position}</Text>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {memberName}
      </Text>
      <Text style={[styles.head, styles.day]}>{formatDate(createdAt, 'day')}</Text>
      <View style={styles.state}>
        <StateText state={state} isSmall style={[styles.chip, state && styles[state.tone]]} />
      </View>
    </PressArea>
  );
};

/**
 * `waiting`, `undone`, `done` and `over` are looked up by `state.tone`, so their names must stay
 * equal to the tones. The columns share what the paddings leave: on a screen 360 wide, list and
 * row padding leave 312, the three gaps 288, and the columns of 20, 84 and 72 leave 112 for the
 * name. A date or state wider than its minimum takes the extra width from the name, which is cut
 * to one line.
 */
const styles = createStyle({
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 100,
    margin: 12,
    paddingHorizontal: 16,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  brought: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  countLabel: { text: 'body' },
  figure: { text: 'figure', color: '$primaryColorRed' },
  list: { paddingHorizontal: 12 },
  heads: {
    flexDirection: 'row',
    gap: 8,
    marginBottom: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  head: { text: 'note' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  place: { width: 20 },
  text: { text: 'body' },
  name: { flex: 1 },
  day: { minWidth: 84 },
  state: { minWidth: 72, alignItems: 'flex-end', textAlign: 'right' },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: '$radius_sm', overflow: 'hidden' },
  waiting: { color: '$noticeText', backgroundColor: '$noticeBackground' },
  undone: { color: '$undone', backgroundColor: '#FBEAE6' },
  done: { color: '$statusFinish', backgroundColor: '#EAF7F2' },
  over: { color: '$colorBtnText', backgroundColor: 'rgba(34, 34, 34, 0.1)' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
