/*
 * Shows the campaign's description over a banner picture and decides, when the user presses the
 * button, which screen comes next. The press passes the login wrapper, then the certification
 * check, then a new lookup of the participation. An active discount only gives a message, a joined
 * one offers the activation, and otherwise the flight offer decides whether the user selects a
 * route or goes straight to the confirmation. The route parameters go on unchanged, so a route
 * from the campaign's link reaches the later screens.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { useWithLogin } from '@/app/shell/use-with-login';
import { CommonImage } from '@/components/image/common-image';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { RichTextBlock } from '@/components/rich-text/html-content-view';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, useFrontCheck, useLeave } from '@/platform/navigation';
import { fetchActivityDetail, fetchFlights } from '@/services/regional';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { formatHtmlString } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { CERTIFY_FIRST, getParticipation, regionParams } from '../region';
import { useCertificationCheck } from '../use-certification-check';

export const params = regionParams;

/** Describes the campaign for discounted regional flights, and lets the user join. */
export default function RAactivity() {
  const { formatMessage } = useIntl();
  const isCertified = useCertificationCheck();
  const withLogin = useWithLogin();
  const route = useRouteParams(params);
  const { campaignId, playInstanceId, executeType } = route;
  const detail = useRecord(fetchActivityDetail, { campaignId }, { showsCached: true });
  const tip = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  const leave = useLeave();
  const isInFront = useFrontCheck();
  const [join, isJoining] = useSubmit(async () => {
    // Comes before the lookup, so a user without a certification ends here and no participation is
    // requested.
    if (!(await isCertified(formatMessage(CERTIFY_FIRST)))) return;
    // Requests the record on each press, because the next screens may have changed it.
    const record = await getParticipation({ campaignId, playInstanceId });
    // The user may have gone back meanwhile.
    if (!isInFront()) return;
    // If the lookup rejects, none of these branches runs. A failed request therefore can't pass
    // for a user who hasn't joined yet.
    if (record.status === 'ACTIVE') {
      errorModal(
        tip,
        formatMessage({ id: 'coupons.region.isActive', defaultMessage: '您已经参与并激活了该优惠！' }),
      );
    } else if (record.status === 'JOINED') {
      showConfirmDialog(
        tip,
        formatMessage({ id: 'coupons.region.isJoined', defaultMessage: '您已经参与成功，请去激活优惠机票' }),
        () => NavigationService.navigate('RAactivate', route),
        { okText: formatMessage({ id: 'coupons.region.activate', defaultMessage: '去激活' }) },
      );
    } else {
      // The default covers an answer without `flightInfos`. With `canChooseFlight` true and two
      // flights the user goes to `RAselect`; with true and an empty list, or false and two
      // flights, to `RAconfirm`.
      const { canChooseFlight, flightInfos = [] } = await fetchFlights({ playInstanceId, executeType });
      const next = canChooseFlight && flightInfos.length > 0 ? 'RAselect' : 'RAconfirm';
      // The offer was a second wait after the check with `isInFront`, so the navigation goes
      // through `leave` instead of running directly.
      leave(() => NavigationService.navigate(next, route));
    }
  });

  return (
    <PageContainer title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
      <View style={styles.page}>
        <CommonImage source={require('@/images/regional-airline/activity-bg.png')} style={styles.picture} />
        <RecordView record={detail}>
          {({ playDesc = '' }) => (
            <PageScroll contentStyle={styles.content}>
              <Section title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
                <RichTextBlock content={formatHtmlString(playDesc.replaceAll('\n', '<br/>'))} />
              </Section>
            </PageScroll>
          )}
        </RecordView>
      </View>
      <FootBar>
        <Button type="primary" capsule loading={isJoining} onPress={withLogin(join)}>
          {formatMessage({ id: 'coupons.region.join', defaultMessage: '立即参与' })}
        </Button>
      </FootBar>
    </PageContainer>
  );
}

/**
 * The picture is out of the layout and takes 43.7 % of its width as height, about 175 for a width
 * of 400. The content starts at 140, so its first section overlaps the lower edge of the picture.
 */
const styles = createStyle({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', aspectRatio: 1 / 0.437 },
  content: { padding: 12, paddingTop: 140 },
});
