/** In megabytes. */
export const UPLOAD_LIMIT_SIZE = 10;
