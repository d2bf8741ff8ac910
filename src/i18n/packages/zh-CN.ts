import type { LanguagePackage } from '../language';
import messages from '../messages/zh-CN';

const zhCN: LanguagePackage = {
  messages,
  pelsa: 'zh-cn',
  language: 'zh-CN',
  locale: 'zh-CN',
  currency: 'CNY',
};
export default zhCN;
