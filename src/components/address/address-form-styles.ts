import { createStyle } from '@/utils/theme';

/** The look of forms with a label at the left of each row: addresses, travellers, documents. */
export const addressFormStyles = createStyle({
  formContainer: { flex: 1, paddingHorizontal: 12, paddingTop: 8 },
  /** What opens a choice, at the right end of its row. */
  sexTrigger: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  sexTriggerText: { color: '$colorText' },
  inputItemText: { minWidth: 70, marginRight: 20, color: '$colorBtnText', fontSize: 14 },
  listItemStyle: { minHeight: 44, marginHorizontal: 12, paddingLeft: 0, paddingRight: 0 },
  listItemBottomBorder: { borderBottomWidth: 1, borderBottomColor: '$colorBorder' },
  lineWrapStyle: { paddingRight: 0 },
  submitBtn: { height: 40, marginTop: 36, borderRadius: 20 },
  buttonText: { fontSize: 14 },
});
