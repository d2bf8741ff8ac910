export interface OrderAccount {
  orderStats: { displayOrderStatus: string; quantity: number }[];
}

export const orders = {
  newcomer: (): OrderAccount => ({ orderStats: [] }),
  lin: (): OrderAccount => ({ orderStats: [{ displayOrderStatus: 'PENDING_PAY', quantity: 1 }] }),
};
