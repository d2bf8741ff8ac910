import { appStorage } from '@/platform/storage';

const KEY = 'paymentsInDoubt';

/**
 * The numbers of payments that were handed to a payment app or a web cashier, and of which nobody has said yet
 * that they failed. The phone keeps them: it may end the app while another one pays.
 */
export async function getPaymentsInDoubt(): Promise<string[]> {
  try {
    return JSON.parse((await appStorage.get(KEY)) ?? '[]');
  } catch {
    return [];
  }
}

export async function setInDoubt(payOrderNo: string | undefined, isInDoubt: boolean) {
  if (!payOrderNo) return;
  const numbers = await getPaymentsInDoubt();
  if (numbers.includes(payOrderNo) === isInDoubt) return;
  const others = numbers.filter(number => number !== payOrderNo);
  // Without room to keep it the payment goes on all the same.
  await appStorage.set(KEY, JSON.stringify(isInDoubt ? [...others, payOrderNo] : others)).catch(() => {});
}
