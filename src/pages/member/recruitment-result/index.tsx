/*
 * Shows the outcome of an identity check as a picture and a line of text. The outcome comes from
 * the reply that the previous page handed over or, without one, from the status in the member
 * record. It's passed to RecordView in place of the record's own answer, so the content is drawn
 * from a plain yes or no. Both ways out return to a named page instead of stepping back through
 * the forms.
 */
import { Text, View } from 'react-native';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import type { RecruitmentReply } from '@/services/types/recruitment';
import { RECRUITMENT_RESULT } from '@/utils/constants/member';
import { createStyle } from '@/utils/theme';
import { FollowWechat } from '../follow-wechat';

/** Not read from links, which could show a false result. */
export const params = { result: needed(handedOver<RecruitmentReply>()) };

/**
 * Someone who was certified before counts as successful too. The element type is widened so that
 * includes accepts any string or a missing optResult, which then counts as a failure.
 */
const SUCCESSFUL_RESULTS: (string | undefined)[] = [
  RECRUITMENT_RESULT.VERIFY_SUCCESS,
  RECRUITMENT_RESULT.ALREADY_VERIFY_SUCCESS,
];

/** Shows whether the identity check was successful. */
export default function RecruitmentResult() {
  const { formatMessage } = useIntl();
  const { result } = useRouteParams(params);
  // Read even if there is a result, since hooks can't be called conditionally. Without a result, a
  // missing answer stays missing and doesn't become false, so an unknown member isn't shown as a
  // failure. A loaded member with the status 'UNVERIFIED' gives false.
  const member = useCommonRecord('memberInfo');
  // A reload loses the result, but the member's profile still has the status.
  const outcome = result
    ? SUCCESSFUL_RESULTS.includes(result.optResult)
    : member.answer && member.answer.verifyStatus === 'SUCCESS';
  // The spread keeps the state of the member record, and only its answer is replaced by the
  // outcome. A message in the reply takes precedence over the page's own words, while the picture
  // depends on the outcome alone. A reply with 'ALREADY_VERIFY_SUCCESS' and no message therefore
  // shows the success picture with 认证成功.
  return (
    <PageContainer
      title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}
      onLeftClick={() => NavigationService.returnTo('Home')}
    >
      <PageScroll contentStyle={styles.content}>
        <View style={styles.card}>
          <CommonImage source={require('@/images/logo.png')} style={styles.logo} />
          <RecordView inline record={{ ...member, answer: outcome }}>
            {isSuccessful => (
              <>
                <CommonImage
                  source={
                    isSuccessful ? require('@/images/pay/success.png') : require('@/images/pay/failed.png')
                  }
                  style={styles.picture}
                />
                <Text role="heading" style={styles.words}>
                  {result?.optMsg ||
                    (isSuccessful
                      ? formatMessage({ id: 'member.certification.succeeded', defaultMessage: '认证成功' })
                      : formatMessage({ id: 'member.recruit.failed', defaultMessage: '认证失败' }))}
                </Text>
              </>
            )}
          </RecordView>
          <Button capsule style={styles.home} onPress={() => NavigationService.returnTo('MemberCenter')}>
            {formatMessage({ id: 'member.recruit.home', defaultMessage: '返回首页' })}
          </Button>
        </View>
        <FollowWechat />
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { padding: 12 },
  card: {
    alignItems: 'center',
    gap: 16,
    paddingVertical: 40,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  logo: { width: 195, height: 42, marginBottom: 24 },
  picture: { width: 98, height: 98 },
  words: { text: 'large' },
  home: { minWidth: 132 },
});
