/*
 * Collects the buyer's details in a form whose rows depend on the chosen kind of buyer. A person
 * enters only an e-mail address, while the other kinds also get a name and a tax number. On
 * submit, the address is split from the other values, which are joined with the code of the kind
 * and handed to the caller.
 */
import { useState } from 'react';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Radio } from '@/kit/radio/radio';
import { type BuyerInfo, type BuyerKind, BuyerType } from '@/services/types/flight/documents';
import { createStyle } from '@/utils/theme';

/**
 * Values of the rows below. The row for `buyerName` is mounted only for kinds other than a person.
 */
interface Buyer {
  buyerName: string;
  /**
   * Optional because only a business must enter it; the remaining kinds with this row may leave it
   * blank.
   */
  buyerId?: string;
  email: string;
}

interface BuyerFormProps {
  /** For a person, `title` contains only the type of the buyer. */
  onSubmit: (title: BuyerInfo, email: string) => Promise<unknown>;
}

/** Asks for the buyer of a document, and the e-mail address to send it to. */
export function BuyerForm({ onSubmit }: BuyerFormProps) {
  const { formatMessage } = useIntl();
  // Kept outside the form values, because it selects the rows and is the key of their card.
  // Without a new key, going from a person to a business would mount the name and tax number after
  // the e-mail row, which would then be validated first.
  const [kind, setKind] = useState<BuyerKind>('person');
  // Created outside the keyed card, so a change of kind remounts the rows but not this hook.
  const form = useForm<Buyer>();
  const kinds: { value: BuyerKind; label: string }[] = [
    { value: 'person', label: formatMessage({ id: 'trips.receipt.person', defaultMessage: '个人' }) },
    { value: 'business', label: formatMessage({ id: 'trips.receipt.business', defaultMessage: '企业' }) },
    {
      value: 'government',
      label: formatMessage({ id: 'trips.receipt.government', defaultMessage: '机关或事业单位' }),
    },
    { value: 'other', label: formatMessage({ id: 'trips.receipt.other', defaultMessage: '其他' }) },
  ];
  return (
    <>
      <Radio.Group options={kinds} value={kind} onChange={setKind} style={styles.kinds} />
      {/* Remounts the rows, because they are validated in the order of mounting. */}
      <form.Card key={kind} labelWidth={84}>
        {kind === 'person' ? null : (
          <>
            <form.Text
              keepsSpaces
              name="buyerName"
              label={{ id: 'trips.receipt.name', defaultMessage: '名称' }}
              placeholder={{ id: 'trips.receipt.name.placeholder', defaultMessage: '请输入名称' }}
              required={{ id: 'trips.receipt.name.missing', defaultMessage: '企业名称不能为空' }}
            />
            <form.Text
              keepsSpaces
              name="buyerId"
              label={{ id: 'trips.receipt.taxNumber', defaultMessage: '税号' }}
              placeholder={{ id: 'trips.receipt.taxNumber.placeholder', defaultMessage: '请输入税号' }}
              required={
                kind === 'business'
                  ? { id: 'trips.receipt.taxNumber.missing', defaultMessage: '税号不能为空' }
                  : undefined
              }
              fieldProps={{ autoCorrect: false, autoCapitalize: 'characters' }}
            />
          </>
        )}
        <form.Text
          keepsSpaces
          name="email"
          label={{ id: 'trips.receipt.email', defaultMessage: '邮箱' }}
          placeholder={{ id: 'trips.receipt.email.placeholder', defaultMessage: '请输入邮箱' }}
          required={{ id: 'trips.receipt.email.missing', defaultMessage: '邮箱不能为空' }}
          fieldProps={{ autoCorrect: false, autoCapitalize: 'none', keyboardType: 'email-address' }}
        />
      </form.Card>
      <form.Submit
        onSubmit={({ email, ...buyer }) => onSubmit({ buyerType: BuyerType[kind], ...buyer }, email)}
        style={styles.button}
      >
        {formatMessage({ id: 'trips.receipt.issue', defaultMessage: '开具行程单' })}
      </form.Submit>
    </>
  );
}

/**
 * The kinds wrap onto further lines when the width runs out, and only then does `rowGap` take
 * effect.
 */
const styles = createStyle({
  // Aligns the options with the fields below.
  kinds: {
    flexWrap: 'wrap',
    columnGap: 6,
    rowGap: 4,
    paddingTop: 16,
    paddingHorizontal: 8,
    paddingBottom: 4,
  },
  button: { marginTop: 16, marginHorizontal: 12, marginBottom: 12 },
});
