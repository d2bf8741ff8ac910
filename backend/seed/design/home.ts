import { isPublished } from '../content/posts';
import { cardsOf } from '../mall/cards';
import { picture } from './blocks';
import { baggageRules, banner, block, CARD, clip, type DesignedPage, items } from './design';

/** The home tab. */
export const home: DesignedPage = {
  path: '/index',
  title: ['首页', 'Home'],
  styles: { paddingTop: '12px' },
  pieces: (say, { origin, themed }) => [
    block(
      'design/lead',
      {
        bgSelBtn: 'bgColor',
        bgColor: '#fff',
        margin: 4,
        leads: [
          { title: say('机票预订', 'Book'), href: '/flight-search', src: themed('flight-search') },
          { title: say('值机选座', 'Check in'), href: '/check-seat-selection', src: themed('check-seat') },
          { title: say('航班动态', 'Status'), href: '/flight-status-search', src: themed('flight-status') },
          {
            title: say('机票退改', 'Change trip'),
            href: '/ticket-refunds-home',
            src: themed('ticket-refund'),
          },
          {
            title: say('航变自助', 'Delays'),
            href: `login:${origin}/h5/selfService/irregularflight/toGetTicketPage.html`,
            src: themed('buzhengchang'),
          },
          { title: say('机上餐食', 'Meals'), href: '/canshi/canshigoumaixin', src: themed('canshi') },
          {
            title: say('行李购买', 'Baggage'),
            href: baggageRules(say),
            src: themed('xingli'),
          },
          { title: say('付费升舱', 'Upgrade'), href: '/shengcang', src: themed('shengcang') },
          { title: say('军警专区', 'Military'), href: '/junjingzhuanqu', src: themed('junjingcan') },
          { title: say('全部服务', 'Services'), href: '/service-center', src: themed('service-center') },
        ],
      },
      CARD,
    ),
    block(
      'design/announcement',
      {
        isLaunchSchedule: '1',
        launchScheduleId: 9021,
        fontSize: 14,
        lineHeight: 1.4,
        moreLink: '/notice-list',
      },
      CARD,
    ),
    block(
      'design/carousel',
      {
        height: 150,
        time: 4,
        borderType: '1',
        carousel: {
          carouselItems: [
            {
              src: banner(say, 'member-day'),
              link: '/article?articleId=83001',
              title: say('28日会员日', 'Member day'),
            },
            {
              src: banner(say, 'island-season'),
              link: '/flight-search?dst=SYX',
              title: say('去海边，晒太阳', 'To the sea'),
            },
            {
              src: banner(say, 'snow-mountain'),
              link: '/flight-search?dst=LJG',
              title: say('去看日照金山', 'Golden peaks'),
            },
            {
              src: banner(say, 'new-route'),
              link: '/flight-search?dst=CNX',
              title: say('昆明直飞清迈', 'Kunming to Chiang Mai'),
            },
            {
              src: banner(say, 'student-fares'),
              link: '/user/certification',
              title: say('学生票', 'Student fares'),
            },
          ],
        },
      },
      { marginBottom: '12px' },
    ),
    block(
      'design/layout',
      {
        showTitle: true,
        titleText: say('热门目的地', 'Popular destinations'),
        moreWords: say('查看更多', 'More'),
        moreLink: '/flight-search',
        height: 160,
        structure: 'x',
        margin: 8,
        data: {
          proportion: '1:1',
          children: [
            {
              proportion: '1:1:1',
              images: [
                {
                  src: banner(say, 'sanya'),
                  link: '/flight-search?dst=SYX',
                  title: say('三亚', 'Sanya'),
                },
                {
                  src: banner(say, 'lijiang'),
                  link: '/flight-search?dst=LJG',
                  title: say('丽江', 'Lijiang'),
                },
                {
                  src: banner(say, 'kunming'),
                  link: '/flight-search?dst=KMG',
                  title: say('昆明', 'Kunming'),
                },
              ],
            },
            {
              proportion: '1:1:1',
              images: [
                {
                  src: banner(say, 'chengdu'),
                  link: '/flight-search?dst=CTU',
                  title: say('成都', 'Chengdu'),
                },
                {
                  src: banner(say, 'beijing'),
                  link: '/flight-search?dst=BJS',
                  title: say('北京', 'Beijing'),
                },
                {
                  src: banner(say, 'shanghai'),
                  link: '/flight-search?dst=SHA',
                  title: say('上海', 'Shanghai'),
                },
              ],
            },
          ],
        },
      },
      { marginLeft: '12px', marginRight: '12px', marginBottom: '12px' },
    ),
    block(
      'design/product',
      {
        showTitle: true,
        titleText: say('说走就走的装备', 'Ready to go'),
        moreWords: say('更多', 'More'),
        moreLink: '/search?frontCategoryId=6100',
        showName: true,
        showPrice: true,
        showSmallPrice: true,
        backgroundType: 'bgColor',
        bgColor: 'transparent',
      },
      { marginBottom: '12px' },
      items(30005, 30101, 30102, 30107, 30106, 30109, 30006, 30104),
    ),
    picture(banner(say, 'meals'), '/canshi/canshigoumaixin', say('云端也有好味道', 'Meals on board')),
    block(
      'design/water-flow',
      {
        titleText: say('旅行灵感', 'Travel ideas'),
        itemSize: 20,
        videoList: [
          clip(origin, 'wing-morning', say('清晨六点的机翼', 'The wing at six')),
          clip(origin, 'lake-dawn', say('湖边等日出', 'Waiting for the sun')),
        ],
      },
      {},
      world => ({ itemData: cardsOf(world).slice(0, 40), articleData: world.posts.filter(isPublished) }),
    ),
  ],
};
