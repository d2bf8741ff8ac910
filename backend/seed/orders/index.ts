export interface OrderAccount {
  orderStats: { displayOrderStatus: string; quantity: number }[];
}

export const orders = {
  newcomer: (): OrderAccount => ({ orderStats: [] }),
};
