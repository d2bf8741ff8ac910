import { FormPage } from '@/components/form/form-page';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';

/** For documents that a refund needs. They can't be submitted here yet. */
export default function SubmitInfo() {
  const { formatMessage } = useIntl();
  return (
    <FormPage
      title={formatMessage({ id: 'tickets.submitInfo.title', defaultMessage: '资料填写' })}
      foot={
        <Button type="primary" capsule>
          <FormattedMessage id="tickets.submitInfo.submit" defaultMessage="提交上传材料" />
        </Button>
      }
    />
  );
}
