import { extname } from 'node:path';
import { Hono } from 'hono';
import { nextId, type World } from '../world';

/** The image store. It answers the bare record of addresses, in the order of the files. */
export function uploadRoutes(world: World) {
  const routes = new Hono();
  routes.post('/api/basic/oss/image/upload-public', async c => {
    const files = (await c.req.formData()).getAll('file').filter(file => file instanceof File);
    if (!files.length || files.some(({ type }) => !/^(image|video)\/(?!svg)/.test(type))) {
      return c.json({ success: false, code: 'oss.file.type', message: '上传图片类型错误' }, 400);
    }
    const names = files.map(file => {
      const name = `upload-${nextId(world)}${extname(file.name)}`;
      world.uploads.set(name, file);
      return name;
    });
    const { origin } = new URL(c.req.url);
    return c.json(Object.fromEntries(names.map(name => [name, `${origin}/pictures/uploads/${name}`])));
  });
  routes.get('/pictures/uploads/:name', async c => {
    const file = world.uploads.get(c.req.param('name'));
    if (!file) return c.notFound();
    return new Response(await file.arrayBuffer(), {
      headers: { 'content-type': file.type, 'x-content-type-options': 'nosniff' },
    });
  });
  return routes;
}
