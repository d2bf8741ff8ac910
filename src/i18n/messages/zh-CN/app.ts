/** Texts of the app's shell that no screen shares. */
export default {
  'app.loadFailed': '页面加载失败，请检查网络后重试',
  'app.preparing': '页面正在准备中',
  'app.preparing.desc': '我们正在完善这项服务，很快与您见面',
  'app.request.timeout': '网络连接超时，请稍后重试',
  'app.request.unreachable': '网络连接失败，请检查网络后重试',
  'app.request.unreadable': '服务暂时不可用，请稍后重试',
  'app.retry': '重试',
  'app.startFailed': '暂时无法打开，请稍后重试',
  'app.tab.market': '好物',
  'app.tab.member': '会员',
  'app.tab.trip': '行程',
  'app.update.later': '暂不更新',
  'app.update.now': '立即更新',
};
