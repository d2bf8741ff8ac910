import type { Backend } from '../../answers';
import { drawPoster } from '../../posters';
import { nextId } from '../../world';

/** Draws what people share. */
export function sharePosterRoutes({ answer, world }: Backend) {
  function draw(poster: string, link = '') {
    const name = `poster-${nextId(world)}.png`;
    const picture = new Uint8Array(drawPoster(poster, link));
    world.uploads.set(name, new File([picture], name, { type: 'image/png' }));
    return { url: `/pictures/uploads/${name}` };
  }
  answer('GET /api/drovel/item-share/generate', ({ payload: { imageUrl = '', qrUrl } }) => {
    const [, item = ''] = /\/pictures\/items\/([\w-]+)\.svg/.exec(imageUrl) ?? [];
    return draw(item, qrUrl);
  });
  answer('GET /api/drovel/dis-shop-share/generate', ({ payload }) => draw('mall', payload.qrUrl));
  answer('GET /api/drovel/share-img/generate', ({ payload }) => draw('invitation', payload.qrUrl));
}
