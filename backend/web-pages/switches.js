// The panel next to the phone: logins, values for the app's forms, and controls such as notifications and the network.
const isChinese = navigator.language.startsWith('zh');
const say = (chinese, english) => (isChinese ? chinese : english);
document.documentElement.lang = say('zh-CN', 'en');

document.head.insertAdjacentHTML(
  'beforeend',
  `<style>
    aside { width: 272px; color: #0f2063; }
    aside img { width: 88px; margin-left: -4px; }
    aside p { margin: 12px 0 0; }
    h2 { margin: 24px 0 8px; color: #5b6a99; font-size: 13px; font-weight: 500; }
    button, select, aside a { color: inherit; font: inherit; text-decoration: none; cursor: pointer; }
    button, select { border: 0; background: none; }
    .members { display: grid; gap: 8px; }
    .members button { padding: 10px 16px; border-radius: 14px; background: #fff; text-align: left; }
    .members button:hover { background: #f4f7ff; }
    b { font-weight: 600; }
    small { display: block; color: #5b6a99; font-size: 13px; }
    dl { margin: 0; }
    dl div { display: flex; justify-content: space-between; padding: 2px 0; }
    dd { margin: 0; font-weight: 600; user-select: all; }
    dd.waiting { color: #5b6a99; font-weight: 400; user-select: none; }
    .phone { display: grid; grid-template-columns: auto auto; gap: 4px 16px; justify-items: start; }
    .phone > * { padding: 2px 0; }
    .phone > :hover { text-decoration: underline; }
    select { margin-left: -4px; }
    .phone a { grid-column: span 2; }
    :focus-visible { outline: 2px solid #ec008c; outline-offset: 2px; }
    #notification {
      position: absolute; top: 22px; right: 22px; left: 22px; padding: 12px 16px; border-radius: 18px;
      background: #fff; box-shadow: 0 8px 28px rgb(15 32 99 / 24%); color: #222; text-align: left;
      transition: transform 0.3s, opacity 0.3s, visibility 0.3s;
    }
    #notification:not(.shown) { transform: translateY(-24px); opacity: 0; visibility: hidden; }
  </style>`,
);
document.querySelector('main').insertAdjacentHTML(
  'beforeend',
  `<button type="button" id="notification">
    <b>Korvana</b><br />${say('下一站去哪儿？来看看近期航班', 'Where to next? Take a look at our flights.')}
  </button>`,
);
document.body.insertAdjacentHTML(
  'beforeend',
  `<aside>
    <img src="/launch.png" alt="Korvana" />
    <p>${say(
      '一家航空公司的手机应用，欢迎试用：订机票、付款、退票改期，一切都是虚拟的。',
      'An airline’s app to try out: book a flight, pay for it, change your mind. None of it is real.',
    )}</p>
    <h2>${say('登录为', 'Log in as')}</h2>
    <div class="members">
      <button type="button" data-mobile="13900001001">
        <b>${say('林晓航', 'Lin Xiaohang')}</b>
        <small>${say('银卡会员，已有行程和订单', 'Silver, with trips and orders')}</small>
      </button>
      <button type="button" data-mobile="13900001003">
        <b>${say('周以安', 'Zhou Yi’an')}</b>
        <small>${say('白金卡会员，通过分享赚取佣金', 'Platinum, earns by recommending')}</small>
      </button>
    </div>
    <h2>${say('应用会问到', 'What the app will ask for')}</h2>
    <dl>
      <div><dt>${say('短信验证码', 'SMS code')}</dt><dd id="smsCode" aria-live="polite"></dd></div>
      <div><dt>${say('积分支付密码', 'Points password')}</dt><dd id="pointPassword"></dd></div>
      <div><dt>${say('身份证号', 'ID number')}</dt><dd id="idNumber"></dd></div>
    </dl>
    <h2>${say('手机', 'The phone')}</h2>
    <div class="phone">
      <button type="button" id="notify">${say('收到通知', 'Get a notification')}</button>
      <button type="button" id="restart">${say('重启应用', 'Restart')}</button>
      <button type="button" id="reset">${say('重新安装', 'Reinstall')}</button>
      <select aria-label="${say('网络', 'Network')}">
        <option value="normal">${say('网络正常', 'Good network')}</option>
        <option value="slow">${say('网络缓慢', 'Slow network')}</option>
        <option value="down">${say('服务故障', 'Service down')}</option>
      </select>
      <a href="/pages/desktop" target="_blank">${say('扫码登录网站', 'Log in to the website with the app')}</a>
    </div>
  </aside>`,
);

const MOODS = {
  normal: { delay: 0, failing: '' },
  slow: { delay: 3000, failing: '' },
  down: { delay: 0, failing: '.' },
};
const phone = document.querySelector('iframe');
const notification = document.querySelector('#notification');
const on = (selector, event, action) => document.querySelector(selector).addEventListener(event, action);
const tell = (address, data = {}) =>
  fetch(`/stand-in/${address}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(data),
  });
const open = path => {
  phone.src = path;
};

for (const member of document.querySelectorAll('[data-mobile]')) {
  // Opens the tab that shows the user.
  member.addEventListener('click', () => tell('login', member.dataset).then(() => open('/buyer/index')));
}
on('#restart', 'click', () => open('/'));
on('#reset', 'click', async () => {
  await tell('logout');
  localStorage.clear();
  open('/');
});
on('#notify', 'click', () => {
  notification.className = 'shown';
  setTimeout(() => {
    notification.className = '';
  }, 8000);
});
on('#notification', 'click', () => {
  notification.className = '';
  phone.contentWindow.standIns?.push?.deliver({ redirect: { url: '/flight-search' } });
});
// After a reload of this page, the back end would still have the previous choice.
const setMood = () => tell('mood', MOODS[document.querySelector('select').value]);
on('select', 'change', setMood);
setMood();

async function showNotes() {
  const answer = await fetch('/stand-in/notes').catch(() => undefined);
  const { smsCode, ...notes } = (await answer?.json())?.data ?? {};
  const code = document.querySelector('#smsCode');
  const text = smsCode ?? say('发送后显示在这里', 'appears here');
  if (code.textContent !== text) code.textContent = text;
  code.className = smsCode ? '' : 'waiting';
  for (const [name, note] of Object.entries(notes)) document.getElementById(name).textContent = note;
}
showNotes();
setInterval(showNotes, 2000);
