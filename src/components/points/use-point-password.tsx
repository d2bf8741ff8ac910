import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePersistFn } from '@/platform/use-persist-fn';
import { CheckPointPassword } from './check-point-password';
import { SetPointPassword } from './set-point-password';

/**
 * Asks for the password for paying with points, or lets the member set one first. `onPassword` receives its digest and
 * whether it is new:
 *
 *     const password = usePointPassword(digest => pay(digest));
 *
 *     <Button onPress={password.ask}>提交订单</Button>
 *     {password.sheet}
 */
export function usePointPassword(onPassword: (digest: string, isNew: boolean) => void) {
  const common = useCommonData();
  const [sheet, setSheet] = useState<'check' | 'set'>();
  const close = () => setSheet(undefined);
  // Calls the current `onPassword`: the order may have changed during the request.
  const complete = usePersistFn((digest: string, isNew: boolean) => {
    // The user has closed the sheet in the meantime.
    if (!sheet) return;
    close();
    onPassword(digest, isNew);
  });
  return {
    async ask() {
      // The cached data may be outdated, for example if the password was set on another phone.
      const force = !common.memberInfo?.payPassword;
      const member = await common.getOrFetch('memberInfo', { force });
      if (member) setSheet(member.payPassword ? 'check' : 'set');
    },
    sheet: (
      <>
        <CheckPointPassword
          visible={sheet === 'check'}
          memberId={common.memberInfo?.id}
          onClose={close}
          onPassed={digest => complete(digest, false)}
        />
        <SetPointPassword
          visible={sheet === 'set'}
          onClose={close}
          onSet={digest => complete(digest, true)}
        />
      </>
    ),
  };
}
