const texts = { title: '标题', remark: '辅助文本', cancel: '取消', confirm: '确定' };

export const useComponentLocale = (_component: string, locale?: Partial<typeof texts>) => ({
  ...texts,
  ...locale,
});
