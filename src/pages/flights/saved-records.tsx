import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Icon, type IconName } from '@/components/icon/icon';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { ById, Id } from '@/services/types/query';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

interface SavedRecordsProps<Row> {
  title: string;
  request: (query: Record<string, never>) => Promise<Row[]>;
  /** The screen that adds a record, or edits the one with the given `id`. */
  form: 'CreateContacts' | 'CreateMyCertificates' | 'CreatePassenger';
  addText: string;
  remove: (record: ById) => Promise<unknown>;
  /** Confirmation text before a record is removed. */
  question: string;
  /** Highlights the confirm button. */
  activeOk?: boolean;
  /** Text lines of a record's card, the first as its heading. Empty lines are skipped. */
  lines: (row: Row) => string[];
  /** For a read-only record, returns what to show instead of the actions. For others, returns false. */
  fixed?: (row: Row) => ReactNode | false;
  /** Further `Action`s of a record, which call `onChange` when done. */
  more?: (row: Row, onChange: () => void) => ReactNode;
}

/** List of a member's saved records, which can be edited and removed. */
export function SavedRecords<Row extends { id?: Id }>({
  title,
  request,
  form,
  addText,
  remove,
  question,
  activeOk = true,
  lines,
  fixed = () => false,
  more,
}: SavedRecordsProps<Row>) {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const records = useRecord(request, {});
  const [drop, isRemoving] = useSubmit(async (id: Id) => {
    await remove({ id });
    records.refresh();
  });
  const askToRemove = (id: Id) =>
    showConfirmDialog(
      formatMessage({ id: 'trade.address.hint', defaultMessage: '提示' }),
      question,
      () => drop(id),
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }), activeOk },
    );
  return (
    <PageContainer title={title}>
      <RecordView record={records}>
        {rows => (
          <CommonFlatList
            data={rows}
            keyExtractor={({ id }) => String(id)}
            contentContainerStyle={styles.cards}
            renderItem={({ item: row }) => {
              const { id = '' } = row;
              const [heading, ...details] = lines(row);
              const note = fixed(row);
              return (
                <Section isList style={styles.card}>
                  <View style={styles.words}>
                    {heading ? <Text style={styles.heading}>{heading}</Text> : null}
                    {details.filter(Boolean).map(line => (
                      <Text key={line} style={styles.detail}>
                        {line}
                      </Text>
                    ))}
                  </View>
                  {note === false ? (
                    <View style={styles.actions}>
                      {more?.(row, records.refresh)}
                      <Action icon="edit" onPress={() => NavigationService.navigate(form, { id })}>
                        <FormattedMessage id="common.action.edit" defaultMessage="编辑" />
                      </Action>
                      <Action icon="delete" onPress={() => askToRemove(id)}>
                        <FormattedMessage id="common.action.delete" defaultMessage="删除" />
                      </Action>
                    </View>
                  ) : (
                    note && <View style={styles.actions}>{note}</View>
                  )}
                </Section>
              );
            }}
          />
        )}
      </RecordView>
      <FootBar>
        <Button type="primary" onPress={() => NavigationService.navigate(form)}>
          {addText}
        </Button>
      </FootBar>
      <Loading toast visible={isRemoving} />
    </PageContainer>
  );
}

interface ActionProps {
  icon: IconName;
  onPress: () => void;
  children: ReactNode;
}

export const Action = ({ icon, onPress, children }: ActionProps) => (
  <PressArea hitSlop={10} onPress={onPress} style={styles.action}>
    <Icon type={icon} size={16} style={styles.actionText} />
    <Text style={styles.actionText}>{children}</Text>
  </PressArea>
);

const styles = createStyle({
  cards: { padding: 12, paddingBottom: 2 },
  card: { marginBottom: 10 },
  words: { gap: 6, paddingVertical: 12 },
  heading: { text: 'heading' },
  detail: { text: 'quiet' },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 20,
    rowGap: 12,
    paddingVertical: 12,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actionText: { text: 'quiet' },
});
