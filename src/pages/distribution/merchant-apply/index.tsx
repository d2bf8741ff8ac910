/*
 * Loads the user's application, the platform's settings and the categories, then shows the
 * application form and sends it. ApplyForm is mounted only with loaded content, so it can take its
 * initial values from the stored application. Submitting runs in steps: confirm checks the
 * agreements and asks the user, and send then posts the values and leaves for the MerchantAudit
 * screen. Fields that aren't on screen are added just before sending.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiItemMerchantSettledConfigQuery, postApiItemMerchantMerchantApply } from '@/services/item';
import type { ApplyDetail } from '@/services/types/merchant';
import type { Id } from '@/services/types/query';
import { SETTLE_APPLY_STATUS } from '@/utils/constants/merchant';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import {
  agreementsOf,
  formatSubmitInfo,
  getApplication,
  getCategoryList,
  type MerchantValues,
  toValues,
} from '../merchant-application';
import { MERCHANT_SECTIONS } from '../merchant-fields';
import { Agreements } from './agreements';
import { ApplyRows } from './apply-rows';

/**
 * The three requests run in parallel, and if one fails the whole record fails. The form needs all
 * of them at once: the settings choose the rows, and the categories are needed to convert the
 * stored values.
 */
async function getFormContent() {
  const [detail, config, categories] = await Promise.all([
    getApplication(),
    getApiItemMerchantSettledConfigQuery(),
    getCategoryList(),
  ]);
  return { detail, config, categories };
}

type FormContent = Awaited<ReturnType<typeof getFormContent>>;

/** Sends an application to sell in the mall, or corrects a rejected one. */
export default function MerchantApply() {
  const { formatMessage } = useIntl();
  const content = useRecord(getFormContent, {});
  return (
    <FormPage title={formatMessage({ id: 'merchant.apply.applyMerchant', defaultMessage: '申请入驻' })}>
      <RecordView record={content}>{found => <ApplyForm {...found} />}</RecordView>
    </FormPage>
  );
}

function ApplyForm({ detail, config, categories }: FormContent) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // Without an earlier application, detail is undefined and the form starts without initial
  // values.
  const form = useForm<MerchantValues>(detail && toValues(detail, categories));
  // Set by the licence row. Submit is disabled meanwhile, since the values wouldn't contain the
  // new picture yet.
  const [isUploading, setIsUploading] = useState(false);
  // Starts empty even when correcting an application, so the agreements have to be accepted again.
  const [agreed, setAgreed] = useState<Id[]>([]);
  const agreements = agreementsOf(config);

  /** Returns the stored values of fields that the form doesn't show. An update without them would delete them. */
  function getHiddenValues() {
    // Tests for the key and not for a value, so a shown field that the user has emptied counts as
    // shown and doesn't get its old value back.
    const shown = form.getFieldsValue();
    const hidden = MERCHANT_SECTIONS.flatMap(({ fields }) => fields).filter(({ name }) => !(name in shown));
    return Object.fromEntries(hidden.map(({ name }) => [name, form.values[name]]));
  }

  const [send, isSending] = useSubmit(async (values: MerchantValues) => {
    // The review can end at any time and change the record, so this only compares the values of an application under review.
    const isUnderReview = detail?.authentication?.auditStatus === SETTLE_APPLY_STATUS.audit;
    // For a first application detail is undefined and the snapshot is "{}", so a record that
    // exists afterwards differs from it. For a rejected one the whole record is compared, so a new
    // status is enough even if the user changed no value.
    const snapshotOf = (found: ApplyDetail = {}) => JSON.stringify(isUnderReview ? toValues(found) : found);
    // Reads the application again and compares it with the one the form was opened with. Both
    // sides must go through snapshotOf, or they would differ by format alone.
    const hasArrived = async () => snapshotOf(await getApplication()) !== snapshotOf(detail);
    const showApplication = () => NavigationService.replaceFlow(['MerchantApply'], 'MerchantAudit', {});
    await sendOnce(() => postApiItemMerchantMerchantApply(formatSubmitInfo(values, detail)), {
      text: formatMessage({ id: 'merchant.apply.look', defaultMessage: '查看申请' }),
      show: showApplication,
      hasArrived,
    });
    // Reached only if sendOnce resolves. If it rejects, the user stays on the form with the values
    // intact.
    leave(showApplication);
  });

  async function confirm(values: MerchantValues) {
    // Finds the first agreement that isn't accepted yet. With agreements 1, 2 and 3 and only 1
    // accepted, the message names 2, and 3 comes up at the next attempt.
    const missing = agreements.find(({ id }) => !agreed.includes(id));
    if (missing) {
      errorModal(
        formatMessage(
          { id: 'merchant.apply.agreementTitle', defaultMessage: '您尚未同意{title}' },
          { title: missing.title },
        ),
      );
      return;
    }
    // The order of the spread matters: the hidden values go first, so what the user entered wins
    // if a name is in both.
    showConfirmDialog(
      formatMessage({ id: 'merchant.apply.confirmSubmitApply', defaultMessage: '确认提交申请？' }),
      formatMessage({
        id: 'merchant.apply.confirmSubmitResult',
        defaultMessage: '审核通过后将为您开通商家权限',
      }),
      () => send({ ...getHiddenValues(), ...values }),
      {
        okText: formatMessage({ id: 'common.modal.confirmBtn', defaultMessage: '确认' }),
        activeOk: true,
      },
    );
  }

  return (
    <View style={styles.page}>
      <Text style={styles.notice}>
        {formatMessage({
          id: 'merchant.apply.titleContentText',
          defaultMessage:
            '尊敬的Quillon在线商城用户，我们为您提供平台开店服务，如需在平台开店，请详细填写相关信息，提交将在7个工作日内审核完成。感谢您的信任与支持。',
        })}
      </Text>
      <ApplyRows form={form} config={config} categories={categories} onUploading={setIsUploading} />
      <Agreements agreements={agreements} agreed={agreed} onChange={setAgreed} />
      <form.Submit disabled={isUploading} onSubmit={confirm} style={styles.submit}>
        {formatMessage({ id: 'merchant.apply.submit', defaultMessage: '提交' })}
      </form.Submit>
      <Loading toast visible={isSending} />
    </View>
  );
}

const styles = createStyle({
  page: { gap: 12 },
  notice: {
    text: 'small',
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$noticeBackground',
    color: '$noticeText',
  },
  submit: { marginTop: 12 },
});
