/*
 * Draws one invoice title, either as a radio row for choosing or as a card with actions. Both
 * share `Lines` for the text, so a title reads the same in the two modes of the list. Nothing here
 * changes a title or keeps state: presses go to the callbacks, and the new look arrives with the
 * next props.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { PressArea } from '@/kit/press-area';
import { Radio } from '@/kit/radio/radio';
import type { InvoiceTitle } from '@/services/types/basic';
import { INVOICE_TYPE } from '@/utils/constants/invoices';
import { createStyle, themes } from '@/utils/theme';

interface SelectableInvoiceProps {
  invoice: InvoiceTitle;
  /**
   * Decided by the list, which compares ids. A press alone doesn't mark the row.
   */
  selected: boolean;
  onSelect: () => void;
}

/**
 * The lines are children of the radio, so the text belongs to the control and a press on it also
 * selects the title.
 */
export function SelectableInvoice({ invoice, selected, onSelect }: SelectableInvoiceProps) {
  return (
    <Radio
      position="left"
      checked={selected}
      onChange={onSelect}
      style={styles.choice}
      styles={{ container: styles.choiceRow }}
    >
      <Lines invoice={invoice} />
    </Radio>
  );
}

interface EditableInvoiceProps {
  invoice: InvoiceTitle;
  /**
   * Called only for a title that isn't the default. The default's checkbox has no handler, so a
   * user changes the default by choosing another title and can't simply clear it.
   */
  onSetDefault: () => void;
  onEdit: () => void;
  /**
   * Called only for a title that isn't the default, because the default's card has no delete
   * action.
   */
  onDelete: () => void;
}

/** An invoice title with its actions. The default one can't be deleted. */
export function EditableInvoice({ invoice, onSetDefault, onEdit, onDelete }: EditableInvoiceProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.card}>
      <Lines invoice={invoice} codeStyle={styles.faint} />
      <View style={styles.footer}>
        {invoice.isDefault ? (
          <Checkbox checked style={styles.default}>
            {formatMessage({ id: 'user.invoice.defaultInvoice', defaultMessage: '默认发票' })}
          </Checkbox>
        ) : (
          <Checkbox
            checked={false}
            unCheckedColor={themes.$colorTextPlaceholder}
            onChange={onSetDefault}
            style={styles.default}
          >
            {formatMessage({ id: 'user.invoice.setDefaultInvoice', defaultMessage: '设为默认发票' })}
          </Checkbox>
        )}
        <View style={styles.actions}>
          <Action icon="edit" title={{ id: 'order.invoice.edit', defaultMessage: '编辑' }} onPress={onEdit} />
          {invoice.isDefault ? null : (
            <Action
              icon="delete"
              title={{ id: 'order.invoice.delete', defaultMessage: '删除' }}
              onPress={onDelete}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `codeStyle` affects just the tax number. The card passes a fainter colour, while the radio row
 * passes none.
 */
function Lines({ invoice, codeStyle }: { invoice: InvoiceTitle; codeStyle?: TextStyle }) {
  const { formatMessage } = useIntl();
  // Each type other than company is described as a person, and then the line with the tax number
  // is left out.
  const isCompany = invoice.titleType === INVOICE_TYPE.company;
  // Joins the two parts through a message, so a translation can change the separator: '发票类型' and
  // '公司' become '发票类型：公司'. A missing value becomes an empty text, which leaves the label and the
  // colon.
  const labelled = (label: string, value = '') =>
    formatMessage({ id: 'app.invoice.labelled', defaultMessage: '{label}：{value}' }, { label, value });
  // The name comes from `title` or, if that is missing or empty, from `company`. `||` matters
  // here, because `??` would keep an empty `title`. The non-breaking space keeps the first word of
  // the name on the same line as the text before it.
  return (
    <View style={styles.lines}>
      <Text style={styles.name}>
        {formatMessage({ id: 'trade.order.ElectronicInvoice', defaultMessage: '电子发票' })}
        {'\u00a0'}
        {invoice.title || invoice.company}
      </Text>
      <Text style={styles.line}>
        {labelled(
          formatMessage({ id: 'user.invoice.invoiceType', defaultMessage: '发票类型' }),
          isCompany
            ? formatMessage({ id: 'user.invoice.company', defaultMessage: '公司' })
            : formatMessage({ id: 'user.invoice.individual', defaultMessage: '个人/非企业单位' }),
        )}
      </Text>
      {isCompany ? (
        <Text style={[styles.line, codeStyle]}>
          {labelled(
            formatMessage({ id: 'user.invoice.taxpayerIdentificationCode', defaultMessage: '纳税人识别码' }),
            invoice.taxpayerCode,
          )}
        </Text>
      ) : null}
    </View>
  );
}

interface ActionProps {
  icon: 'edit' | 'delete';
  /**
   * A descriptor and not a finished text, because `Action` translates it itself.
   */
  title: MessageDescriptor;
  onPress: () => void;
}

/**
 * `hitSlop` enlarges the small target without moving the layout. Two neighbours are 20 apart and
 * each reaches 8 to the side, which leaves 4 between them, so their areas don't overlap.
 */
function Action({ icon, title, onPress }: ActionProps) {
  const { formatMessage } = useIntl();
  return (
    <PressArea hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }} onPress={onPress} style={styles.action}>
      <Icon type={icon} size="xs" color={themes.$colorIconBase} />
      <Text style={styles.actionText}>{formatMessage(title)}</Text>
    </PressArea>
  );
}

/**
 * Shares the colour of two lines whose widths differ in side: below a radio row and above a card's
 * footer. `as const` keeps the colour's literal type, which a plain object would widen to
 * `string`.
 */
const divider = { borderColor: '$colorBorder' } as const;

/**
 * `lines` and `default` may shrink, so that a long name or label wraps inside its row instead of
 * pushing its neighbours out.
 */
const styles = createStyle({
  choiceRow: { backgroundColor: '$white' },
  choice: {
    ...divider,
    flex: 1,
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  card: {
    marginBottom: 12,
    paddingTop: 12,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  lines: { flexShrink: 1, gap: 4 },
  name: { text: 'heading' },
  line: { text: 'quiet' },
  faint: { color: '$colorTextAssist' },
  footer: {
    ...divider,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 48,
    marginTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  default: { flexShrink: 1 },
  actions: { flexDirection: 'row', gap: 20 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actionText: { text: 'quiet' },
});
