/*
 * Loads the programme and the shared distributor record, then shows either the status of an
 * existing application or the page for joining. The latter is for users without a status and for
 * those who were refused, whose earlier entries go back into the form. A press on the button
 * passes through the login, the form's checks and the agreement, in this order, before useApply
 * sends anything. Whether recruitment is on, and whether it has conditions, decides how much of
 * the page appears.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { NoData } from '@/app/shell/no-data';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useForm } from '@/components/form/use-form';
import { FootBar } from '@/components/page/foot-bar';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage, useDesignPlace } from '@/design/business-design-page';
import { useDesign } from '@/design/plugin';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeConfigDetailAll } from '@/services/distribution';
import type { DistributorInfo } from '@/services/types/account';
import type { DistributionRecruitment } from '@/services/types/distribution';
import { DISTRIBUTOR_APPLY_CONFIG, DISTRIBUTOR_APPLY_STATUS } from '@/utils/constants/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { normalizeDocumentNumber } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { Application } from '../application';
import { type Applicant, ApplicantRows } from './applicant-rows';
import { Conditions } from './conditions';
import { useApply } from './use-apply';

/** `distributorId` is the distributor who has sent the invitation. */
export const params = { distributorId: text };

/** Describes the programme for distributors, and contains the application form. */
export default function DistributionApply() {
  const { formatMessage } = useIntl();
  const programme = useRecord(getApiDistributeConfigDetailAll, {});
  const distributor = useCommonRecord('distributorInfo');
  const { usePageData } = useDesign();
  // Only the page title is taken from the design here, as Recruitment draws the design itself. The
  // hook has to run before the programme has arrived, hence the fallbacks for a missing answer and
  // a missing page.
  const { page } = usePageData(useDesignPlace({ path: programme.answer?.recruitUrl ?? '' })) ?? {};
  // The nesting gives the inner function both answers, which the choice needs. A refused user gets
  // the form again at once, so this page doesn't show the auditFail state of Application.
  return (
    <PageContainer
      title={
        page?.title ||
        page?.name ||
        formatMessage({ id: 'distribution.apply.distributorApply', defaultMessage: '分销员申请' })
      }
    >
      <RecordView record={programme}>
        {recruitment => (
          <RecordView record={distributor}>
            {info =>
              info.status && info.status !== DISTRIBUTOR_APPLY_STATUS.auditFail ? (
                <Application {...info} />
              ) : (
                <Recruitment recruitment={recruitment} distributor={info} />
              )
            }
          </RecordView>
        )}
      </RecordView>
    </PageContainer>
  );
}

interface RecruitmentProps {
  recruitment: DistributionRecruitment;
  /** The user's previous application, if any. */
  distributor: DistributorInfo;
}

function Recruitment({ recruitment, distributor }: RecruitmentProps) {
  const { formatMessage } = useIntl();
  // Undefined if the user came without an invitation; the request then has no parentId.
  const { distributorId } = useRouteParams(params);
  const withLogin = useWithLogin();
  // Takes the record from before the application. useApply compares it with the back end's record
  // to find out whether the application has arrived.
  const apply = useApply(distributor);
  const [isAgreed, agree] = useState(false);

  const { recruitUrl, recruitStatus, hasRecruitThreshold } = recruitment;
  const isOpen = recruitStatus === DISTRIBUTOR_APPLY_CONFIG.ON;
  // The conditions, the personal fields and the agreement all depend on this. If
  // hasRecruitThreshold is off, thresholds that are still in the record are ignored, and joining
  // takes no input.
  const hasConditions = isOpen && !!hasRecruitThreshold;
  // Turns false, null and undefined into an empty list, so that fields.length can be read below.
  const fields = (hasConditions && recruitment.userInfoTypeThreshold) || [];
  // Only the first agreement counts. Undefined means that there is no checkbox and that join
  // doesn't ask for consent.
  const agreement = hasConditions ? recruitment.agreementsThreshold?.[0] : undefined;

  // Goes into the request as well, where it marks an application that follows a refusal.
  const isRepeat = distributor.status === DISTRIBUTOR_APPLY_STATUS.auditFail;
  // Stays undefined for a first application. The type is Partial because the earlier programme may
  // have asked for other fields.
  const refused = isRepeat ? (distributor.applyRecord?.distributor as Partial<Applicant>) : undefined;
  const form = useForm<Applicant>(refused);
  // If the user logs in on this page, adds the previous application, but keeps the input.
  useEffect(() => form.setFieldsValue({ ...refused, ...form.values }), [form, refused]);

  // The fields are checked before the agreement, so a user with both problems hears about the
  // fields first. The login wraps the whole function, so neither check runs outside it. isSending
  // drives the loading toast at the end of the page.
  const [join, isSending] = useSubmit(
    withLogin(async () => {
      // Without values the function stops here, and the agreement isn't looked at.
      const { values } = await form.submitFields();
      if (!values) return;
      if (agreement && !isAgreed) {
        return Toast.info(
          formatMessage(
            { id: 'distribution.apply.PleaseCheckAgreeButton', defaultMessage: '您尚未同意「{agreement}」' },
            { agreement: agreement.title },
          ),
        );
      }
      // Without a number the spread below adds nothing, so normalizeDocumentNumber isn't called
      // with an empty value. With one, the normalized number replaces the typed text, which works
      // only because it comes after the other values.
      const { idNumber } = values;
      await apply({
        ...values,
        ...(idNumber && { idNumber: normalizeDocumentNumber(idNumber) }),
        isRepeat,
        parentId: distributorId,
      });
    }),
  );

  // Recruitment that is off still shows its designed page if it has one, but without the button.
  // This return has to stay below the hooks, because React expects the same hooks in every render.
  if (!isOpen && !recruitUrl) return <NoData />;
  // The checkbox is in the footer with the button, outside the scrolling part, so the user sees it
  // without reaching the end of the page.
  return (
    <>
      <PageScroll contentStyle={styles.page}>
        {recruitUrl ? (
          <View>
            <BusinessDesignPage path={recruitUrl} currentPageName="分销员申请" isBlock />
          </View>
        ) : null}
        <View style={styles.application}>
          {hasConditions ? <Conditions {...recruitment} /> : null}
          {fields.length ? <ApplicantRows form={form} fields={fields} /> : null}
        </View>
      </PageScroll>
      {isOpen ? (
        <FootBar
          top={
            agreement ? (
              <Checkbox checked={isAgreed} onChange={agree}>
                <Agreement {...agreement} />
              </Checkbox>
            ) : null
          }
        >
          <Button type="primary" onPress={join}>
            {formatMessage({ id: 'distribution.apply.immediatelyToJoin', defaultMessage: '立即加入' })}
          </Button>
        </FootBar>
      ) : null}
      <Loading toast visible={isSending} />
    </>
  );
}

/**
 * The link is a Text within a Text, so both parts flow as one line and a long title is cut off at
 * its end. The empty default gives the message a string when the agreement has no title.
 */
function Agreement({ id, title = '' }: { id?: number; title?: string }) {
  const { formatMessage } = useIntl();
  return (
    <Text numberOfLines={1} style={styles.agreement}>
      {formatMessage({
        id: 'distribution.apply.HaveReadItAndFullyAgreeToAcceptIt',
        defaultMessage: '我已阅读并完全同意接受',
      })}
      <Text
        role="link"
        onPress={() => NavigationService.navigate('Article', { articleId: id })}
        style={styles.link}
      >
        {formatMessage({ id: 'app.login.articleTitle', defaultMessage: '《{title}》' }, { title })}
      </Text>
    </Text>
  );
}

const styles = createStyle({
  page: { paddingBottom: 24 },
  application: { gap: 12, paddingHorizontal: 12 },
  agreement: { text: 'note', flex: 1 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
