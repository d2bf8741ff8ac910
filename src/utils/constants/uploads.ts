export const UPLOAD_URL = '/api/basic/oss/image/upload-public';
export const REFUND_IMG_UPLOAD = UPLOAD_URL;

/** In megabytes. */
export const UPLOAD_LIMIT_SIZE = 10;
