import type { RuleMessages } from './rules';

export const chinese: RuleMessages = {
  required: '请填写{label}',
  pattern: '{label}格式不正确',
  validator: '{label}不正确',
  min: '{label}不能少于{min}',
  max: '{label}不能超过{max}',
  len: '{label}的长度应为{len}',
};

export const english: RuleMessages = {
  required: 'Please fill in: {label}',
  pattern: 'Please check the format: {label}',
  validator: 'Please check: {label}',
  min: '{label}: at least {min}',
  max: '{label}: at most {max}',
  len: '{label}: must have a length of {len}',
};
