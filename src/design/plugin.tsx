import { createContext, type ReactNode, useContext } from 'react';
import type { EnvRecord } from '@/app/env/environments';
import { type PluginRecord, plugin, wendle } from '@/app/shell/wendle';

interface DesignProps {
  /** Host of the design site whose pages show; the pages of `host` are loaded when they are first asked for. */
  host?: string;
  scope: string;
}

const DesignContext = createContext<DesignProps>({ scope: 'scope' });
export const useDesign = () => useContext(DesignContext);

function DesignProvider({ children, ...design }: DesignProps & { children?: ReactNode }) {
  return <DesignContext value={design}>{children}</DesignContext>;
}

/** Offers the design site in force to the pages that the back end designs. */
export async function appDesignPlugin(getEnv: () => Promise<EnvRecord>): Promise<PluginRecord> {
  await getEnv();
  return plugin(DesignProvider, { scope: 'scope' }, { refreshHost: (site: DesignProps) => site });
}

/** Shows the pages of another design site from now on. */
export function changeSite(site: Required<DesignProps>) {
  wendle.trigger<DesignProps>('refreshHost', design => ({ ...design, ...site }));
}
