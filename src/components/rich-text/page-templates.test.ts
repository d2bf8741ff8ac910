import { plainPage } from './page-templates';

test('lets lines break between words, and keeps the blanks that indent a text', () => {
  const page = plainPage('<p>&nbsp;&nbsp;Two&nbsp;hours&nbsp;before&nbsp;departure</p>');
  expect(page).toContain('<p>&nbsp;&nbsp;Two hours before departure</p>');
});
