import type { Context } from 'hono';
import type { PictureFiles } from '@/services/types/query';
import { Refusal } from './refusal';

/** The path of a picture that others will see. It lies in the own store: any other would learn who looks at it. */
export function ownPicture(address: string, c: Context) {
  const path = address.replace(new URL(c.req.url).origin, '');
  if (/^\/pictures(\/[\w-][\w.-]*)+$/.test(path)) return path;
  throw new Refusal('picture.foreign', '请重新上传图片', 'Please upload the picture again');
}

export const ownPictures = ({ files = [] }: PictureFiles = {}, c: Context) => ({
  files: files.map(({ url }) => ({ url: ownPicture(url, c) })),
});
