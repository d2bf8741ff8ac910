import type { ComponentType } from 'react';
import type { DistributorInfo } from '@/services/types/account';
import type { GotoPage } from './use-goto-page';

/** What a screen tells the blocks of its designed page. */
export interface DesignPageProps {
  /** Address and name of the page, for tracking. */
  currentUrl?: string;
  currentPageName?: string;
  /** By which the page finds the pictures of the season. */
  themePrefix?: string;
  distributorInfo?: DistributorInfo;
}

/** What every block of a designed page gets. */
export interface DesignComponentProps<Config = object, Data = unknown> extends DesignPageProps {
  id: string;
  /** What the designer chose. Anything may be missing. */
  designContext: Partial<Config> & { __styles?: DesignMargins };
  /** What the back end has fetched for the block. */
  serviceDatas: { _DATA_?: Data };
  gotoPage: GotoPage;
}

/** As the designer wrote them: "12px". */
export interface DesignMargins {
  marginLeft?: string;
  marginRight?: string;
}

export type DesignComponent = ComponentType<DesignComponentProps<never, never>>;

/** A picture that a designer chose. */
export interface DesignPicture {
  src?: string;
  link?: string;
  /** What the picture says, for people who can't see it. */
  title?: string;
  /** Width divided by height. */
  _rate?: number;
}
