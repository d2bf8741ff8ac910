/*
 * Pins how message content and text templates behave on malformed or missing input, where both
 * functions fall back to what they were given instead of throwing.
 */
import { formatMessageData, formatTemplateMessage } from './templates';

it('reads a message, also with invalid content', () => {
  const noticeTemplate = { noticeTemplateMapping: [{ occupyName: 'POST_ID', value: '7' }] };
  const letter = { id: 1, title: 'old', content: JSON.stringify({ title: 'new', noticeTemplate }) };
  const { message, getFieldFromTempMapping } = formatMessageData(letter);
  expect(message).toMatchObject({ id: 1, title: 'new' });
  expect([getFieldFromTempMapping('POST_ID'), getFieldFromTempMapping('AVATAR')]).toEqual(['7', undefined]);

  // Cut-off JSON, a JSON null, an empty text and no content at all add no fields, so the message
  // equals the letter.
  for (const content of ['{"title":', 'null', '', undefined]) {
    const read = formatMessageData({ id: 1, content });
    expect(read.message).toEqual({ id: 1, content });
    expect(read.getFieldFromTempMapping('POST_ID')).toBeUndefined();
  }
});

// The plural case yields `count` because such an element holds its argument's name, and its
// options are dropped.
it.each([
  ['{name}送你{itemName}', { name: '小明', itemName: '<b>机票</b>' }, '小明送你<b>机票</b>'],
  ['{name}送你好礼', {}, '{name}送你好礼'],
  ['{name}送你好礼', { name: null }, '送你好礼'],
  ['{count, plural, other {#件}}好礼', { count: 2 }, 'count好礼'],
  ['{name送你好礼', { name: '小明' }, '{name送你好礼'],
  ['{toString}', {}, '{toString}'],
  ['', {}, ''],
  [undefined, {}, undefined],
])('fills %p from %j', (template, values, text) => {
  expect(formatTemplateMessage(template, values)).toBe(text);
});
