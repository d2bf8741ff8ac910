/** Records whose pinyin starts with the same letter. */
export interface LetterSection<Row> {
  title: string;
  /** `letter` is empty except for the first record. */
  data: (Row & { letter: string })[];
}

/** The back end's value for a region without a dialling code. */
const NO_CODE = '(null)';

/**
 * Groups records by the first letter of a field: `pinyinSort(cities, 'cityPinyin')`. Leaves out records without a
 * letter.
 */
export function pinyinSort<Row extends object>(records: Row[], field: keyof Row): LetterSection<Row>[] {
  const listed = records.filter(record => !('phoneCode' in record && record.phoneCode === NO_CODE));
  const sections = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map(title => ({
    title,
    data: listed
      .filter(record => String(record[field] ?? '')[0]?.toUpperCase() === title)
      .map((record, index) => ({ ...record, letter: index === 0 ? title : '' })),
  }));
  return sections.filter(({ data }) => data.length > 0);
}

/** Returns the index of the section that contains the country, or else of the last section. */
export function getDefaultIndex(sections: LetterSection<{ countryCode?: string }>[], countryCode?: string) {
  const found = sections.findIndex(({ data }) => data.some(row => row.countryCode === countryCode));
  return found < 0 ? Math.max(0, sections.length - 1) : found;
}
