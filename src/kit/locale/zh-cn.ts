const choice = { cancel: '取消', confirm: '确定' };
const input = { placeholder: '请输入' };
const dateUnits = { year: '年', month: '月', day: '日', hour: '时', minute: '分' };
const months = Array.from({ length: 12 }, (_, month) => `${month + 1}月`);

export const zhCN = {
  lang: 'zh-cn',
  ActionSheet: { cancelText: '取消' },
  ActivityView: { cancelText: '取消' },
  Address: {
    setAsDefaultText: '设为默认',
    editText: '编辑',
    deleteText: '删除',
    defaultText: '默认地址',
  },
  AddressPicker: {
    defaultProvinceTitle: '请选择省份',
    defaultCityTitle: '请选择城市',
    defaultRegionTitle: '请选择县/区',
    defaultStreetTitle: '请选择街道',
    title: '请选择',
  },
  Calendar: {
    monthNames: months,
    monthNamesShort: months,
    dayNames: ['周日', '周一', '周二', '周三', '周四', '周五', '周六'],
    dayNamesShort: ['日', '一', '二', '三', '四', '五', '六'],
    yearTitle: '年',
    today: '今天',
    start: '开始',
    end: '结束',
    confirm: '确认',
    selected: '已选',
    selectedDate: '已选日期',
    total: '共',
    days: '天',
    noEndInfo: '请选择结束日期',
  },
  Clipboard: { copied: '内容已复制' },
  DatePicker: { ...dateUnits, extra: '请选择' },
  DatePickerView: dateUnits,
  Filter: { reset: '重置', confirm: '确定' },
  Form: input,
  InputItem: input,
  Menu: choice,
  Modal: { ...choice, title: '标题', remark: '辅助文本' },
  Picker: choice,
  SearchBar: { cancel: 'Cancel' },
  Upload: {
    choose: '请选择',
    cancel: '取消',
    photograph: '拍照',
    photoalbum: '相册',
    fail: '权限获取失败',
    prompt: '为了正常使用图片功能，请开始相机及相册访问权限',
    setting: '前往设置',
  },
  Video: { speed: '倍速', default: '默认' },
};

export type KitTexts = typeof zhCN;
