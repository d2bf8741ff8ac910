type Bytes = Uint8Array<ArrayBuffer>;

// A JPEG file is a row of segments. Each begins with 255 and one of these, or with another kind.
const START_OF_FILE = 0xd8;
const END_OF_FILE = 0xd9;
const START_OF_PICTURE = 0xda;
const COMMENT = 0xfe;

/** Of the segments that programs write for each other, those without which the colours would change. */
const OF_USE = /^(JFIF|ICC_PROFILE|Adobe)/;

const nameOf = (segment: Bytes) => String.fromCharCode(...segment.subarray(4, 16));

/** A camera keeps the picture as its sensor saw it, and notes how to turn it: 1 to 8. */
function turnOf(exif: Bytes): number {
  try {
    return readTurn(exif);
  } catch {
    return 1;
  }
}

function readTurn(exif: Bytes) {
  const tiff = new DataView(exif.buffer, exif.byteOffset + 10, exif.length - 10);
  const isLittleEndian = tiff.getUint16(0) === 0x4949;
  const list = tiff.getUint32(4, isLittleEndian);
  for (let index = 0; index < tiff.getUint16(list, isLittleEndian); index++) {
    const entry = list + 2 + index * 12;
    if (tiff.getUint16(entry, isLittleEndian) === 0x0112) return tiff.getUint16(entry + 8, isLittleEndian);
  }
  return 1;
}

/** An Exif segment that says nothing else. */
const exifWith = (turn: number): Bytes =>
  Uint8Array.from([
    ...[0xff, 0xe1, 0, 34, ...[...'Exif\0\0MM\0*'].map(letter => letter.charCodeAt(0)), 0, 0, 0, 8],
    ...[0, 1, 1, 0x12, 0, 3, 0, 0, 0, 1, 0, turn, 0, 0, 0, 0, 0, 0],
  ]);

/** Inside a picture 255 stands before 0, or before one of eight marks. */
function endOfPicture(file: Bytes, from: number): number {
  let place = from;
  do place = file.indexOf(0xff, place + 1);
  while (place >= 0 && (file[place + 1] === 0 || ((file[place + 1] ?? 0) & 0xf8) === 0xd0));
  return place < 0 ? file.length : place;
}

/**
 * A photo without what the camera wrote beside it: where and when it was taken, and by which phone. It stays the
 * right way up. Anything but a JPEG file comes back as it is.
 */
export function stripPhotoMetadata(file: Bytes): Bytes {
  if (file[0] !== 0xff || file[1] !== START_OF_FILE) return file;
  const kept = [file.subarray(0, 2)];
  let place = 2;
  while (place < file.length && file[place + 1] !== END_OF_FILE) {
    const kind = file[place + 1] ?? 0;
    if (file[place] !== 0xff) return file;
    const end = place + 2 + (file[place + 2] ?? 0) * 256 + (file[place + 3] ?? 0);
    const segment = file.subarray(place, kind === START_OF_PICTURE ? endOfPicture(file, end) : end);
    const name = nameOf(segment);
    const isNote = kind === COMMENT || (kind & 0xf0) === 0xe0;
    if (!isNote || OF_USE.test(name)) kept.push(segment);
    else if (name.startsWith('Exif')) kept.push(exifWith(turnOf(segment)));
    place += segment.length;
  }
  // Some phones put a video or a second photo behind the end.
  kept.push(Uint8Array.of(0xff, END_OF_FILE));

  const bare = new Uint8Array(kept.reduce((length, part) => length + part.length, 0));
  let filled = 0;
  for (const part of kept) {
    bare.set(part, filled);
    filled += part.length;
  }
  return bare;
}
