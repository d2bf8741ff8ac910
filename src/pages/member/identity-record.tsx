import { Text, View } from 'react-native';
import { Icon, type IconName } from '@/components/icon/icon';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { hideCertificate, hideNameKeyword, hidePhone } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

interface IdentityRecordProps {
  /** How far the certification has got. */
  state: string;
  icon?: IconName;
  name?: string;
  idNumber?: string;
  mobile?: string;
}

/** Whom the airline knows a member as. Most of it is hidden. */
export const IdentityRecord = ({
  state,
  icon = 'chenggong_success',
  name,
  idNumber,
  mobile,
}: IdentityRecordProps) => (
  <>
    <CommonImageBackground source={require('@/images/points/points-bg.png')} style={styles.band}>
      <View style={styles.state}>
        <Icon type={icon} size={28} color={themes.$primaryColor} />
        <Text style={styles.stateText}>{state}</Text>
      </View>
    </CommonImageBackground>
    <View style={styles.card}>
      <Row label={{ id: 'user.certification.realName', defaultMessage: '真实姓名' }}>
        {hideNameKeyword(name)}
      </Row>
      <Row label={{ id: 'user.certification.idNumber', defaultMessage: '身份证号' }}>
        {hideCertificate(idNumber, 'NI')}
      </Row>
      <Row label={{ id: 'member.certification.mobile', defaultMessage: '手机号' }}>{hidePhone(mobile)}</Row>
    </View>
  </>
);

const Row = ({ label, children }: { label: MessageDescriptor; children?: string | null }) => (
  <View style={styles.row}>
    <FormattedMessage {...label} style={styles.label} />
    <Text style={styles.value}>{children}</Text>
  </View>
);

const styles = createStyle({
  band: { height: 120, paddingTop: 40, paddingHorizontal: 12 },
  state: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  stateText: { text: 'figure', flexShrink: 1, color: '$primaryColor' },
  card: {
    marginTop: -16,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
  },
  label: { text: 'quiet', width: 100 },
  value: { text: 'body', flex: 1 },
});
