import { chinese } from './messages';
import { check, type Rule } from './rules';

test.each<[string, unknown, Rule[], string[]]>([
  ['an empty list', [], [{ required: true }], ['请填写证件']],
  ['a 0', 0, [{ required: true }], []],
  [
    'an empty field that may be empty',
    '',
    [{ pattern: /^\d+$/ }, { min: 3 }, { validator: () => false }],
    [],
  ],
  ['a pattern', 'a1', [{ pattern: /^\d+$/, message: '只能输入数字' }], ['只能输入数字']],
  ['a long text', '12345', [{ max: 4 }], ['证件不能超过4']],
  ['a small number', 2, [{ min: 3 }], ['证件不能少于3']],
  [
    'two broken rules',
    '1',
    [
      { len: 2, message: '一' },
      { validator: value => value === '2', message: '二' },
    ],
    ['一', '二'],
  ],
])('%s', (_, value, rules, errors) => {
  expect(check(value, rules, '证件', chinese)).toEqual(errors);
});
