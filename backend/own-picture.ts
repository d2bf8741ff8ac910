import type { Context } from 'hono';
import type { PictureFiles } from '@/services/types/query';
import { Refusal } from './refusal';

/** The path of a picture that others will see. It lies in the back end: any other place would learn who looks. */
export function ownPicture(address: string, c: Context) {
  const path = address.replace(new URL(c.req.url).origin, '');
  if (/^\/pictures(\/[\w-][\w.-]*)+$/.test(path)) return path;
  throw new Refusal('picture.foreign', '请重新上传图片', 'Please upload the picture again');
}

export const ownPictures = ({ files = [] }: PictureFiles = {}, c: Context) => ({
  files: files.map(({ url }) => ({ url: ownPicture(url, c) })),
});
