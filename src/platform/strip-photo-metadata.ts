type Bytes = Uint8Array<ArrayBuffer>;

// A JPEG file is a sequence of segments. Each starts with 0xff and a marker.
const START_OF_FILE = 0xd8;
const END_OF_FILE = 0xd9;
const START_OF_IMAGE_DATA = 0xda;
const COMMENT = 0xfe;

/** Application segments that affect the colours. */
const COLOUR_SEGMENTS = /^(JFIF|ICC_PROFILE|Adobe)/;

const nameOf = (segment: Bytes) => String.fromCharCode(...segment.subarray(4, 16));

/** Returns the Exif orientation, from 1 to 8. */
function orientationOf(exif: Bytes): number {
  try {
    return readOrientation(exif);
  } catch {
    return 1;
  }
}

function readOrientation(exif: Bytes) {
  const tiff = new DataView(exif.buffer, exif.byteOffset + 10, exif.length - 10);
  const isLittleEndian = tiff.getUint16(0) === 0x4949;
  const list = tiff.getUint32(4, isLittleEndian);
  for (let index = 0; index < tiff.getUint16(list, isLittleEndian); index++) {
    const entry = list + 2 + index * 12;
    if (tiff.getUint16(entry, isLittleEndian) === 0x0112) return tiff.getUint16(entry + 8, isLittleEndian);
  }
  return 1;
}

/** Creates an Exif segment that only contains the orientation. */
const exifWith = (orientation: number): Bytes =>
  Uint8Array.from([
    ...[0xff, 0xe1, 0, 34, ...[...'Exif\0\0MM\0*'].map(letter => letter.charCodeAt(0)), 0, 0, 0, 8],
    ...[0, 1, 1, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0],
  ]);

/** Finds the next marker after the image data. Within the data, 0xff is followed by 0 or a restart marker. */
function endOfImageData(file: Bytes, from: number): number {
  let offset = from;
  do offset = file.indexOf(0xff, offset + 1);
  while (offset >= 0 && (file[offset + 1] === 0 || ((file[offset + 1] ?? 0) & 0xf8) === 0xd0));
  return offset < 0 ? file.length : offset;
}

/**
 * Removes a photo's metadata, such as position, time and phone model, but keeps its orientation. Returns files other than
 * JPEG unchanged.
 */
export function stripPhotoMetadata(file: Bytes): Bytes {
  if (file[0] !== 0xff || file[1] !== START_OF_FILE) return file;
  const kept = [file.subarray(0, 2)];
  let offset = 2;
  while (offset < file.length && file[offset + 1] !== END_OF_FILE) {
    const marker = file[offset + 1] ?? 0;
    if (file[offset] !== 0xff) return file;
    const end = offset + 2 + (file[offset + 2] ?? 0) * 256 + (file[offset + 3] ?? 0);
    const segment = file.subarray(offset, marker === START_OF_IMAGE_DATA ? endOfImageData(file, end) : end);
    const name = nameOf(segment);
    const isMetadata = marker === COMMENT || (marker & 0xf0) === 0xe0;
    if (!isMetadata || COLOUR_SEGMENTS.test(name)) kept.push(segment);
    else if (name.startsWith('Exif')) kept.push(exifWith(orientationOf(segment)));
    offset += segment.length;
  }
  // Some phones append a video or a second photo after the end marker. It is dropped.
  kept.push(Uint8Array.of(0xff, END_OF_FILE));

  const stripped = new Uint8Array(kept.reduce((length, part) => length + part.length, 0));
  let filled = 0;
  for (const part of kept) {
    stripped.set(part, filled);
    filled += part.length;
  }
  return stripped;
}
