import type { Backend } from '../../answers';
import { drawCode, drawPoster } from '../../posters';
import { nextId } from '../../world';

/** Draws what people share. */
export function sharePosterRoutes({ answer, world }: Backend) {
  function keep(picture: Buffer) {
    const name = `poster-${nextId(world)}.png`;
    world.uploads.set(name, new File([new Uint8Array(picture)], name, { type: 'image/png' }));
    return `/pictures/uploads/${name}`;
  }
  const draw = (poster: string, link = '') => ({ url: keep(drawPoster(poster, link)) });

  answer('GET /api/drovel/item-share/generate', ({ payload: { imageUrl = '', qrUrl } }) => {
    // Goods in another colour share the poster.
    const [, item = ''] = /\/pictures\/items\/([\w-]+?)(?:--\w+)?\.svg/.exec(imageUrl) ?? [];
    return draw(item, qrUrl);
  });
  answer('POST /api/basic/wechat/getUnLimitQECode', ({ payload: { path, scene } }) =>
    keep(drawCode(`${path}?scene=${encodeURIComponent(scene)}`)),
  );
  answer('GET /api/drovel/dis-shop-share/generate', ({ payload }) => draw('shop', payload.qrUrl));
  answer('GET /api/drovel/share-img/generate', ({ payload }) => draw('invitation', payload.qrUrl));
}
