import type { LanguagePackage } from '../language';

const zhCN: LanguagePackage = {
  // The Chinese texts are in the calls.
  messages: {},
  pelsa: 'zh-cn',
  language: 'zh-CN',
  locale: 'zh-CN',
  currency: 'CNY',
};
export default zhCN;
