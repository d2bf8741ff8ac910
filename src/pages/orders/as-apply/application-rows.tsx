/*
 * Provides the rows of the application form for the reason and for the description with its
 * pictures. Both write to the form that the parent passes in, under `reverseReason` and
 * `description`, so the parent can read and check the values together. The kind of product and the
 * type of application decide whether the reason is a choice or fixed text.
 */
import { Text, View } from 'react-native';
import { RowLine } from '@/components/form/row-line';
import type { Form } from '@/components/form/use-form';
import { InputImage } from '@/components/upload/input-image';
import { translate, useIntl } from '@/i18n/intl';
import { Picker } from '@/kit/picker/picker';
import type { ApplyType } from '@/services/types/trade/after-sales';
import { AFTERSALES_APPLY_REASON_TYPE } from '@/utils/constants/after-sales';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { reasonFor, type Values } from './to-application';

const { random, newRandom } = ITEM_BUSINESS_TYPE_DICT;

interface RowProps {
  form: Form<Values>;
  /** Type of the items in the application. */
  itemType?: string;
}

interface ReasonRowProps extends RowProps {
  /**
   * Decides, together with the kind of product, whether the reason is fixed, and may add a text to
   * it.
   */
  asType: ApplyType;
  /** Codes of the available reasons. */
  offered: string[];
}

/** Shows a field for the reason, or the reason if it can't be chosen. */
export function ReasonRow({ form, itemType, asType, offered }: ReasonRowProps) {
  // A fixed reason is only displayed. The form field isn't rendered in this case, so nothing is
  // written to `reverseReason` here. A `newRandom` item with SALE_REFUND gets two texts, one for
  // the product and one for the type.
  if (reasonFor(itemType, asType)) {
    return (
      <RowLine label={translate('trade.asApply.afterSaleReasons', '售后原因')}>
        <View>
          {fixedReasons(itemType, asType).map(reason => (
            <Text key={reason} style={styles.value}>
              {reason}
            </Text>
          ))}
        </View>
      </RowLine>
    );
  }
  // Leaves out codes for which the app has no text, as they would appear as blank entries. If the
  // back end offers a known and an unknown code, only the known one can be picked.
  const reasons = offered.filter(code => AFTERSALES_APPLY_REASON_TYPE[code]);
  return (
    <form.Choice
      name="reverseReason"
      label={{ id: 'trade.asApply.afterSaleReasons', defaultMessage: '售后原因' }}
      placeholder={{ id: 'trade.asApply.pleaseSelect', defaultMessage: '请选择' }}
      required={{ id: 'trade.asApply.reasonsForSelecting', defaultMessage: '请选择售后原因' }}
      show={code => AFTERSALES_APPLY_REASON_TYPE[code]?.() ?? ''}
    >
      {(row, { value, onChange }) => (
        <Picker<string>
          data={reasons.map(code => ({
            value: code,
            label: AFTERSALES_APPLY_REASON_TYPE[code]?.(),
          }))}
          value={value ? [value] : []}
          onConfirm={([code]) => code && onChange(code)}
        >
          {row}
        </Picker>
      )}
    </form.Choice>
  );
}

/** Returns the texts of a reason that can't be chosen. A flight product may have two. */
const fixedReasons = (itemType?: string, asType?: string) => [
  ...(itemType === newRandom ? [AFTERSALES_APPLY_REASON_TYPE.REFUND_WITHIN_EXCHANGE_PERIOD?.()] : []),
  ...(itemType === random ? [translate('orders.apply.byHand', '手动退款')] : []),
  ...(asType === 'SALE_REFUND' ? [AFTERSALES_APPLY_REASON_TYPE.REFUND_ONLY?.()] : []),
];

/**
 * Shared by both checks of the field, so that a missing description and a blank one give the same
 * message.
 */
const NO_DESCRIPTION = { id: 'orders.apply.noDescription', defaultMessage: '问题描述不能为空' } as const;

interface DescriptionFieldProps extends RowProps {
  /**
   * Tells the parent when an upload starts or ends, so that it can keep the form from being sent
   * without its pictures.
   */
  onUploading: (isUploading: boolean) => void;
}

/** Field for the description of the problem, with pictures. */
export function DescriptionField({ form, itemType, onUploading }: DescriptionFieldProps) {
  const { formatMessage } = useIntl();
  return (
    <form.Control
      name="description"
      required={NO_DESCRIPTION}
      rules={{
        // The value is an object with the text inside, so the text needs a check of its own.
        // Spaces alone don't count: '  ' is trimmed to '' and refused.
        validator: ({ text }) => !!text.trim(),
        message: NO_DESCRIPTION,
      }}
    >
      {({ value, onChange }) => (
        <View style={styles.description}>
          <InputImage
            isRequired
            initial={value}
            textTitle={formatMessage({ id: 'trade.asApply.description', defaultMessage: '问题描述' })}
            placeholder={
              itemType === random
                ? formatMessage({ id: 'trade.afterSales.pleaseInput', defaultMessage: '请输入' })
                : formatMessage({
                    id: 'trade.asApply.descriptionPlaceholder',
                    defaultMessage: '请描述您遇到的问题',
                  })
            }
            imageLength={6}
            limit={5}
            quality={0}
            onChange={onChange}
            onUploading={onUploading}
          />
        </View>
      )}
    </form.Control>
  );
}

const styles = createStyle({
  value: { text: 'body', textAlign: 'right' },
  description: { paddingHorizontal: 12 },
});
