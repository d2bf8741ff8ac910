import type { RenderRequest } from '@/services/types/trade/checkout';

/** What somebody was shown before ordering it. It is ordered at that price or not at all. */
export interface Preview {
  /** Of the contract that it becomes. */
  id: number;
  request: RenderRequest;
  /** In cents. */
  due: number;
  points: number;
}

const KEPT = 20;

export const keepPreview = (previews: Preview[], preview: Preview) =>
  [preview, ...previews.filter(({ id }) => id !== preview.id)].slice(0, KEPT);
