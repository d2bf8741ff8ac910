import { postApiMemberWebProfileGetAllBenefitCode } from '@/services/member';
import { useRecord } from '@/utils/hooks/use-record';

async function loadCodes() {
  const { res = [] } = await postApiMemberWebProfileGetAllBenefitCode();
  return res
    .flatMap(({ benefitOpenInfoList = [] }) => benefitOpenInfoList)
    .flatMap(({ benefitCode }) => benefitCode ?? []);
}

/** The member's rights, some of which make baggage cheaper. */
export const useBenefitCodes = () => useRecord(loadCodes, {});
