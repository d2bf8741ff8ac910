/** Amounts are calculated in cents, to avoid rounding errors. The app gets yuan. */
export const toCents = (yuan: number | string = 0) => Math.round(Number(yuan) * 100);
export const toYuan = (cents: number) => cents / 100;

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
