/*
 * Serves small static web pages in Chinese or English for links that open outside the app. Each
 * route picks a title and paragraphs and passes them to one shared template. The policy table also
 * feeds isPolicyAddress, which tells whether an address leads to one of its entries.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';

interface Page {
  title: string;
  text: string[];
}

/**
 * Keys are the articleId values of the links. A new entry is served by /article and recognised by
 * isPolicyAddress without further changes. That function expects an & after the id, which keeps
 * 4009 from matching 40091.
 */
const POLICIES: Record<string, Page> = {
  '4009': {
    title: '隐私政策',
    text: [
      'Korvana 重视您的个人信息。我们只收集为您提供航班、会员与商城服务所必需的信息，并按照法律要求妥善保管。',
      '在您购票、值机或申请售后时，我们会使用您提供的姓名、证件号码与联系方式；未经您的同意，我们不会将其用于其他目的。',
      '您可以随时在“我的”中查看、更正您的信息，或申请注销账户。如有疑问，请致电 400-855-0137。',
    ],
  },
  '6010': {
    title: 'Cookie政策',
    text: [
      'Cookie 帮助我们记住您的登录状态与语言选择，让您下次使用时更加方便。',
      '您可以在系统设置中清除应用数据以删除 Cookie。删除后，您需要重新登录。',
    ],
  },
};

/** The consent screen opens its two policies outside the app, where their address would be the app again. */
export const isPolicyAddress = (address: string) =>
  address.startsWith('/article?') && Object.keys(POLICIES).some(id => address.includes(`articleId=${id}&`));

/**
 * The html helper of Hono escapes the inserted strings, so page texts are plain text and markup in
 * them would be shown literally. The paragraphs are built with html themselves and therefore keep
 * their tags.
 */
const render = (c: Context, { title, text }: Page) =>
  c.html(html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body { margin: 0 auto; max-width: 640px; padding: 24px 20px 48px; color: #333; font: 15px/1.8 system-ui, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; }
          h1 { color: #0f2063; font-size: 22px; }
        </style>
      </head>
      <body><h1>${title}</h1>${text.map(paragraph => html`<p>${paragraph}</p>`)}</body>
    </html>`);

/** Pages of the airline's web site, for links that leave the app. */
export function pageRoutes() {
  const routes = new Hono();
  routes.get('/article', c => {
    // A missing articleId is looked up like an unknown one, and both end in the 404 answer.
    const policy = POLICIES[c.req.query('articleId') ?? ''];
    return policy ? render(c, policy) : c.notFound();
  });
  routes.get('/pages/feedback', c =>
    render(c, { title: '旅客反馈', text: ['感谢您的反馈。请致电 400-855-0137，我们将尽快与您联系。'] }),
  );
  routes.get('/pages/en', c =>
    render(c, {
      title: 'Korvana in English',
      text: ['Book flights, check in and manage your trip. For help in English, call +86 400-855-0137.'],
    }),
  );
  // Accepts whatever channel the link names and shows the same greeting, as the parameter isn't
  // read.
  routes.get('/olchat/:channel/', c =>
    render(c, {
      title: '在线客服',
      text: ['您好，我是 Korvana 在线客服，很高兴为您服务。请问有什么可以帮您？'],
    }),
  );
  return routes;
}
