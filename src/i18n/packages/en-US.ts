import type { LanguagePackage } from '../language';
import messages from '../messages/en-US';

// Prices are in yuan in every language.
const enUS: LanguagePackage = {
  messages,
  pelsa: 'en-us',
  language: 'en-US',
  locale: 'en-US',
  currency: 'CNY',
};
export default enUS;
