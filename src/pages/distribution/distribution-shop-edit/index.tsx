/*
 * Lets distributors change the logo, name and description of their shop. The shop is loaded first,
 * and RecordView renders ShopForm with the shop it found, or NoShop if there is none. The form
 * starts from the loaded values, and submitting sends them back together with the shop's id.
 */
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { putApiDistributeShopUpdate } from '@/services/distribution';
import type { DistributorShop } from '@/services/types/distribution';
import { showSavedToast } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { getShop } from '../get-shop';
import { NoShop } from '../no-shop';
import { LogoUpload } from './logo-upload';

export default function DistributionShopEdit() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // The query is empty, as this screen gets no shop id from its route.
  const shop = useRecord(getShop, {}, { isOnShow: false });
  return (
    <FormPage title={formatMessage({ id: 'distribution.shopEdit.shopInfo', defaultMessage: '店铺资料' })}>
      <RecordView record={shop} empty={<NoShop />}>
        {found => <ShopForm shop={found} />}
      </RecordView>
    </FormPage>
  );
}

/**
 * A component of its own, because useForm needs the loaded shop for its first values and a hook
 * can't be called conditionally in the parent. The name is required and has at most 10 characters;
 * the description is optional and has at most 20.
 */
function ShopForm({ shop: { id = 0, logo, name, desc } }: { shop: DistributorShop }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The id is left out, since no field edits it. It is added again on submit.
  const form = useForm<{ logo?: string; name: string; desc?: string }>({ logo, name, desc });
  return (
    <>
      <form.Card>
        <form.Control name="logo">{control => <LogoUpload {...control} />}</form.Control>
        <form.Text
          name="name"
          label={{ id: 'distribution.shopEdit.shopName', defaultMessage: '店铺名称' }}
          placeholder={{ id: 'distribution.shopEdit.noShopName', defaultMessage: '暂未设置' }}
          required={{ id: 'distribution.shopEdit.shopNameRequire', defaultMessage: '请设置店铺名称' }}
          rules={{
            max: 10,
            message: {
              id: 'distribution.shopEdit.shopNameLimit',
              defaultMessage: '店铺名称不能超过10个字符',
            },
          }}
        />
        <form.Text
          name="desc"
          label={{ id: 'distribution.shopEdit.shopDesc', defaultMessage: '店铺描述' }}
          placeholder={{ id: 'distribution.shopEdit.noShopDesc', defaultMessage: '请输入20个字符以内的描述' }}
          rules={{
            max: 20,
            message: { id: 'distribution.shopEdit.noShopDesc', defaultMessage: '请输入20个字符以内的描述' },
          }}
        />
      </form.Card>
      <form.Submit
        onSubmit={async values => {
          // If the update fails, the rejection skips the toast, and the user stays on the form.
          // leave is handed to the toast instead of being called here.
          await putApiDistributeShopUpdate({ ...values, id });
          showSavedToast(
            formatMessage({ id: 'distribution.shopEdit.success', defaultMessage: '更新成功' }),
            2,
            leave,
          );
        }}
      >
        {formatMessage({ id: 'distribution.shopEdit.ok', defaultMessage: '确认更新' })}
      </form.Submit>
    </>
  );
}
