const PHOTO_TYPES = ['jpg', 'jpeg', 'bmp', 'png', 'gif'];
const VIDEO_TYPES = ['mp4'];

/** The extensions that an upload takes. */
export const FILE_TYPES = {
  photo: PHOTO_TYPES,
  video: VIDEO_TYPES,
  any: [...PHOTO_TYPES, ...VIDEO_TYPES],
};

/** Whether a file of so many bytes keeps to the limit in megabytes. One of unknown size doesn't. */
export const checkFileSize = (bytes: number | undefined, limit: number) =>
  bytes !== undefined && bytes <= limit * 1024 * 1024;

/** Whether the name's extension is among the types. Some phones call it "unknown". */
export function checkFileTypes(name: string, types: string[]) {
  const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return extension === 'unknown' || types.includes(extension);
}
