import type { Context } from 'hono';
import type { Backend } from '../../answers';
import { drawCode, drawPoster } from '../../posters';
import { speaksEnglish } from '../../refusal';
import { nextId } from '../../world';

/** Generates posters for sharing. */
export function sharePosterRoutes({ answer, world }: Backend) {
  function keep(picture: Buffer) {
    const name = `poster-${nextId(world)}.png`;
    world.uploads.set(name, new File([new Uint8Array(picture)], name, { type: 'image/png' }));
    return `/pictures/uploads/${name}`;
  }
  const draw = (poster: string, link: string | undefined, c: Context) => ({
    url: keep(drawPoster(poster, link ?? '', speaksEnglish(c))),
  });

  answer('GET /api/drovel/item-share/generate', ({ payload: { imageUrl = '', qrUrl }, c }) => {
    // All colours of an item have the same poster.
    const [, item = ''] = /\/pictures\/items\/([\w-]+?)(?:--\w+)?\.svg/.exec(imageUrl) ?? [];
    return draw(item, qrUrl, c);
  });
  answer('POST /api/basic/wechat/getUnLimitQECode', ({ payload: { path, scene } }) =>
    keep(drawCode(`${path}?scene=${encodeURIComponent(scene)}`)),
  );
  answer('GET /api/drovel/dis-shop-share/generate', ({ payload, c }) => draw('shop', payload.qrUrl, c));
  answer('GET /api/drovel/share-img/generate', ({ payload, c }) => draw('invitation', payload.qrUrl, c));
}
