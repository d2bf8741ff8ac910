import { useState } from 'react';
import { Text, View } from 'react-native';
import { SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Overlay } from '@/kit/overlay/overlay';
import { createStyle } from '@/utils/theme';

/** A warning that is shown first, because fraudsters send links to tickets, too. */
export function FraudNotice() {
  const { formatMessage } = useIntl();
  const [isShown, setIsShown] = useState(true);
  const close = () => setIsShown(false);
  return (
    <Overlay visible={isShown} opacity={0.8} onPress={close} style={styles.layer}>
      <CommonImageBackground
        source={require('@/images/ticket-info/fangzhapian.png')}
        imageStyle={styles.picture}
        style={styles.notice}
      >
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {formatMessage({ id: 'trips.fraud.title', defaultMessage: '谨防诈骗' })}
          </Text>
          <Text style={styles.text}>
            {formatMessage(
              {
                id: 'trips.fraud.text',
                defaultMessage:
                  'Korvana不会以航班取消、退票或改签为由，索要验证码、银行卡密码或要求转账。如有疑问，请拨打{phone}核实。',
              },
              { phone: SERVICE_PHONE },
            )}
          </Text>
        </View>
        <Button type="primary" capsule onPress={close}>
          {formatMessage({ id: 'app.notice.understood', defaultMessage: '我已了解' })}
        </Button>
      </CommonImageBackground>
    </Overlay>
  );
}

const styles = createStyle({
  layer: { alignItems: 'center', justifyContent: 'center' },
  notice: {
    width: 300,
    gap: 16,
    padding: 20,
    paddingTop: 186,
    borderRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  // The picture is as high as the notice at the normal font size.
  picture: { height: 430 },
  words: { minHeight: 172, gap: 8 },
  title: { text: 'figure', color: '$primaryColor', textAlign: 'center' },
  text: { text: 'body', lineHeight: 22 },
});
