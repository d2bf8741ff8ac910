/** The records whose Latin names begin with one letter. */
export interface LetterSection<Row> {
  title: string;
  /** The first one carries the letter, so that its row can show it. */
  data: (Row & { letter: string })[];
}

/** How the back end marks a region that can't be dialled. */
const NO_CODE = '(null)';

/**
 * Sorts records into sections from A to Z by the first letter of a field: `pinyinSort(cities, 'cityPinyin')`.
 * Nobody could find those without one.
 */
export function pinyinSort<Row extends object>(records: Row[], field: keyof Row): LetterSection<Row>[] {
  const known = records.filter(record => !('phoneCode' in record && record.phoneCode === NO_CODE));
  const sections = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map(title => ({
    title,
    data: known
      .filter(record => String(record[field] ?? '')[0]?.toUpperCase() === title)
      .map((record, index) => ({ ...record, letter: index === 0 ? title : '' })),
  }));
  return sections.filter(({ data }) => data.length > 0);
}

/** The section that holds the country, else the last one. */
export function getDefaultIndex(sections: LetterSection<{ countryCode?: string }>[], countryCode?: string) {
  const found = sections.findIndex(({ data }) => data.some(row => row.countryCode === countryCode));
  return found < 0 ? Math.max(0, sections.length - 1) : found;
}
