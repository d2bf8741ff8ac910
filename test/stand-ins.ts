import '@/platform/stand-ins';
import type { StandIns } from '@/platform/stand-ins';

/** What a person does with the phone from outside the app. */
export const { standIns } = globalThis as unknown as { standIns: Required<StandIns> };
