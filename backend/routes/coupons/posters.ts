import type { Context } from 'hono';
import { type Backend, pageOf } from '../../answers';
import { drawPoster } from '../../posters';
import { Refusal, speaksEnglish } from '../../refusal';
import { POSTER_KINDS, POSTERS } from '../../seed/coupons/posters';

/** Posters that members can share. */
export function posterRoutes({ answer, world }: Backend) {
  /** Adds the address of the poster's picture, which is drawn once. */
  function show({ kindId, picture, path, ...poster }: (typeof POSTERS)[number], c: Context) {
    const isEnglish = speaksEnglish(c);
    const name = `poster-${picture}${isEnglish ? '-en' : ''}.png`;
    if (!world.uploads.has(name)) {
      const drawn = new Uint8Array(drawPoster(picture, new URL(c.req.url).origin + path, isEnglish));
      world.uploads.set(name, new File([drawn], name, { type: 'image/png' }));
    }
    return { ...poster, posterUrl: `/pictures/uploads/${name}` };
  }

  answer('POST /api/brontal/func/wecom_PagingWeComPosterTypeFunc', () => ({
    data: POSTER_KINDS,
    total: POSTER_KINDS.length,
  }));
  answer('POST /api/brontal/func/wecom_PagingWeComPosterFunc', ({ payload: [question], c }) => {
    const { shareContent, weComPosterType } = question;
    const word = shareContent?.value?.trim().toLowerCase() ?? '';
    const kindId = weComPosterType?.id.value;
    const found = POSTERS.filter(
      poster =>
        (!kindId || poster.kindId === Number(kindId)) && JSON.stringify(poster).toLowerCase().includes(word),
    );
    const { data, total } = pageOf(found, question);
    return { data: data.map(poster => show(poster, c)), total };
  });
  answer('POST /api/brontal/func/wecom_QueryWeComPosterDetailFunc', ({ payload: [{ id }], c }) => {
    const poster = POSTERS.find(each => each.id === Number(id));
    if (!poster) throw new Refusal('poster.missing', '海报不存在', 'We couldn’t find this poster');
    return show(poster, c);
  });
}
