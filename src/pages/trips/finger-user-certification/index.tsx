import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { InputItem } from '@/kit/input-item/input-item';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getVerifyMess } from '@/services/compensation';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { useCertifiedOnly } from '../use-certified-only';

/** Finds the compensation of a verified member, by a code from the staff. */
export default function FingerUserCertification() {
  const member = useCertifiedOnly();
  const { formatMessage } = useIntl();
  const { height } = useWindowDimensions();
  const leave = useLeave();
  const [receiveCode, setReceiveCode] = useState('');
  const [passengerCardNo, setPassengerCardNo] = useState('');

  const [verify, isVerifying] = useSubmit(async () => {
    if (member.answer?.memberVerifyDO?.idNumber !== passengerCardNo) {
      return Toast.info(
        formatMessage({
          id: 'trips.compensation.otherMember',
          defaultMessage: '领取人与会员认证身份不一致，请使用对应的会员账号登录',
        }),
      );
    }
    const offer = emptyToUndefined(await getVerifyMess({ receiveCode, passengerCardNo }));
    if (offer?.uniqueNo) leave(() => NavigationService.navigate('FingerCoupon', { ticketInfoList: offer }));
  });

  return (
    <PageContainer title="" forceInset={{ top: 'never' }}>
      <RecordView record={member}>
        {() => (
          <ScrollView>
            <CommonImageBackground
              source={require('@/images/fingertip/fingertipbj1.png')}
              style={[styles.picture, { minHeight: height * 0.6 }]}
            >
              <Text role="heading" style={styles.title}>
                {formatMessage({ id: 'trips.compensation.verify', defaultMessage: '乘机人身份验证' })}
              </Text>
              <View style={styles.field}>
                <InputItem
                  alignment="left"
                  value={receiveCode}
                  onChange={setReceiveCode}
                  autoCorrect={false}
                  placeholder={formatMessage({
                    id: 'trips.compensation.code',
                    defaultMessage: '请输入验证码',
                  })}
                />
              </View>
              <FormattedMessage
                id="trips.compensation.codeNote"
                defaultMessage="说明：可联系工作人员获取"
                style={styles.note}
              />
              <View style={styles.field}>
                <InputItem
                  alignment="left"
                  value={passengerCardNo}
                  onChange={setPassengerCardNo}
                  autoCapitalize="characters"
                  autoCorrect={false}
                  placeholder={formatMessage({
                    id: 'trips.compensation.document',
                    defaultMessage: '输入乘机人身份证号',
                  })}
                />
              </View>
              <Button type="primary" size="large" capsule onPress={verify} style={styles.button}>
                {formatMessage({ id: 'member.coupon.toCertify', defaultMessage: '验证' })}
              </Button>
            </CommonImageBackground>
          </ScrollView>
        )}
      </RecordView>
      <Loading toast visible={isVerifying} />
    </PageContainer>
  );
}

const styles = createStyle({
  picture: { justifyContent: 'flex-end', paddingHorizontal: 24, paddingTop: 160, paddingBottom: 32 },
  title: { text: 'display', marginBottom: 20, color: '$white' },
  field: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  note: { text: 'small', marginTop: 6, marginBottom: 14, color: '$primaryBackground' },
  button: { marginTop: 24 },
});
