/** A browser refuses nothing here. */
export class AlbumRefused extends Error {}

/** In a browser pictures go where downloads go. */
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
