import type { RuleMessages } from './rules';

export const chinese: RuleMessages = {
  required: '请填写{label}',
  pattern: '{label}格式不正确',
  validator: '{label}不正确',
  min: '{label}不能少于{min}',
  max: '{label}不能超过{max}',
  len: '{label}的长度应为{len}',
  unnamed: '此项',
};

export const english: RuleMessages = {
  required: 'Please fill in {label}',
  pattern: 'Please check the format of {label}',
  validator: 'Please check {label}',
  min: 'Please check {label}: at least {min}',
  max: 'Please check {label}: at most {max}',
  len: 'Please check {label}: it must have a length of {len}',
  unnamed: 'this field',
};
