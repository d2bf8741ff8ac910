/*
 * Takes the carrier and the tracking number of goods that a buyer sends back, and posts them for
 * one after-sales order. The route names that order; without it, the page shows `SeeAfterSales` in
 * place of the form. On submitting, the form hands its values to `send`, which posts them through
 * `sendOnce` and then leaves for the result screen.
 */
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { postApiTradeReverseBuyerReturn } from '@/services/trade';
import type { LogisticsCarrier } from '@/services/types/trade/after-sales';
import { sendOnce } from '@/utils/send-once';
import { inReturns } from '../in-after-sales';
import { SeeAfterSales } from '../see-after-sales';
import { CarrierSheet } from './carrier-sheet';

export const params = { roid: needed(text) };

/**
 * The keys must match the `name` of each field in the form. The whole carrier is kept, because its
 * row shows the name while the request needs the id and code as well.
 */
interface Shipment {
  serviceProvider: LogisticsCarrier;
  serviceCode: string;
}

/** Form for the carrier and the tracking number of returned goods. */
export default function ReturnDelivery() {
  const { formatMessage } = useIntl();
  // The hooks run before the branch on `roid`, since React needs the same hooks in the same order
  // on each render.
  useLoginOnly();
  const { roid } = useRouteParams(params);
  const title = formatMessage({ id: 'trade.afterSales.returnFlowNumber', defaultMessage: '退货物流单号' });
  // The key gives each order a fresh form. Without it, a change of the route from one order to
  // another would keep the entries made for the first.
  if (roid) return <ShipmentForm key={roid} title={title} roid={roid} />;
  return (
    <PageContainer title={title}>
      <SeeAfterSales />
    </PageContainer>
  );
}

/**
 * The tracking number may hold only Latin letters and digits: 'AB12' passes, 'AB-12' and 'AB 12'
 * don't. Lower case passes too, as `autoCapitalize` merely sets up the keyboard.
 */
function ShipmentForm({ title, roid }: { title: string; roid: string }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const form = useForm<Shipment>();

  async function send({ serviceProvider: { id, code, name }, serviceCode }: Shipment) {
    const resultScreen = inReturns(roid, ['ASDetail', 'ReturnDelivery']);
    // Copies three fields of the carrier, so anything else in its record stays out of the request.
    // The order's id goes out twice, here and as the `id` of the shipment.
    const packageInfo = { reverseOrderId: roid, serviceCode, serviceProvider: { id, code, name } };
    const shipment = { id: roid, packageInfo };
    await sendOnce(
      () => postApiTradeReverseBuyerReturn({ ...shipment, returnMode: 'SELF_DELIVERY' }),
      resultScreen,
    );
    // Reached only if `sendOnce` resolves; a rejection goes to the caller of `send` instead.
    leave(resultScreen.show);
  }
  return (
    <FormPage
      title={title}
      foot={
        <form.Submit onSubmit={send}>
          {formatMessage({ id: 'trade.asApply.submit', defaultMessage: '提交' })}
        </form.Submit>
      }
    >
      <form.Card>
        <form.Choice
          name="serviceProvider"
          label={{ id: 'common.expressCompany.company', defaultMessage: '物流公司' }}
          placeholder={{ id: 'trade.asApply.placeholder', defaultMessage: '请选择' }}
          required={{ id: 'trade.afterSales.pleaseChooseCourierCompany', defaultMessage: '请选择快递公司' }}
          show={({ name }) => name}
        >
          {(row, { value, onChange }) => (
            <CarrierSheet chosen={value} onChoose={onChange}>
              {row}
            </CarrierSheet>
          )}
        </form.Choice>
        <form.Text
          name="serviceCode"
          label={{ id: 'common.expressCompany.trackingCode', defaultMessage: '物流单号' }}
          placeholder={{ id: 'trade.afterSales.pleaseInput', defaultMessage: '请输入' }}
          required={{ id: 'trade.afterSales.pleaseEnterTrackingNumber', defaultMessage: '请输入快递单号' }}
          rules={{
            pattern: /^[\dA-Za-z]+$/,
            message: {
              id: 'trade.afterSales.pleaseEnterCorrectTrackingNumber',
              defaultMessage: '请输入正确的快递单号',
            },
          }}
          fieldProps={{ autoCapitalize: 'characters', autoCorrect: false }}
        />
      </form.Card>
    </FormPage>
  );
}
