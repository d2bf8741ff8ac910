import { Empty } from '@/app/shell/empty';

const picture = { img: require('@/images/empty/income.png'), width: 160, height: 160 };

/** Empty state for income and withdrawals. */
export const NoMoney = ({ label }: { label: string }) => <Empty imgOpt={picture} emptyLabel={label} />;
