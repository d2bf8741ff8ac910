import { Text } from 'react-native';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { useForUsers } from '@/app/shell/use-for-users';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { fetchActivityDetail, fetchActivityInfo, fetchFlights } from '@/services/regional';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { joinedRoute, regionParams } from '../region';

export const params = regionParams;

/** Flights of a region at a discount: what it is, and the way in. */
export default function RAactivity() {
  const { formatMessage } = useIntl();
  const { learn } = useCommonData();
  const forUsers = useForUsers();
  const route = useRouteParams(params);
  const { campaignId, playInstanceId, executeType } = route;
  const detail = useRecord(fetchActivityDetail, { campaignId }, { showsLast: true });
  const tip = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  const [join, isJoining] = useSubmit(async () => {
    const member = await learn('memberInfo');
    if (!member) return;
    if (member.verifyStatus !== 'SUCCESS') {
      showConfirmDialog(
        tip,
        formatMessage({
          id: 'coupons.region.certifyFirst',
          defaultMessage: '很抱歉，您暂未成为Korvana会员，请认证后参照机票优惠活动！',
        }),
        () => certificationIntercept(),
        { okText: formatMessage({ id: 'coupons.region.certify', defaultMessage: '去认证' }) },
      );
      return;
    }
    // Asked for at each press: it may have changed on the pages after this one.
    const record = (await fetchActivityInfo({ campaignId, playInstanceId })) ?? {};
    if (record.status === 'ACTIVE') {
      errorModal(
        tip,
        formatMessage({ id: 'coupons.region.isActive', defaultMessage: '您已经参与并激活了该优惠！' }),
      );
    } else if (record.status === 'JOINED') {
      showConfirmDialog(
        tip,
        formatMessage({ id: 'coupons.region.isJoined', defaultMessage: '您已经参与成功，请去激活优惠机票' }),
        () => NavigationService.navigate('RAactivate', { ...route, ...joinedRoute(record) }),
        { okText: formatMessage({ id: 'coupons.region.activate', defaultMessage: '去激活' }) },
      );
    } else {
      const { canChooseFlight, flightInfos = [] } = await fetchFlights({ playInstanceId, executeType });
      if (canChooseFlight && flightInfos.length > 0) NavigationService.navigate('RAselect', route);
      else NavigationService.navigate('RAconfirm', route);
    }
  });

  return (
    <PageContainer title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
      <RecordView record={detail}>
        {({ playDesc }) => (
          <PageScroll contentStyle={styles.content}>
            <Section title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
              <Text style={styles.words}>{playDesc}</Text>
            </Section>
          </PageScroll>
        )}
      </RecordView>
      <FootBar>
        <Button type="primary" capsule loading={isJoining} onPress={forUsers(join)}>
          {formatMessage({ id: 'coupons.region.join', defaultMessage: '立即参与' })}
        </Button>
      </FootBar>
    </PageContainer>
  );
}

const styles = createStyle({ content: { padding: 12 }, words: { text: 'body', lineHeight: 24 } });
