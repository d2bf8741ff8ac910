/*
 * Loads the sign-up fields of a campaign, draws a row for each and sends the filled form. The
 * outer component loads them, and the form is mounted once the answer is there, because its
 * initial values are computed from the fields. Submitting checks the fields, builds the request,
 * sends it along with a way to find out whether it arrived, and then moves on to the list of
 * sign-ups. The submit button is disabled while a file is still uploading.
 */
import { useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { SubmitButton } from '@/components/form/submit';
import { useForm } from '@/components/form/use-form';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { justBefore, mayBeSince } from '@/platform/china-time';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchFormInfo, fetchSignupList, joinCampaign } from '@/services/sign-up';
import type { SignUpField, SignUpPlayInfo } from '@/services/types/sign-up';
import { showSavedToast } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { recruitParams } from '../recruit/campaign';
import { SkyPage } from '../recruit/sky-page';
import { initialValueOf, isKnown, type SignUpValues, transformData } from './answers';
import { FormRow } from './form-row';

export const params = recruitParams;

const getFields = async (playInstanceId: string) => {
  const { signUpFormInfo = [] } = await fetchFormInfo({ playInstanceId, formGroup: 'SIGN_UP' });
  // Unknown kinds are dropped before the form is built, so they get no initial value and don't
  // appear in the request.
  return signUpFormInfo.filter(isKnown);
};

/**
 * Looks among the first ten records for one that may have been created after `since`. No records
 * means no sign-up.
 */
async function hasSignedUp(playInstanceId = '', since: number) {
  const { data = [] } = await fetchSignupList({ playInstanceId, pageNo: 1, pageSize: 10 });
  return data.some(({ createdAt }) => mayBeSince(since, createdAt));
}

export default function SignUpRecruitForm() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { playInstanceId } = useRouteParams(params);
  const fields = useRecord(getFields, playInstanceId);
  return (
    <SkyPage title={formatMessage({ id: 'coupons.recruit.form', defaultMessage: '报名信息' })}>
      <RecordView record={fields} empty={null} notFound={reason => <StartOver text={reason} />}>
        {answer => <SignUpForm fields={answer} />}
      </RecordView>
    </SkyPage>
  );
}

function SignUpForm({ fields }: { fields: SignUpField[] }) {
  const { formatMessage } = useIntl();
  const route = useRouteParams(params);
  const leave = useLeave();
  // Keyed by `formId`, so two fields with the same id would share one value, starting with the
  // default of the later one.
  const form = useForm<SignUpValues>(
    Object.fromEntries(fields.map(field => [field.formId, initialValueOf(field)])),
  );
  // A form can have several fields for pictures and videos.
  const [uploads, setUploads] = useState(0);
  // Counts from the previous state, since uploads can start and end close together: two running
  // uploads give 2, and the button stays disabled until both have reported their end.
  const countUpload = (running: boolean) => setUploads(count => count + (running ? 1 : -1));

  const [signUp, isSending] = useSubmit(async () => {
    const { values } = await form.submitFields();
    // Stops here without values, so nothing is sent for a form that didn't pass its rules.
    if (!values) return;
    // These two are taken out of the rest because they travel differently: the invite code inside
    // the `playInfo` JSON, the instance id as a number.
    const { inviteCode, playInstanceId, ...campaign } = route;
    const playInfo: SignUpPlayInfo = {
      formGroup: 'SIGN_UP',
      // The back end expects empty fields, too.
      formSubmitParams: transformData(form.getFieldsValue()),
      inviteCode,
    };
    // Taken before sending, so that a record created by this very request counts as new in
    // `hasSignedUp`. A time taken afterwards could miss it.
    const since = justBefore();
    await sendOnce(
      () =>
        joinCampaign({
          ...campaign,
          playInstanceId: Number(playInstanceId),
          playInfo: JSON.stringify(playInfo),
        }),
      {
        text: formatMessage({ id: 'coupons.recruit.look', defaultMessage: '查看报名记录' }),
        show: () => NavigationService.replaceFlow(['SignUpRecruitForm'], 'SignUpRecruitSignupList', route),
        hasArrived: () => hasSignedUp(playInstanceId, since),
      },
    );
    showSavedToast(formatMessage({ id: 'coupons.recruit.signedUp', defaultMessage: '报名成功' }), 2, () =>
      leave(() => NavigationService.push('SignUpRecruitSignupList', route)),
    );
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <form.Card labelWidth={96} errorSeconds={2}>
          {fields.map(field => (
            <FormRow key={field.formId} form={form} field={field} onUploading={countUpload} />
          ))}
        </form.Card>
      </ScrollView>
      <FootBar>
        <SubmitButton disabled={uploads > 0} onPress={signUp} style={styles.submit}>
          {formatMessage({ id: 'coupons.recruit.submit', defaultMessage: '提交' })}
        </SubmitButton>
      </FootBar>
      <Loading toast visible={isSending} />
    </>
  );
}

const styles = createStyle({
  content: { flexGrow: 1, padding: 12 },
  submit: { marginTop: 0 },
});
