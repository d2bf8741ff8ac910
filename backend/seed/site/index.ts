import type { AppConfig, AppVersionInfo, StartUpAdvertisement } from '@/services/types/app';
import { BOOKING_NOTICE_IDS } from '../content/booking-notices';

export interface SiteWorld {
  appConfig: AppConfig;
  /** Version that older apps are asked to install. */
  appVersion: AppVersionInfo;
  advertisement: StartUpAdvertisement & { english?: StartUpAdvertisement };
  /** Uploaded pictures by name. */
  uploads: Map<string, File>;
  /** Private pictures by owner id and name: "1001/….png". */
  privateUploads: Map<string, File>;
}

export const site = {
  world: (): SiteWorld => ({
    appConfig: {
      theme: 'default',
      openGrayMode: false,
      showFloatingBalloon: false,
      floatingBalloonUrl: 'ONLINECHAT',
      openEnglish: 'on',
      oldSystemFeedbackUrl: '/pages/feedback',
      privacyId: 4009,
      cookiesId: 6010,
      registrationId: 6011,
      destroyAccountId: 6012,
      newsNoticeId: 8101,
      exclusiveCustomerServiceUrlApp: '/olchat/member/',
      exclusiveCustomerServiceUrlH5: '/olchat/member/',
      jfffsmId: 6020,
      freeCS1111Id: 6021,
      simpleArticle: 30003,
      presellArticle: 30003,
      seckillArticle: 30003,
      groupPurchasingArticle: 30003,
      productInstruction: 11508,
      stochasticFlightInstruction: 11508,
      productInstructionRxBl: 11508,
      productInstructionEs: 11508,
      productInstructionLs: 11508,
      productInstructionSs: 11508,
      productLuckyBag: 11508,
      transportationConditions: BOOKING_NOTICE_IDS.ysztjId,
      productManual: 11509,
      purchaseAgreement: 11510,
      ...BOOKING_NOTICE_IDS,
    },
    appVersion: {},
    advertisement: {
      image: '/pictures/advertisement/launch.png',
      url: '/flight-search',
      english: { image: '/pictures/advertisement/launch-en.png' },
    },
    uploads: new Map(),
    privateUploads: new Map(),
  }),
};
