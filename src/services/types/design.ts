import type { Article } from './content';
import type { ItemSummary } from './item';
import type { Id } from './query';

export interface DesignPageInfo {
  /** Can contain patterns such as ":name" for one segment. */
  path: string;
  /** Also used for "/". */
  isIndex?: boolean;
  /** Name of the layout, which lists the parts of the page. */
  layout?: string;
}

export interface DesignDataQuery {
  /** 0 for the editor's preview. */
  release: 0 | 1;
  host?: string;
  appType: string;
  path: string;
  /** Shop id, for a page of a shop. */
  owner?: string;
  /** Requested parts of the page, as JSON. */
  parts: string;
}

/** Design of a page. */
export interface DesignDataAnswer {
  /** Nodes per part, as JSON. */
  designData?: Record<string, string | undefined>;
  /** Data per node. */
  serviceData?: Record<string, ServiceData | undefined>;
  page?: DesignPageRecord | null;
}

export interface DesignPageRecord {
  title?: string;
  name?: string;
}

export interface ServiceData {
  /** Items, or the entries of a feed. */
  _DATA_?: ItemSummary[] | { itemData?: ItemSummary[]; articleData?: Article[] };
  __ERROR__?: { message?: string; stack?: string };
}

/** A block of a page, or a container of blocks. */
export interface DesignNode {
  id: string;
  type: 'container' | 'component';
  /** Path of the component that renders the block. */
  path?: string;
  /** Settings from the editor. */
  config?: Record<string, unknown> & { __styles?: Record<string, unknown> };
  childIds?: string[];
}

/** Content that the operators show in one place for a limited time. */
export interface LaunchPlanInfo {
  /** Type of the objects in `itemList`, "ITEM" by default. */
  dataMode?: 'ITEM' | 'CATEGORY' | 'ALGORITHM';
  itemList?: { objectId: Id }[];
  imageList?: { imageUrl: string; linkUrl?: string; title?: string }[];
  newsList?: { content?: string; linkUrl?: string; iconUrl?: string; backgroundColor?: string }[];
}
