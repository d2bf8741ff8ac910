import type { Routes } from '../route';

export const startRoutes = {
  Guide: { path: 'guide', screen: () => import('@/pages/start/guide') },
  Upgrade: { path: 'upgrade', screen: () => import('@/pages/start/upgrade') },
  Advertisement: { path: 'advertisement', screen: () => import('@/pages/start/advertisement') },
  MpUrlScheme: { path: 'mp-url-scheme', screen: () => import('@/pages/start/mp-url-scheme') },
  TestWebViewSDK: { path: 'test-webview-sdk', screen: () => import('@/pages/start/test-inner-page') },
  Test: { path: 'test', screen: () => import('@/pages/start/test') },
  TestPage: { path: 'test-page', screen: () => import('@/pages/start/test-page') },
} satisfies Routes;
