// Beside the phone stands what its owner does outside the app: restart it, get a notification, lose the network.
const ENGLISH = {
  重新启动: 'Restart',
  全新安装: 'Install anew',
  收到通知: 'Get a notification',
  登录体验账号: 'Log in as a guest',
  网络: 'Network',
  网络正常: 'Good network',
  网络缓慢: 'Slow network',
  服务故障: 'Service down',
};
const MOODS = {
  normal: { delay: 0, failing: '' },
  slow: { delay: 3000, failing: '' },
  down: { delay: 0, failing: '.' },
};

if (!navigator.language.startsWith('zh')) {
  for (const element of document.querySelectorAll('button, option')) {
    element.textContent = ENGLISH[element.textContent];
  }
}

const phone = document.querySelector('iframe');
const on = (selector, event, action) => document.querySelector(selector).addEventListener(event, action);
const tell = (address, data = {}) =>
  fetch(`/stand-in/${address}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(data),
  });
const restart = () => {
  phone.src = '/';
};

// The address that was asked for belongs to the app; with it in place a reload opens the same screen.
const path = location.hash.slice(1) || '/';
history.replaceState(null, '', path);
phone.src = path;

on('#restart', 'click', restart);
on('#reset', 'click', () => {
  localStorage.clear();
  restart();
});
on('#notify', 'click', () =>
  phone.contentWindow.standIns?.push?.deliver({ redirect: { url: '/flight-search' } }),
);
on('#login', 'click', () => tell('login').then(restart));
on('select', 'change', ({ target }) => tell('mood', MOODS[target.value]));
