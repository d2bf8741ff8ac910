import type { Context } from 'hono';
import type { PictureFiles } from '@/services/types/query';
import { Refusal } from './refusal';

/**
 * Returns the path of an uploaded picture. Rejects pictures on other servers, which could track the users who see
 * them.
 */
export function checkPicture(address: string, c: Context) {
  const path = address.replace(new URL(c.req.url).origin, '');
  if (/^\/pictures(\/[\w-][\w.-]*)+$/.test(path)) return path;
  throw new Refusal('picture.foreign', '请重新上传图片', 'Please upload the picture again');
}

export const checkPictures = ({ files = [] }: PictureFiles = {}, c: Context) => ({
  files: files.map(({ url }) => ({ url: checkPicture(url, c) })),
});
