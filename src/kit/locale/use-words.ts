import { useContext } from 'react';
import { LocaleContext } from './locale-provider';

/** Texts that aren't in the locale files, in Chinese and English. Most are for screen readers. */
const WORDS = {
  loading: ['加载中', 'Loading'],
  quantity: ['数量', 'Quantity'],
  close: ['关闭', 'Close'],
  clear: ['清除', 'Clear'],
  less: ['减少', 'Less'],
  more: ['增加', 'More'],
  note: ['说明', 'Note'],
  previous: ['上一张', 'Previous'],
  next: ['下一张', 'Next'],
  play: ['播放', 'Play'],
  expand: ['展开', 'Expand'],
  collapse: ['收起', 'Collapse'],
  save: ['保存到相册', 'Save to photos'],
  saved: ['已保存到相册', 'Saved to photos'],
  notSaved: ['保存失败', 'Couldn’t save'],
  cancel: ['取消', 'Cancel'],
} as const;

export function useWords() {
  const { locale } = useContext(LocaleContext);
  const english = locale && locale.lang !== 'zh-cn' ? 1 : 0;
  return (name: keyof typeof WORDS) => WORDS[name][english];
}
