import type { MobilePrefix } from '@/services/types/user';
import { toPinyin } from './pinyin';

const CODES = `CN86 HK852 MO853 TW886 JP81 KR82 SG65 MY60 TH66 VN84 LA856 MM95 KH855 PH63 ID62 BN673 NP977 BD880
  LK94 MV960 IN91 PK92 AE971 SA966 QA974 TR90 IL972 KZ7 MN976 RU7 GB44 FR33 DE49 IT39 ES34 PT351 NL31 BE32 CH41
  AT43 SE46 NO47 DK45 FI358 PL48 CZ420 GR30 IE353 US1 CA1 MX52 BR55 AR54 CL56 PE51 AU61 NZ64 ZA27 EG20 KE254
  MA212 ET251`;

const OWN_NAMES: Record<string, Record<string, string>> = {
  zh: { HK: '中国香港', MO: '中国澳门', TW: '中国台湾' },
  en: { HK: 'Hong Kong, China', MO: 'Macao, China', TW: 'Taiwan, China' },
};

export function createDiallingCodes(language: 'zh' | 'en'): MobilePrefix[] {
  const names = new Intl.DisplayNames(language, { type: 'region' });
  return [...CODES.matchAll(/([A-Z]{2})(\d+)/g)]
    .map(([, countryCode = '', phoneCode = '']) => {
      const countryName = OWN_NAMES[language]?.[countryCode] ?? names.of(countryCode) ?? countryCode;
      return { countryCode, countryName, countryPinyin: toPinyin(countryName).full, phoneCode };
    })
    .sort((one, other) => one.countryPinyin.localeCompare(other.countryPinyin));
}
