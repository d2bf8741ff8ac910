import { postApiMemberWebProfileGetAllBenefitCode } from '@/services/member';
import { useRecord } from '@/utils/hooks/use-record';

async function loadCodes() {
  const { res = [] } = await postApiMemberWebProfileGetAllBenefitCode();
  return res
    .flatMap(({ benefitOpenInfoList = [] }) => benefitOpenInfoList)
    .flatMap(({ benefitCode }) => benefitCode ?? []);
}

/** Fetches the member's benefit codes, which may reduce the price of baggage. */
export const useBenefitCodes = () => useRecord(loadCodes, {});
