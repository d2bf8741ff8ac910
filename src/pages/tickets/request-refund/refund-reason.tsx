import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { ScrollView } from '@/components/layout/scroll-view';
import { ImagePicker } from '@/components/upload/image-picker';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { Radio } from '@/kit/radio/radio';
import { Toast } from '@/kit/toast/toast';
import { createStyle } from '@/utils/theme';
import { REFUND_REASONS, type RefundReasonOption } from '../refund-reasons';

/** For proofs that can't be uploaded. */
const PROOF_EMAIL = process.env.EXPO_PUBLIC_REFUND_EMAIL || 'refund@korvana.com';
/** In megabytes. */
const MAX_PICTURE_SIZE = 10;

interface RefundReasonProps {
  refundReason: RefundReasonOption | null;
  onChangeReason: (reason: RefundReasonOption) => void;
  onClose: () => void;
}

/** Asks for the reason of a refund, and for proofs of an illness. */
export function RefundReason({ refundReason, onChangeReason, onClose }: RefundReasonProps) {
  const { formatMessage } = useIntl();
  const [choice, setChoice] = useState(refundReason);
  /** Pictures, kept while the user looks at other reasons. */
  const [proofs, setProofs] = useState(refundReason?.refundAnnexs ?? []);
  const [isUploading, setIsUploading] = useState(false);
  const [voluntary, ...others] = REFUND_REASONS;

  function confirm() {
    if (!choice) return;
    const isIllness = choice.type === 'illness';
    if (isIllness && !proofs.length) {
      Toast.info(formatMessage({ id: 'tickets.reason.noProof', defaultMessage: '请上传病退凭证' }));
      return;
    }
    onChangeReason(isIllness ? { ...choice, refundAnnexs: proofs } : choice);
    onClose();
  }
  const card = (reason: RefundReasonOption | undefined, more?: ReactNode) =>
    reason && (
      <ReasonCard
        key={reason.type}
        reason={reason}
        isChosen={choice?.type === reason.type}
        onChoose={() => setChoice(reason)}
      >
        {more}
      </ReasonCard>
    );

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <FormattedMessage id="tickets.reason.voluntary" defaultMessage="自愿退票" style={styles.section} />
        {card(voluntary)}
        <View style={styles.rule} />
        <View>
          <FormattedMessage
            id="tickets.reason.involuntary"
            defaultMessage="非自愿退票"
            style={styles.section}
          />
          <FormattedMessage
            id="tickets.reason.involuntaryNote"
            defaultMessage="符合以下类型可提交申请，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费"
            style={styles.note}
          />
        </View>
        {others.map(reason =>
          card(
            reason,
            reason.type === 'illness' ? (
              <View style={styles.proofs}>
                <Text style={styles.note}>
                  {formatMessage(
                    {
                      id: 'tickets.reason.illnessRules',
                      defaultMessage:
                        '病退审核资料要求：\n1.需在航班计划起飞时刻之前取消已订妥的座位，在客票有效期内提出退票申请。\n2.提供由国内二级甲等以上医院填写，或由国外诊所或医院 ( 医疗中心) 出具的下列两类文件之一：\n（1）在飞行期间不适宜乘机且盖章的《诊断证明书》；\n（2）能够证明旅客在客票列明的航班飞行期间不适宜乘机的真实有效的诊疗证明原件或复印件 (如诊断书、病历、住院证明等) 和医疗机构收费票据或复印件 (如挂号、门急诊、住院)及乘机人证件正反面照片 。\n3.上述医疗诊断证明书、交费单据等相关材料应在客票出票后、航班计划起飞时刻之前开具，并于提出退票申请后的 7 个工作日内提交（含提退当日）\n4.所有病退资料需要分别拍照，图片、字迹须清晰完整可辨，无法辨认内容的视为无效。\n5.如有同行旅客（最多限两人），须附患病旅客的客票（或《行程单》）复印件及相关证明复印件，与患病旅客同时申请退票。\n6.如您无法上传资料，请您将因病退票所需资料发送至{email}邮箱（注：为保证您资料的安全性，请您将需要发送的资料以单张图片、视频的格式进行上传，请勿发送以EXE、COM和BAT、RAR、ZIP（包括 Word、EXCEL）为格式的文件）。发送后请及时与在线客服联系确认发送情况。',
                    },
                    { email: PROOF_EMAIL },
                  )}
                </Text>
                <FormattedMessage
                  id="tickets.reason.fileTypes"
                  defaultMessage="支持扩展名：.png .jpg"
                  style={styles.note}
                />
                <ImagePicker
                  files={proofs}
                  onChange={setProofs}
                  onUploading={setIsUploading}
                  limit={MAX_PICTURE_SIZE}
                  rowNum={3}
                  style={styles.pictures}
                  styles={{ image: styles.picture, uploadIconWrap: styles.add }}
                />
              </View>
            ) : reason.type === 'repeated_ticket' ? (
              <FormattedMessage
                id="tickets.reason.repeatedRules"
                defaultMessage={
                  '重复购票审核标准：\n1.所购客票均为Korvana实际承运航班；\n2.客票姓名、证件信息、航班信息及旅行日期一致；\n3.客票均在航班计划起飞时间7天（含）外购买；\n4.在购买的第一张客票出票时间24小时之内（不含24小时）提交退票；\n5.如满足以上条件，重复购票的第二张客票可以全退。'
                }
                style={styles.note}
              />
            ) : null,
          ),
        )}
      </ScrollView>
      <View style={styles.foot}>
        <Button type="primary" capsule disabled={!choice || isUploading} onPress={confirm}>
          <FormattedMessage id="common.helper.confirm" defaultMessage="确定" />
        </Button>
      </View>
    </>
  );
}

interface ReasonCardProps {
  reason: RefundReasonOption;
  isChosen: boolean;
  onChoose: () => void;
  /** Shown once the reason is chosen. */
  children?: ReactNode;
}

function ReasonCard({ reason: { title, desc }, isChosen, onChoose, children }: ReasonCardProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.card}>
      <PressArea accessible={false} onPress={onChoose} style={styles.reason}>
        <View style={styles.words}>
          <Text style={styles.title}>{formatMessage(title)}</Text>
          {desc ? <Text style={styles.note}>{formatMessage(desc)}</Text> : null}
        </View>
        <Radio checked={isChosen} onChange={onChoose} accessibilityLabel={formatMessage(title)} />
      </PressArea>
      {isChosen ? children : null}
    </View>
  );
}

const styles = createStyle({
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  section: { text: 'title' },
  rule: { height: 0.5, backgroundColor: '$colorBorder' },
  note: { text: 'hint', lineHeight: 16 },
  card: { gap: 8, padding: 12, borderRadius: '$radius_common', backgroundColor: '$panelBackground' },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  title: { text: 'body' },
  proofs: { gap: 8, padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  pictures: { marginHorizontal: -4, padding: 0 },
  picture: { width: '100%', height: 'auto', maxWidth: 96, aspectRatio: 1 },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: '$colorBtnBorder', backgroundColor: '$white' },
  foot: { paddingHorizontal: 16, paddingVertical: 12 },
});
