/** Remote settings of the app. Any of them may be missing. */
export interface AppConfig {
  /** Name of the picture set for the tab bar and page backgrounds. */
  theme?: string;
  openGrayMode?: boolean | string;
  showFloatingBalloon?: boolean;
  floatingBalloonUrl?: string;
  /** "on" shows the language setting. */
  openEnglish?: string;
  oldSystemFeedbackUrl?: string;
  oldSystemDomain?: string;
  /** Category of the airline's news. */
  newsNoticeId?: number;
  /** Article about earning points with fares. */
  jfffsmId?: number;
  /** Article with the terms of free meals. */
  freeCS1111Id?: number;
  /** Article about benefits for veterans and their families. */
  retiredArticle?: number;
  /** Article about the recommendation programme. */
  recommendArticleId?: number;
  /** JSON with the tiles of the special flight products. Null shows the default tiles without the business contact. */
  flyHomeConfig?: string | null;
  /** Articles with the rules of price cuts, pre-sales, flash sales and group purchases. */
  simpleArticle?: number;
  presellArticle?: number;
  seckillArticle?: number;
  groupPurchasingArticle?: number;
  /** Ids of other articles. */
  [article: `${string}Id`]: number | string | undefined;
  [field: string]: unknown;
}

export interface AppVersionInfo {
  id?: number;
  num?: string;
  desc?: string;
  isForced?: boolean;
  officialUrl?: string;
  unofficialUrl?: string;
}

export interface StartUpAdvertisement {
  image?: string;
  url?: string;
}

export interface HotWord {
  type: string;
  key: string;
}
