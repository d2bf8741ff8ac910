import { readAnswer } from '@/services/read-answer';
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
  /** By id. */
  map: Record<string, DesignNode>;
  /** The node that lies in no other. */
  root?: DesignNode;
}

/** A page as it is drawn. */
export interface DesignPageData {
  designData: DesignPart[];
  serviceData: Record<string, ServiceData | undefined>;
  page?: DesignPageRecord | null;
}

/** The parts that a layout is made of. The app's one layout has one. */
export const LAYOUT_PARTS = [{ partKey: 'body' }];

function toPart(key: string, json: string): DesignPart {
  const nodes: DesignNode[] = readAnswer(json);
  const children = new Set(nodes.flatMap(({ childIds = [] }) => childIds));
  return {
    key,
    map: Object.fromEntries(nodes.map(node => [node.id, node])),
    root: nodes.find(({ id }) => !children.has(id)),
  };
}

/** Reads an answer. `order` picks the parts and puts them in order. */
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

/** Links are typed by hand: "/Sale/" means "/sale". */
const segmentsOf = (path: string) =>
  path
    .toLowerCase()
    .replace(/(?<=.)\/$/, '')
    .split('/');

/** Whether a path fits a pattern such as "/articles/:id". */
function matches(pattern: string, path: string) {
  const wanted = segmentsOf(pattern);
  const given = segmentsOf(path);
  return (
    wanted.length === given.length &&
    wanted.every((part, index) => (part.startsWith(':') ? !!given[index] : part === given[index]))
  );
}

/** The page that a path stands for. "/" is the site's index page. */
export const matchDesignPage = (pages: DesignPageInfo[], path: string) =>
  pages.find(page => matches(page.path, path) || (path === '/' && page.isIndex));

/** The shop whose pages lie at such a path. */
export const shopOf = (path: string) => SHOP_DESIGN_PAGE_REG.exec(path)?.[1];

interface Page {
  path: string;
  /** With its "?". */
  search?: string;
  preview?: boolean;
}

/** What to ask for, or nothing for a path that stands for no page. */
export function designRequest(pages: DesignPageInfo[], { path, search = '', preview }: Page) {
  const page = matchDesignPage(pages, path);
  const shop = page ? undefined : shopOf(path);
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
