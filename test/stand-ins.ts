import '@/platform/stand-ins';
import type { StandIns } from '@/platform/stand-ins';

/** Controls of the simulated phone and third-party services. */
export const { standIns } = globalThis as unknown as { standIns: Required<StandIns> };
