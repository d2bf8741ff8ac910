/** A record for Chinese readers, with the fields that English ones read in its place. */
export const bilingual = <Row extends object>(
  record: Row & { english?: object },
  english: Partial<NoInfer<Row>>,
): Row => Object.assign(record, { english: { ...record.english, ...english } });
