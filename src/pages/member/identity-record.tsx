import { Text, View } from 'react-native';
import { Icon, type IconName } from '@/components/icon/icon';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { Row, Section } from '@/components/page/section';
import { FormattedMessage } from '@/i18n/intl';
import { hideCertificate, hideNameKeyword, hidePhone } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

interface IdentityRecordProps {
  /** Status of the identity check. */
  state: string;
  icon?: IconName;
  name?: string;
  idNumber?: string;
  mobile?: string;
}

/** Shows the member's identity. Most of it is masked. */
export function IdentityRecord({
  state,
  icon = 'chenggong_success',
  name,
  idNumber,
  mobile,
}: IdentityRecordProps) {
  const facts = [
    [{ id: 'user.certification.realName', defaultMessage: '真实姓名' }, hideNameKeyword(name)],
    [{ id: 'user.certification.idNumber', defaultMessage: '身份证号' }, hideCertificate(idNumber, 'NI')],
    [{ id: 'member.certification.mobile', defaultMessage: '手机号' }, hidePhone(mobile)],
  ] as const;
  return (
    <>
      <CommonImageBackground source={require('@/images/points/points-bg.png')} style={styles.band}>
        <View style={styles.state}>
          <Icon type={icon} size={28} color={themes.$primaryColor} />
          <Text style={styles.stateText}>{state}</Text>
        </View>
      </CommonImageBackground>
      <Section isList style={styles.card}>
        {facts.map(([label, value]) => (
          <Row
            key={label.id}
            label={<FormattedMessage {...label} style={styles.label} />}
            value={<Text style={styles.value}>{value}</Text>}
          />
        ))}
      </Section>
    </>
  );
}

const styles = createStyle({
  band: { height: 120, paddingTop: 48, paddingHorizontal: 12 },
  state: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  stateText: { text: 'figure', flexShrink: 1, color: '$primaryColor' },
  card: { marginTop: -16, marginHorizontal: 12 },
  label: { text: 'quiet' },
  value: { text: 'body', flexShrink: 1, textAlign: 'right' },
});
