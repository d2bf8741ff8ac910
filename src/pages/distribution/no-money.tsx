import { Empty } from '@/app/shell/empty';

const picture = { img: require('@/images/empty/income.png'), width: 160, height: 160 };

/** Stands in place of earnings or withdrawals where there are none. */
export const NoMoney = ({ label }: { label: string }) => <Empty imgOpt={picture} emptyLabel={label} />;
