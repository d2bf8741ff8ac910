import type { Routes } from '../route';

export const webRoutes = {
  Signature: { path: 'signature', screen: () => import('@/pages/web/signature') },
  WebPage: { path: 'web-page', login: 'never', screen: () => import('@/pages/web/web-page') },
  WebPageLandscape: { path: 'web-page-landscape', screen: () => import('@/pages/web/web-page-landscape') },
  Activity: { path: 'activity', login: 'when-asked', screen: () => import('@/pages/web/activity') },
} satisfies Routes;
