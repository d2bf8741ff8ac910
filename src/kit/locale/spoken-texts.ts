import { useContext } from 'react';
import { LocaleContext } from './locale-provider';

const chinese = { clear: '清除', less: '减少', more: '增加', message: '说明' };
const english: typeof chinese = { clear: 'Clear', less: 'Less', more: 'More', message: 'Note' };

/** What screen readers say where the eye sees only a glyph. */
export const useSpokenTexts = () =>
  (useContext(LocaleContext).locale?.lang ?? 'zh-cn') === 'zh-cn' ? chinese : english;
