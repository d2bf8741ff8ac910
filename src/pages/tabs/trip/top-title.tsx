import { View } from 'react-native';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { RecordView } from '@/app/shell/record-view';
import { PureImage } from '@/components/image/pure-image';
import { FormattedMessage } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** Greets the member above the trips. */
export function TopTitle() {
  const member = useCommonRecord('memberInfo');
  return (
    <View style={styles.card}>
      <PureImage source={require('@/images/trip/plane.png')} style={styles.plane} />
      <RecordView record={member} inline>
        {({ memberName, memberMobile, verifyStatus }) => (
          <Greeting name={memberName || memberMobile} isVerify={verifyStatus === 'SUCCESS'} />
        )}
      </RecordView>
    </View>
  );
}

const Greeting = ({ name, isVerify }: { name?: string; isVerify: boolean }) => (
  <>
    <FormattedMessage id="app.trip.hello" defaultMessage="Hi！{name}" values={{ name }} style={styles.name} />
    {isVerify ? (
      <FormattedMessage
        id="app.trip.greeting"
        defaultMessage="尊贵的Korvana会员，祝您出行愉快！"
        style={styles.text}
      />
    ) : (
      <FormattedMessage
        id="app.trip.notCertified"
        defaultMessage="您还未认证会员，认证后可以查看行程概述"
        style={styles.text}
      />
    )}
    {isVerify ? null : (
      <Button
        type="primary"
        capsule
        size="small"
        onPress={() => NavigationService.navigate('CreateCertification')}
        style={styles.certify}
      >
        <FormattedMessage id="app.member.certifyNow" defaultMessage="前往认证" />
      </Button>
    )}
  </>
);

const styles = createStyle({
  card: { marginTop: 20, marginHorizontal: 12, padding: 16, borderRadius: 12, backgroundColor: '$white' },
  plane: { position: 'absolute', top: -40, right: 0, width: 143, height: 129 },
  name: { text: 'figure', maxWidth: '65%', color: '$primaryColor' },
  text: { text: 'note', maxWidth: '62%', marginTop: 4 },
  certify: { width: 100, marginTop: 12 },
});
