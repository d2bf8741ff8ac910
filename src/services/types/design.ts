import type { Article } from './content';
import type { ItemSummary } from './item';
import type { Id } from './query';

/** One page of a design site. */
export interface DesignPageInfo {
  /** May hold patterns: ":name" stands for any one segment. */
  path: string;
  /** Answers "/" too. */
  isIndex?: boolean;
  /** Names the parts that the page is made of. */
  layout?: string;
}

export interface DesignDataQuery {
  /** 0 for the editor's preview. */
  release: 0 | 1;
  host?: string;
  appType: string;
  path: string;
  /** The shop whose page it is. */
  owner?: string;
  /** Which parts of the page, as JSON. */
  parts: string;
}

/** A page as a designer made it. */
export interface DesignDataAnswer {
  /** By part, each a list of nodes as JSON. */
  designData?: Record<string, string | undefined>;
  /** By node, what the back end has fetched for it. */
  serviceData?: Record<string, ServiceData | undefined>;
  page?: DesignPageRecord | null;
}

export interface DesignPageRecord {
  title?: string;
  name?: string;
}

export interface ServiceData {
  /** Items, or what a feed shows. */
  _DATA_?: ItemSummary[] | { itemData?: ItemSummary[]; articleData?: Article[] };
  __ERROR__?: { message?: string; stack?: string };
}

/** A block of a page, or a box around some. */
export interface DesignNode {
  id: string;
  type: 'container' | 'component';
  /** Of a component: what draws it. */
  path?: string;
  /** What the designer chose. */
  config?: Record<string, unknown> & { __styles?: Record<string, unknown> };
  childIds?: string[];
}

/** What the operators show at one place for a time: items, pictures or news. */
export interface LaunchPlanInfo {
  /** What `itemList` names; items when absent. */
  dataMode?: 'ITEM' | 'CATEGORY' | 'ALGORITHM';
  itemList?: { objectId: Id }[];
  imageList?: { imageUrl: string; linkUrl?: string; title?: string }[];
  newsList?: { content?: string; linkUrl?: string; iconUrl?: string; backgroundColor?: string }[];
}
