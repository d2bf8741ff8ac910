import { createContext, type ReactNode, useContext, useState } from 'react';
import { create } from 'zustand';
import type { EnvRecord } from '@/app/env/environments';
import { type PluginRecord, plugin } from '@/app/shell/wendle';
import { getDesignData, getDesignPages } from '@/services/design';
import type { DesignPageInfo } from '@/services/types/design';
import { B2C_BUSINESS_TYPE } from '@/utils/constants/business-types';
import { type DesignPageData, designRequest, formatDesignData } from './design-data';

/** Names a designed page. */
export interface DesignPlace {
  path: string;
  /** The design site: a kind of business. */
  scope: string;
  /** With its "?". */
  search?: string;
  /** The editor's draft, which isn't kept. */
  preview?: boolean;
}

const keyOf = ({ scope, path, search = '' }: DesignPlace) => `${scope}@${path}@${search}`;

/** What the app knows of the pages that the back end designs. A site's list loads when a page first needs it. */
function createDesign(hostOf: (scope: string) => string) {
  const lists = new Map<string, Promise<DesignPageInfo[]>>();
  /** Null for a path that stands for no page. */
  const usePages = create<Record<string, DesignPageData | null>>()(() => ({}));

  function getPageList(scope: string) {
    const known = lists.get(scope);
    if (known) return known;
    const list = getDesignPages({ host: hostOf(scope) }).then(pages =>
      Array.isArray(pages) ? pages.filter(({ path }) => path) : [],
    );
    lists.set(scope, list);
    // What couldn't be loaded is asked for again by the next page, or by the same one.
    list.catch(() => lists.delete(scope));
    return list;
  }

  return {
    usePageData: (place: DesignPlace) => usePages(pages => pages[keyOf(place)]),
    getPageData: (place: DesignPlace) => usePages.getState()[keyOf(place)],
    /** Loads a page anew. Whoever shows it gets to see the new one. */
    async refreshPageData(place: DesignPlace): Promise<DesignPageData | null> {
      const request = designRequest(await getPageList(place.scope), place);
      const host = hostOf(place.scope);
      const page =
        request && formatDesignData(await getDesignData({ ...request.query, host }), request.order);
      if (!place.preview) usePages.setState({ [keyOf(place)]: page ?? null });
      return page ?? null;
    },
  };
}

const DesignContext = createContext(createDesign(() => ''));

/** The designed pages: `useDesign().refreshPageData({ scope: 'bbc', path: '/index' })`. */
export const useDesign = () => useContext(DesignContext);

interface DesignPluginProps {
  env: EnvRecord;
  children?: ReactNode;
}

function DesignPluginProvider({ env, children }: DesignPluginProps) {
  const [design] = useState(() =>
    createDesign(scope => (scope === B2C_BUSINESS_TYPE.BUSINESS_O2O ? env.o2oDesignHost : env.bbcDesignHost)),
  );
  return <DesignContext value={design}>{children}</DesignContext>;
}

/** Offers the pages that the back end designs. None is loaded before a screen shows it. */
export const appDesignPlugin = async (getEnv: () => Promise<EnvRecord>): Promise<PluginRecord> =>
  plugin(DesignPluginProvider, { env: await getEnv() });
