/** Adds the English version of some fields to a record. */
export const bilingual = <Row extends object>(
  record: Row & { english?: object },
  english: Partial<NoInfer<Row>>,
): Row => Object.assign(record, { english: { ...record.english, ...english } });
