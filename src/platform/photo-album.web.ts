/** Never thrown in a browser. */
export class AlbumRefused extends Error {}

/** Saves pictures as downloads. */
export const photoAlbum = {
  async save(picture: string) {
    const answer = await fetch(picture);
    if (!answer.ok) throw new Error(`The picture could not be downloaded (${answer.status})`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await answer.blob());
    link.download = picture.startsWith('data:')
      ? 'picture'
      : (/[^/?#]+(?=$|[?#])/.exec(picture)?.[0] ?? 'picture');
    link.click();
    URL.revokeObjectURL(link.href);
  },
};
