// Builds the app for browsers.
import { buildWeb } from './lib.mjs';

await buildWeb();
