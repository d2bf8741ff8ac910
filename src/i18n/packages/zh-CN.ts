import type { LanguagePackage } from '../language';

const zhCN: LanguagePackage = {
  // The words stand at the calls.
  messages: {},
  pelsa: 'zh-cn',
  language: 'zh-CN',
  locale: 'zh-CN',
  currency: 'CNY',
};
export default zhCN;
