import { home } from './home';

/** Every page that designers have made. The first is the site's index page. */
export const DESIGNED_PAGES = [home];
