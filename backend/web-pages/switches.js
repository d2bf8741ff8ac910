// Beside the phone stands what its owner does outside the app: restart it, get a notification, lose the network.
const isChinese = navigator.language.startsWith('zh');
const say = (chinese, english) => (isChinese ? chinese : english);

document.head.insertAdjacentHTML(
  'beforeend',
  `<style>
    nav { display: grid; gap: 10px; width: 168px; }
    @media (max-width: 680px) { nav { display: none; } }
    nav img { width: 96px; margin: 0 auto 16px; }
    button, select, nav a {
      height: 40px; padding: 0 14px; border: 0; border-radius: 20px;
      background: #fff; color: #0f2063; font: inherit; text-align: center; cursor: pointer;
    }
    nav a { line-height: 40px; text-decoration: none; }
    button:hover, select:hover, nav a:hover { background: #f4f7ff; }
    :focus-visible { outline: 2px solid #ec008c; outline-offset: 2px; }
  </style>`,
);
document.body.insertAdjacentHTML(
  'beforeend',
  `<nav>
    <img src="/launch.png" alt="Korvana" />
    <button type="button" id="restart">${say('重新启动', 'Restart')}</button>
    <button type="button" id="reset">${say('全新安装', 'Install anew')}</button>
    <button type="button" id="notify">${say('收到通知', 'Get a notification')}</button>
    <button type="button" id="lin">${say('登录银卡会员', 'Log in: Silver')}</button>
    <button type="button" id="zhou">${say('登录白金卡会员', 'Log in: Platinum')}</button>
    <a href="/pages/desktop" target="_blank">${say('在电脑上登录', 'Log in on desktop')}</a>
    <select aria-label="${say('网络', 'Network')}">
      <option value="normal">${say('网络正常', 'Good network')}</option>
      <option value="slow">${say('网络缓慢', 'Slow network')}</option>
      <option value="down">${say('服务故障', 'Service down')}</option>
    </select>
  </nav>`,
);

const MOODS = {
  normal: { delay: 0, failing: '' },
  slow: { delay: 3000, failing: '' },
  down: { delay: 0, failing: '.' },
};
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

on('#restart', 'click', restart);
on('#reset', 'click', () => {
  localStorage.clear();
  restart();
});
on('#notify', 'click', () =>
  phone.contentWindow.standIns?.push?.deliver({ redirect: { url: '/flight-search' } }),
);
on('#lin', 'click', () => tell('login').then(restart));
on('#zhou', 'click', () => tell('login', { mobile: '13900001003' }).then(restart));
on('select', 'change', ({ target }) => tell('mood', MOODS[target.value]));
