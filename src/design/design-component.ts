import type { ComponentType } from 'react';
import type { DistributorInfo } from '@/services/types/account';
import type { GotoPage } from './use-goto-page';

/** Props from the screen that shows a designed page. */
export interface DesignPageProps {
  /** For tracking. */
  currentUrl?: string;
  currentPageName?: string;
  /** Selects the seasonal icons for this screen. */
  themePrefix?: string;
  distributorInfo?: DistributorInfo;
}

/** Props of every block. */
export interface DesignComponentProps<Config = object, Data = unknown> extends DesignPageProps {
  id: string;
  /** Settings from the editor. Any of them may be missing. */
  designContext: Partial<Config> & { __styles?: DesignMargins };
  /** Data that the back end has loaded for the block. */
  serviceDatas: { _DATA_?: Data };
  gotoPage: GotoPage;
}

/** CSS lengths such as "12px". */
export interface DesignMargins {
  marginLeft?: string;
  marginRight?: string;
}

export type DesignComponent = ComponentType<DesignComponentProps<never, never>>;

export interface DesignPicture {
  src?: string;
  link?: string;
  /** Accessibility label. */
  title?: string;
  /** Width divided by height. */
  _rate?: number;
}
