/*
 * Shows one button that adds a passenger as a beneficiary or removes them, depending on
 * `isBeneficiary`. Adding first requests a check, shows the message from its answer and, once the
 * user agrees, sends the rest of that answer back. Removing asks with a fixed text and makes its
 * only request after the user agrees. The component keeps no copy of the status, so the button
 * changes only when the parent passes a new passenger.
 */
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { useFrontCheck } from '@/platform/navigation';
import { checkBeneficiary, removeBeneficiary, setBeneficiary } from '@/services/travellers';
import type { BeneficiaryCheck, MemberPassenger } from '@/services/types/traveller';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { Action } from '../saved-records';

interface BeneficiaryActionProps {
  passenger: MemberPassenger;
  onChange: () => void;
}

/**
 * Other values, such as 'N', 'ONESELF' or undefined, lead to the button for adding. The type is
 * `unknown[]` so that `includes` accepts a value of any type.
 */
const BENEFICIARY_VALUES: unknown[] = ['Y', 'true', true];

/** Adds or removes a passenger as a beneficiary. Both ask first, because they take effect later. */
export function BeneficiaryAction({
  passenger: { id = '', isBeneficiary },
  onChange,
}: BeneficiaryActionProps) {
  const { formatMessage } = useIntl();
  const isInFront = useFrontCheck();
  const title = formatMessage({ id: 'trade.address.hint', defaultMessage: '提示' });

  const [add, isAdding] = useSubmit(async (check: BeneficiaryCheck) => {
    await setBeneficiary({ ...check, isBeneficiary: 'Y' });
    // Reached only if the request succeeded, because a rejected `await` skips it.
    onChange();
  });
  const [askToAdd, isChecking] = useSubmit(async () => {
    // Separates the text for the dialog from the fields that `setBeneficiary` needs. Without a
    // message no dialog opens, and the passenger stays as they were.
    const { beneficiaryResDO, ...check } = await checkBeneficiary({ id });
    // The user may have gone back meanwhile.
    if (!beneficiaryResDO?.message || !isInFront()) return;
    showConfirmDialog(title, beneficiaryResDO.message, () => add(check), {
      okText: formatMessage({ id: 'flights.beneficiary.goOn', defaultMessage: '继续设置' }),
      activeOk: true,
    });
  });
  const [drop, isDropping] = useSubmit(async () => {
    await removeBeneficiary({ id });
    onChange();
  });
  const askToDrop = () =>
    showConfirmDialog(
      title,
      formatMessage({
        id: 'flights.beneficiary.askToDrop',
        defaultMessage: '取消后将不再享受受益人权益，且重新添加时，不会立即生效',
      }),
      drop,
      {
        okText: formatMessage({ id: 'flights.beneficiary.dropAnyway', defaultMessage: '继续' }),
        activeOk: true,
      },
    );

  return (
    <>
      {BENEFICIARY_VALUES.includes(isBeneficiary) ? (
        <Action icon="icon-huiyuan" onPress={askToDrop}>
          {formatMessage({ id: 'flights.beneficiary.drop', defaultMessage: '取消受益人' })}
        </Action>
      ) : (
        <Action icon="icon-huiyuan" onPress={askToAdd}>
          {formatMessage({ id: 'flights.beneficiary.add', defaultMessage: '设为受益人' })}
        </Action>
      )}
      <Loading toast visible={isAdding || isChecking || isDropping} />
    </>
  );
}
