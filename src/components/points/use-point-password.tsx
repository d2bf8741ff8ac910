import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePersistFn } from '@/platform/use-persist-fn';
import { CheckPointPassword } from './check-point-password';
import { SetPointPassword } from './set-point-password';

/**
 * Asks for the password for paying by points, or has the member set one first. `onKnown` gets its digest, and
 * whether it was only set now:
 *
 *     const password = usePointPassword(digest => pay(digest));
 *
 *     <Button onPress={password.ask}>提交订单</Button>
 *     {password.sheet}
 */
export function usePointPassword(onKnown: (digest: string, isNew: boolean) => void) {
  const common = useCommonData();
  const [sheet, setSheet] = useState<'check' | 'set'>();
  const close = () => setSheet(undefined);
  // What is paid may have changed while the password was checked.
  const know = usePersistFn((digest: string, isNew: boolean) => {
    // People may have closed the sheet before the answer, and don't want to pay any more.
    if (!sheet) return;
    close();
    onKnown(digest, isNew);
  });
  return {
    async ask() {
      // It may have been set since: on another phone, or although no answer came.
      if (!common.memberInfo?.payPassword) await common.forceRefresh(['memberInfo']);
      if (common.memberInfo?.id) setSheet(common.memberInfo.payPassword ? 'check' : 'set');
    },
    sheet: (
      <>
        <CheckPointPassword
          visible={sheet === 'check'}
          memberId={common.memberInfo?.id}
          onClose={close}
          onPassed={digest => know(digest, false)}
        />
        <SetPointPassword visible={sheet === 'set'} onClose={close} onSet={digest => know(digest, true)} />
      </>
    ),
  };
}
