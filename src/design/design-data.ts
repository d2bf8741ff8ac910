import { parseBackendJson } from '@/services/parse-backend-json';
import type {
  DesignDataAnswer,
  DesignNode,
  DesignPageInfo,
  DesignPageRecord,
  ServiceData,
} from '@/services/types/design';
import { SHOP_DESIGN_PAGE_REG } from '@/utils/constants/patterns';

export interface DesignPart {
  key: string;
  /** Nodes by id. */
  map: Record<string, DesignNode>;
  /** The node that isn't a child of another one. */
  root?: DesignNode;
}

/** A parsed page. */
export interface DesignPageData {
  designData: DesignPart[];
  serviceData: Record<string, ServiceData | undefined>;
  page?: DesignPageRecord | null;
}

/** Parts of the app's only layout. */
const LAYOUT_PARTS = [{ partKey: 'body' }];

function toPart(key: string, json: string): DesignPart {
  const nodes: DesignNode[] = parseBackendJson(json);
  const children = new Set(nodes.flatMap(({ childIds = [] }) => childIds));
  return {
    key,
    map: Object.fromEntries(nodes.map(node => [node.id, node])),
    root: nodes.find(({ id }) => !children.has(id)),
  };
}

/** Parses a response. `order` selects and sorts the parts. */
export function formatDesignData(
  { designData = {}, serviceData = {}, page }: DesignDataAnswer,
  order?: typeof LAYOUT_PARTS,
): DesignPageData {
  const keys = order?.map(({ partKey }) => partKey) ?? Object.keys(designData);
  return {
    designData: keys.flatMap(key => {
      const json = designData[key];
      return json ? [toPart(key, json)] : [];
    }),
    serviceData,
    page,
  };
}

/** Normalizes a path, because links are typed by hand: "/Sale/" means "/sale". */
const segmentsOf = (path: string) =>
  path
    .toLowerCase()
    .replace(/(?<=.)\/$/, '')
    .split('/');

/** Whether a path matches a pattern such as "/articles/:id". */
function matches(pattern: string, path: string) {
  const wanted = segmentsOf(pattern);
  const given = segmentsOf(path);
  return (
    wanted.length === given.length &&
    wanted.every((part, index) => (part.startsWith(':') ? !!given[index] : part === given[index]))
  );
}

/** Finds the page for a path. "/" is the index page of the site. */
export const matchDesignPage = (pages: DesignPageInfo[], path: string) =>
  pages.find(page => matches(page.path, path) || (path === '/' && page.isIndex));

/** Returns the shop id of a path to a shop's page. */
export const getShopId = (path: string) => SHOP_DESIGN_PAGE_REG.exec(path)?.[1];

interface Page {
  path: string;
  /** With its "?". */
  search?: string;
  preview?: boolean;
}

/** Returns the request for a path, or undefined if there is no such page. */
export function designRequest(pages: DesignPageInfo[], { path, search = '', preview }: Page) {
  const page = matchDesignPage(pages, path);
  const shop = page ? undefined : getShopId(path);
  if (!page && !shop) return undefined;
  return {
    query: {
      release: preview ? (0 as const) : (1 as const),
      appType: 'mobile',
      path: shop ? path : (page?.isIndex ? page.path : path) + search,
      owner: shop,
      parts: shop ? '' : JSON.stringify(LAYOUT_PARTS),
    },
    order: shop ? LAYOUT_PARTS : undefined,
  };
}
