import { Text, useWindowDimensions, View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Modal } from '@/kit/modal/modal';
import { createStyle } from '@/utils/theme';

const NOTES: MessageDescriptor[] = [
  {
    id: 'trips.receipt.note.title',
    defaultMessage:
      '电子行程单抬头可为个人或企业，请准确填写并核对证件类型、抬头、纳税人识别号（企业抬头）及电子邮箱，开具后的电子行程单将发送至该邮箱。',
  },
  {
    id: 'trips.receipt.note.time',
    defaultMessage: '国内、国际及港澳台客票均可开具，请在客票全部航段使用后180天内申请，逾期将无法开具。',
  },
  {
    id: 'trips.receipt.note.once',
    defaultMessage:
      '电子行程单与纸质行程单（仅限全部航段在2025年9月30日及之前的客票）均可作为报销凭证，开具其中一种后，不可重复申请。',
  },
  {
    id: 'trips.receipt.note.sales',
    defaultMessage:
      '仅支持通过Korvana移动直销渠道（App、小程序）或官方网站购买的、票号以638开头的国内电子客票。',
  },
  {
    id: 'trips.receipt.note.help',
    defaultMessage: '如有其他疑问，请联系Korvana在线客服或拨打服务热线400-855-0137。',
  },
];

interface NoticeDialogProps {
  visible: boolean;
  /** Seconds until the user can agree. */
  secondsLeft: number;
  onAgree: () => void;
  onClose: () => void;
}

/** The terms of itinerary documents. */
export function NoticeDialog({ visible, secondsLeft, onAgree, onClose }: NoticeDialogProps) {
  const { formatMessage } = useIntl();
  const { height } = useWindowDimensions();
  const agree =
    secondsLeft > 0
      ? formatMessage(
          { id: 'trips.receipt.agreeSoon', defaultMessage: '我已知晓并同意({seconds})' },
          { seconds: secondsLeft },
        )
      : formatMessage({ id: 'trips.receipt.agree', defaultMessage: '我已知晓并同意' });
  return (
    <Modal visible={visible} closable maskClosable={false} onClose={onClose} style={styles.dialog}>
      <FormattedMessage
        id="trips.receipt.important"
        defaultMessage="重要提示"
        role="heading"
        style={styles.title}
      />
      <ScrollView style={{ maxHeight: height * 0.58 }} contentContainerStyle={styles.content}>
        {NOTES.map((note, index) => (
          <View key={note.id} style={styles.note}>
            <Text style={styles.text}>{index + 1}.</Text>
            <FormattedMessage {...note} style={[styles.text, styles.words]} />
          </View>
        ))}
        <CommonImage source={require('@/images/xc_document/showPage.png')} style={styles.picture} />
      </ScrollView>
      <Button
        type="primary"
        size="large"
        capsule
        disabled={secondsLeft > 0}
        onPress={onAgree}
        style={styles.button}
      >
        {agree}
      </Button>
    </Modal>
  );
}

const styles = createStyle({
  dialog: {
    width: '86%',
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  title: { text: 'heading', textAlign: 'center' },
  content: { gap: 8, paddingTop: 12 },
  note: { flexDirection: 'row', gap: 6 },
  text: { text: 'quiet' },
  words: { flex: 1 },
  picture: { width: '100%', height: 180 },
  button: { marginTop: 12 },
});
