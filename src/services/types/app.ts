/** The remote settings of the app. Every reader copes without its field. */
export interface AppConfig {
  /** Picture set of the tab bar and of page backgrounds. */
  theme?: string;
  openGrayMode?: boolean | string;
  showFloatingBalloon?: boolean;
  floatingBalloonUrl?: string;
  /** "on": the settings offer the choice of the language. */
  openEnglish?: string;
  oldSystemFeedbackUrl?: string;
  oldSystemDomain?: string;
  /** The category of the articles that are the airline's news. */
  newsNoticeId?: number;
  /** The article that tells how fares earn points. */
  jfffsmId?: number;
  /** The terms of the free meals. */
  freeCS1111Id?: number;
  /** The article about the benefits of veterans and their families. */
  retiredArticle?: number;
  /** The article about the programme for people who recommend things. */
  recommendArticleId?: number;
  /** The tiles of the special flight products, as JSON. Null leaves out who is named for other business. */
  flyHomeConfig?: string | null;
  /** The rules of price cuts, pre-sales, seckills and group purchases. */
  simpleArticle?: number;
  presellArticle?: number;
  seckillArticle?: number;
  groupPurchasingArticle?: number;
  /** Articles of the airline. */
  [article: `${string}Id`]: number | string | undefined;
  [field: string]: unknown;
}

/** A newer version of the app that the back end offers. */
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
