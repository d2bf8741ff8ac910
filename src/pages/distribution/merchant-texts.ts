/*
 * Turns values of a merchant application into display text. formatValue picks the rule by field
 * name and leaves taxpayer types and addresses to the formatters beside it, which other code can
 * also call directly. Missing values end up as empty strings.
 */
import { translate } from '@/i18n/intl';
import { storedDay } from '@/platform/china-time';
import type { BackCategory } from '@/services/types/item';
import { TAXPAYER } from '@/utils/constants/merchant';
import type { ReceiveAddress } from '@/utils/delivery-region';
import type { MerchantValues } from './merchant-application';

export function formatTaxpayer(type: string) {
  const text = TAXPAYER[type];
  return text ? translate(text.id, text.defaultMessage) : '';
}
export const formatRegion = ({ province, city, region, street }: ReceiveAddress) =>
  [province, city, region, street].filter(Boolean).join(' ');
/**
 * A category without a name adds an empty array, which flatMap removes, so the joined text has no
 * stray separator.
 */
const categoryNames = (categories: BackCategory[]) => categories.flatMap(({ name }) => name ?? []);
/** Formats the selected categories for the form. */
export const formatCategories = (categories: BackCategory[]) =>
  categoryNames(categories).join(translate('merchant.apply.comma', '，'));

/** Formats a value of the form. Returns an empty string for pictures. */
export function formatValue(values: Partial<MerchantValues>, name: keyof MerchantValues): string {
  switch (name) {
    case 'taxpayersType':
      return formatTaxpayer(values[name] ?? '');
    case 'categoryList':
      // Joins with a plain ASCII comma, whereas formatCategories takes its separator from the
      // translations.
      return categoryNames(values[name] ?? []).join(',');
    case 'address':
      return formatRegion(values[name] ?? {});
    case 'foundDate':
    case 'openDate':
    case 'closeDate':
      return storedDay(values[name]);
    case 'companyFunding':
      // With the default message, 100.5 becomes 100.5万元. A missing amount gives no text instead of
      // a bare unit.
      return values[name]
        ? translate('merchant.apply.info.companyFundingNum', '{funding}万元', { funding: values[name] })
        : '';
    case 'companyAttachment':
      return '';
    default:
      return values[name] ?? '';
  }
}
