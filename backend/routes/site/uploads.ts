import { extname } from 'node:path';
import type { Context } from 'hono';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { userOf } from '../../sessions';

/** Only types that a browser never runs as a page. */
const TYPES = /^(image\/(jpe?g|png|gif|bmp|webp|hei[cf])|video\/(mp4|quicktime|webm|3gpp))$/;

/** The image store. Its responses are plain objects, with one value for each file in the order of upload. */
export function uploadRoutes({ app, world }: Backend) {
  /** Stores the files of a form. `keep` returns the result for each file. */
  async function store(c: Context, keep: (name: string, file: File) => string) {
    const files = (await c.req.formData()).getAll('file').filter(file => file instanceof File);
    if (!files.length || files.some(({ type }) => !TYPES.test(type))) {
      throw new Refusal('oss.file.type', '上传图片类型错误', 'Please choose a picture', 400);
    }
    const results = files.map(file => {
      // Random names can't be guessed. Some pictures are licences or medical certificates.
      const name = crypto.randomUUID() + extname(file.name);
      return [name, keep(name, file)];
    });
    return c.json(Object.fromEntries(results));
  }
  const publish = (c: Context, name: string, file: File) => {
    world.uploads.set(name, file);
    return `${new URL(c.req.url).origin}/pictures/uploads/${name}`;
  };

  app.post('/api/basic/oss/image/upload-public', c => store(c, (name, file) => publish(c, name, file)));
  app.post('/api/basic/oss/image/upload-private', c => {
    const { user } = userOf(c, world);
    return store(c, (name, file) => {
      world.privateUploads.set(`${user.id}/${name}`, file);
      return name;
    });
  });
  app.post('/api/basic/oss/image/file-url-private', async c => {
    const { user } = userOf(c, world);
    const name = String((await c.req.formData()).get('fileName'));
    const file = world.privateUploads.get(`${user.id}/${name}`);
    if (!file) throw new Refusal('oss.file.missing', '文件不存在', 'We couldn’t find this file', 404);
    return c.json({ [name]: publish(c, crypto.randomUUID() + extname(name), file) });
  });

  app.get('/pictures/uploads/:name', async c => {
    const file = world.uploads.get(c.req.param('name'));
    if (!file) return c.notFound();
    return new Response(await file.arrayBuffer(), {
      headers: {
        'content-type': file.type,
        'content-security-policy': 'sandbox',
        'x-content-type-options': 'nosniff',
      },
    });
  });
}
