import type { DistributionApplicant, DistributorInfo } from '@/services/types/account';
import type { DistributorLevel, DistributorShop } from '@/services/types/distribution';
import { bilingual } from '../../bilingual';
import { completePassenger } from '../flights/travellers';

/** Data of a distributor or applicant. */
export interface Distributor {
  distributor: DistributorInfo;
  /** Time of the application, in milliseconds. */
  appliedAt?: number;
  /** The distributor who invited this one. */
  inviterId?: number;
  /** Undefined for applicants. */
  ownShop?: DistributorShop;
}

type NextId = () => number;

export const TYPES = {
  plain: bilingual({ id: 1, name: '分销员', enableInvite: true }, { name: 'Affiliate' }),
  /** Gets higher rewards. */
  senior: bilingual({ id: 2, name: '资深分销员', enableInvite: true }, { name: 'Senior affiliate' }),
};

/** From low to high. `from` is the required number of orders. */
export const LEVELS: (DistributorLevel & { id: number; from: number })[] = [
  bilingual(
    { id: 1, from: 0, name: '蓝羽分销员', upCondition: '累计推荐10笔订单，升级为银羽分销员' },
    { name: 'Blue feather', upCondition: 'Silver feather after 10 referral orders' },
  ),
  bilingual(
    {
      id: 2,
      from: 10,
      name: '银羽分销员',
      icon: '/pictures/cards/silver-feather.svg',
      upCondition: '累计推荐50笔订单，升级为金羽分销员',
    },
    { name: 'Silver feather', upCondition: 'Gold feather after 50 referral orders' },
  ),
  bilingual(
    { id: 3, from: 50, name: '金羽分销员', icon: '/pictures/cards/gold-feather.svg' },
    { name: 'Gold feather' },
  ),
];

/** Turns an applicant into a distributor with a type and a shop. */
export function makeDistributor(account: Distributor, applicant: DistributionApplicant, nextId: NextId) {
  const id = nextId();
  account.distributor = {
    id,
    status: 'ENABLED',
    realName: applicant.realName,
    distributorType: TYPES.plain,
  };
  account.ownShop = { id: nextId(), distributorId: id, status: 'ENABLED' };
}

/** Reviews an application after half a minute. Applicants must be 16. */
export function reviewApplication(account: Distributor, nextId: NextId, now: number) {
  const { distributor, appliedAt = now } = account;
  if (distributor.status !== 'AUDITING' || now - appliedAt < 30_000) return;
  const applicant = distributor.applyRecord?.distributor ?? {};
  const { age } = completePassenger({ certificateNo: applicant.idNumber });
  if (Number(age) < 16) account.distributor = refused(applicant);
  else makeDistributor(account, applicant, nextId);
}

export const refused = (distributor: DistributionApplicant): DistributorInfo =>
  bilingual(
    {
      status: 'DISAPPROVE',
      reason: '分销员须年满16周岁，请核对身份证号后重新申请',
      applyRecord: { distributor },
    },
    { reason: 'Affiliates must be 16 or older. Please check your ID number and apply again.' },
  );
