const PHOTO_TYPES = ['jpg', 'jpeg', 'bmp', 'png', 'gif'];
const VIDEO_TYPES = ['mp4'];

/** Allowed file extensions. */
export const FILE_TYPES = {
  photo: PHOTO_TYPES,
  video: VIDEO_TYPES,
  any: [...PHOTO_TYPES, ...VIDEO_TYPES],
};

/** Checks a file's size against a limit in megabytes. Rejects an unknown size. */
export const checkFileSize = (bytes: number | undefined, limit: number) =>
  bytes !== undefined && bytes <= limit * 1024 * 1024;

/** Checks a file's extension. Accepts "unknown", which some phones use. */
export function checkFileTypes(name: string, types: string[]) {
  const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return extension === 'unknown' || types.includes(extension);
}
