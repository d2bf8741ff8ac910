import { EMAIL_REG, ID_CARD_REG, MOBILE_NUMBER_REG, PASSWORD_REG, URL_REG, USER_NAME_REG } from './patterns';

it.each([
  [MOBILE_NUMBER_REG, ['13912345678'], ['12912345678', '139123456789']],
  [USER_NAME_REG, ['周明', 'Anna_1'], ['周', 'Anna Smith', '周-明']],
  [PASSWORD_REG, ['Abcdefg1', 'Aa1\n中文 text ok'], ['abcdefg1', 'Abc1', 'Abcdefghijklmnopqrst1']],
  [ID_CARD_REG, ['110105491231002', '11010519491231002x'], ['110105194913310021']],
  [URL_REG, ['https://www.example.com/a?b=1#c'], ['/items/1', 'javascript:alert(1)']],
  [
    EMAIL_REG,
    ['li_na@example.com', 'Li.Na+air@mail.example.com.cn', 'lin@korvana.travel'],
    ['li_na@', 'li na@example.com', 'li_na@example', 'lin@example,com'],
  ],
])('%s accepts valid input only', (pattern, right, wrong) => {
  expect(right.filter(text => !pattern.test(text))).toEqual([]);
  expect(wrong.filter(text => pattern.test(text))).toEqual([]);
});
