/*
 * Checks which `&nbsp;` `plainPage` turns into ordinary blanks and which it keeps.
 */
import { plainPage } from './page-templates';

test('lets lines break between words, but not before a unit, and keeps the blanks that indent a text', () => {
  const page = plainPage('<p>&nbsp;&nbsp;Two&nbsp;bags&nbsp;of&nbsp;23&nbsp;kg</p>');
  expect(page).toContain('<p>&nbsp;&nbsp;Two bags of 23&nbsp;kg</p>');
});
