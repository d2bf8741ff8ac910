/** Document number. */
export const NUM_CHAR_REG = /^[A-Za-z0-9]+$/;
/** English surname. */
export const EN_REG = /^[a-zA-Z]+$/;
/** English given names, separated by spaces. */
export const EN_REG_S = /^\s*[a-zA-Z]+(\s+[a-zA-Z]+)*\s*$/;
/** Surname or given name of a passenger. */
export const ZH_EN_REG = /^[\u4E00-\u9FA5a-zA-Z/]{1,50}$/;
/** Name of a parcel's recipient. */
export const USER_NAME_REG = /^[\d_a-zA-Z\u4E00-\u9FA5]{2,25}$/;
export const DISTRIBUTOR_USER_NAME_REG = /^[\d_a-zA-Z\u4E00-\u9FA5]{1,10}$/;

/** Mobile number in mainland China. */
export const MOBILE_NUMBER_REG = /^1[3-9]\d{9}$/;
export const EMAIL_REG = /^[\w.%+-]+@([a-z0-9-]+\.)+[a-z]{2,}$/i;
export const DETAIL_ADDRESS_REG = /^[\s\S]{1,120}$/;

export const MOBILE_SMS_REG = /^\d{6}$/;
export const IMG_CAPTCHA_REG = /^\w{4}$/;
export const PASSWORD_REG = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[\s\S]{8,20}$/;
/** Password for payments with points. */
export const POINT_PASSWORD_REG = /^\d{6}$/;

export const TAX_NUMBER_REG = /^[0-9A-Z]{15,20}$/;
/** Chinese ID card number, 18 or (old) 15 characters. Doesn't verify the check digit. */
export const ID_CARD_REG =
  /(^[1-9]\d{5}(18|19|([23]\d))\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}[0-9Xx]$)|(^[1-9]\d{5}\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}$)/;

/** Absolute URL with a domain name. Rejects "localhost" and IP addresses. */
export const URL_REG =
  /^https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,6}\b([-a-zA-Z0-9@:%_+.~#?&//=]*)$/;
/** Path of a shop's design page, with the shop id. */
export const SHOP_DESIGN_PAGE_REG = /^\/shops\/(\d+)/;
/** Use it only with `replace`: `test` keeps state in a global pattern. */
export const HTML_TAG_REG = /<[^>]+>/gi;
