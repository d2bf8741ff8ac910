import { useContext } from 'react';
import { LocaleContext } from './locale-provider';

/** What only screen readers say, in Chinese and English. */
const LABELS = {
  close: ['关闭', 'Close'],
  previous: ['上一张', 'Previous'],
  next: ['下一张', 'Next'],
  play: ['播放', 'Play'],
  pause: ['暂停', 'Pause'],
  expand: ['展开', 'Expand'],
  collapse: ['收起', 'Collapse'],
} as const;

export function useReaderLabels() {
  const { locale } = useContext(LocaleContext);
  const english = locale && locale.lang !== 'zh-cn' ? 1 : 0;
  return (name: keyof typeof LABELS) => LABELS[name][english];
}
