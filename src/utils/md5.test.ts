import { digest } from '@backend/seed/account';
import { md5 } from './md5';

test.each(['', 'Korvana2026', '密码Aa1😀', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), 'x'.repeat(1000)])(
  'digests text %# as the back end does',
  text => expect(md5(text)).toBe(digest(text)),
);
