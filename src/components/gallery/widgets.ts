import type { Stories } from '@/kit/gallery';

/** Stories of the app's own components. */
export const widgets: Stories = {
  'Addresses, map': () => import('./addresses'),
  'Codes to scan': () => import('./codes'),
  'Comments, countdowns': () => import('./comments'),
  Coupons: () => import('./coupons'),
  'Empty state, clipboard': () => import('./empty'),
  'Form of a screen': () => import('./form'),
  'Gift cards': () => import('./gift-cards'),
  Layout: () => import('./layout'),
  'Member levels': () => import('./member-levels'),
  'More sheet': () => import('./more-sheet'),
  'Page parts': () => import('./page-parts'),
  'Paged list': () => import('./paged-list'),
  Pictures: () => import('./pictures'),
  Prices: () => import('./prices'),
  'Rich text': () => import('./rich-text'),
  'Search bar': () => import('./search-bar'),
  Share: () => import('./share'),
  'Stepper of the cart': () => import('./stepper'),
  Upload: () => import('./upload'),
};
