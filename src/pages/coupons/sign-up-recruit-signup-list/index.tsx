/*
 * Shows the user's sign-ups for one campaign instance as a paged list, with a sheet for the record
 * that was pressed. One pagination state feeds both: the list draws its rows, and the sheet looks
 * its record up among the same rows. A press only stores an id, and closing the sheet clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useRouteParams } from '@/app/shell/route-params';
import { Icon } from '@/components/icon/icon';
import { PagedList } from '@/components/list/paged-list';
import { StateText, type Tone } from '@/components/page/state';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { fetchSignupList } from '@/services/sign-up';
import type { SignUpRecord } from '@/services/types/sign-up';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle, themes } from '@/utils/theme';
import { recruitParams } from '../recruit/campaign';
import { RecordSheet } from '../recruit/record-sheet';
import { SkyPage } from '../recruit/sky-page';
import { stateOf } from '../recruit/states';

export const params = recruitParams;

/** Lists the user's sign-ups with their status. */
export default function SignUpRecruitSignupList() {
  const { formatMessage } = useIntl();
  const { playInstanceId = '' } = useRouteParams(params);
  // The friend who has invited the user may review the form meanwhile.
  const records = usePagination({
    getData: fetchSignupList,
    initArgs: { playInstanceId },
    isOnShow: true,
  });
  // Keeps the id rather than the record, so that a reload which changes a status also updates the
  // open sheet. While it is undefined, or if the row has disappeared after a reload, `find` yields
  // undefined and the sheet has no record to show.
  const [shownId, setShownId] = useState<number>();
  return (
    <SkyPage title={formatMessage({ id: 'coupons.recruit.signUps', defaultMessage: '报名记录' })}>
      <PagedList
        pages={records}
        ending="records"
        empty={null}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Entry record={item} onPress={() => setShownId(item.id)} />}
        contentContainerStyle={styles.list}
      />
      <RecordSheet
        record={records.rows.find(({ id }) => id === shownId)}
        onClose={() => setShownId(undefined)}
      />
    </SkyPage>
  );
}

/**
 * `satisfies` checks that the keys are tones but keeps the literal icon names for `Icon`.
 * `Partial` allows tones without an icon. `waiting` and `undone` share a symbol and differ just in
 * colour.
 */
const ICONS = {
  waiting: { type: 'shijian-xianxing', color: themes.$statusBasic },
  done: { type: 'finish', color: themes.$statusFinish },
  undone: { type: 'shijian-xianxing', color: themes.$undone },
  over: { type: 'error', color: themes.$colorBtnText },
} as const satisfies Partial<Record<Tone, object>>;

function Entry({ record, onPress }: { record: SignUpRecord; onPress: () => void }) {
  const state = stateOf(record.status);
  // A status without a known state leaves `icon` undefined as well: the row then has no icon, and
  // the text gets no colour from here.
  const icon = state && ICONS[state.tone];
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <View style={styles.state}>
          {icon ? <Icon {...icon} size={20} /> : null}
          <StateText state={state} style={icon && { color: icon.color }} />
        </View>
        <FormattedMessage
          id="coupons.recruit.time"
          defaultMessage="报名时间：{time}"
          values={{ time: formatDate(record.createdAt) }}
          style={styles.time}
        />
      </View>
      <Icon type="right" size={12} style={styles.arrow} />
    </PressArea>
  );
}

/**
 * The `minHeight` of `state` equals the icon size of 20, so a row without an icon doesn't become
 * lower for lack of it.
 */
const styles = createStyle({
  list: { padding: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  words: { flex: 1, gap: 8 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 },
  time: { text: 'note' },
  arrow: { color: '$colorIconAssist' },
});
