import { Text, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import type { RefundRecord } from '@/services/types/flight/refunds';
import { createStyle } from '@/utils/theme';

interface RefundReasonSectionProps {
  reason?: string;
  /** Pictures that prove the reason. */
  annexs?: RefundRecord['refundAnnexs'];
}

export function RefundReasonSection({ reason, annexs = [] }: RefundReasonSectionProps) {
  const { formatMessage } = useIntl();
  const pictures = annexs.flatMap(({ url }) => url || []);
  return (
    <Section title={formatMessage({ id: 'tickets.refund.reason', defaultMessage: '退订原因' })}>
      <Text style={styles.text}>{reason}</Text>
      {pictures.length > 0 ? (
        <View style={styles.pictures}>
          {pictures.map(uri => (
            <CommonImage key={uri} source={{ uri }} style={styles.picture} />
          ))}
        </View>
      ) : null}
    </Section>
  );
}

export function RefundRemarkSection({ remark }: { remark?: string }) {
  const { formatMessage } = useIntl();
  return remark ? (
    <Section title={formatMessage({ id: 'tickets.refund.remark', defaultMessage: '备注' })}>
      <Text style={styles.text}>{remark}</Text>
    </Section>
  ) : null;
}

/** The contact for the refund. */
export function RefundContactSection({ name, telephone }: { name?: string; telephone?: string }) {
  const { formatMessage } = useIntl();
  return (
    <Section title={formatMessage({ id: 'tickets.contact.title', defaultMessage: '联系人' })}>
      <Fact label={formatMessage({ id: 'tickets.contact.name', defaultMessage: '姓名：' })}>{name}</Fact>
      <Fact label={formatMessage({ id: 'tickets.contact.phone', defaultMessage: '联系方式：' })}>
        {telephone}
      </Fact>
    </Section>
  );
}

const styles = createStyle({
  text: { text: 'quiet' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: { width: 96, height: 96, borderRadius: '$radius_common' },
});
