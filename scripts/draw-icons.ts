import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import {
  mdiAccountArrowLeftOutline,
  mdiAccountArrowRightOutline,
  mdiAccountGroupOutline,
  mdiAirplane,
  mdiAirplaneTakeoff,
  mdiAlertCircle,
  mdiAlertCircleOutline,
  mdiAlertOutline,
  mdiArrowLeft,
  mdiArrowRight,
  mdiAutorenew,
  mdiBagSuitcaseOutline,
  mdiBellOutline,
  mdiBroom,
  mdiCalendarBlankOutline,
  mdiCalendarClockOutline,
  mdiCalendarMonthOutline,
  mdiCameraIris,
  mdiCameraOutline,
  mdiCardAccountDetailsOutline,
  mdiCartArrowRight,
  mdiCartOutline,
  mdiChat,
  mdiCheck,
  mdiCheckboxMarkedOutline,
  mdiCheckCircle,
  mdiCheckCircleOutline,
  mdiCheckDecagramOutline,
  mdiClipboardArrowLeftOutline,
  mdiClockOutline,
  mdiClose,
  mdiCloseCircle,
  mdiCogOutline,
  mdiCommentProcessingOutline,
  mdiContentCopy,
  mdiCrosshairsGps,
  mdiCrownCircleOutline,
  mdiCrownOutline,
  mdiCurrencyCny,
  mdiDotsHorizontal,
  mdiEyeOffOutline,
  mdiEyeOutline,
  mdiFilterOutline,
  mdiHeadset,
  mdiHeart,
  mdiHeartOutline,
  mdiHelpCircleOutline,
  mdiHomeOutline,
  mdiHomeVariantOutline,
  mdiImageOutline,
  mdiInformationOutline,
  mdiLightningBolt,
  mdiLineScan,
  mdiMagnify,
  mdiMapMarker,
  mdiMapMarkerOutline,
  mdiMessageOutline,
  mdiMessageTextOutline,
  mdiMinus,
  mdiMinusCircle,
  mdiMinusCircleOutline,
  mdiPackageDown,
  mdiPackageUp,
  mdiPencilOutline,
  mdiPhoneOutline,
  mdiPlus,
  mdiPlusCircleOutline,
  mdiPodcast,
  mdiRadioboxMarked,
  mdiRefresh,
  mdiShareVariantOutline,
  mdiShoePrint,
  mdiShopping,
  mdiShoppingOutline,
  mdiSilverwareForkKnife,
  mdiSkipNextCircle,
  mdiSquareEditOutline,
  mdiStar,
  mdiStarCircleOutline,
  mdiStarHalfFull,
  mdiStarOutline,
  mdiStore,
  mdiStorefrontOutline,
  mdiStoreOutline,
  mdiSwapHorizontal,
  mdiThumbUp,
  mdiThumbUpOutline,
  mdiTrashCan,
  mdiTrashCanOutline,
  mdiTrayArrowDown,
  mdiTrendingDown,
  mdiViewGrid,
  mdiViewGridOutline,
  mdiVolumeHigh,
  mdiWarehouse,
} from '@mdi/js';
import { siAlipay, siApple, siQq, siSinaweibo, siWechat } from 'simple-icons';
import { formatPath, movePath, type Path, parsePath } from './svg-path';

// Generates the path tables of the kit's and the app's icons: `npx tsx scripts/draw-icons.ts`.
// Icons are drawn on a grid of 24 units and stored on one of 1024.
const grid = 24;
const middle = grid / 2;
const stored = 1024;

type Shape = { d: string; fill?: string };
type Icons = Record<string, Shape[]>;

/** Scales and rotates a drawing around its centre, then moves it. */
function place(d: string, { scale = 1, turn = 0, x = 0, y = 0 }): Path {
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  return movePath(parsePath(d), ([px, py]) => [
    (px - middle) * cos - (py - middle) * sin + middle + x,
    (px - middle) * sin + (py - middle) * cos + middle + y,
  ]);
}

function shape(fill: string | undefined, ...parts: (string | Path)[]): Shape {
  const path = parts.flatMap(part => (typeof part === 'string' ? parsePath(part) : part));
  const d = formatPath(movePath(path, ([x, y]) => [(x * stored) / grid, (y * stored) / grid]));
  return fill === undefined ? { d } : { d, fill };
}

/** Creates icons with a single path and the same fill. */
const single = (fill: string | undefined, drawings: Record<string, string | Path>): Icons =>
  Object.fromEntries(Object.entries(drawings).map(([name, drawing]) => [name, [shape(fill, drawing)]]));

// Outlines run clockwise, holes counterclockwise.
const circle = (r: number, x = middle, y = middle) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;
const hole = (r: number, x = middle, y = middle) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;
const boxHole = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}a${r} ${r} 0 0 0 ${-r} ${r}v${height - 2 * r}a${r} ${r} 0 0 0 ${r} ${r}` +
  `h${width - 2 * r}a${r} ${r} 0 0 0 ${r} ${-r}v${2 * r - height}a${r} ${r} 0 0 0 ${-r} ${-r}z`;

const disc = circle(10);
const ring = circle(10) + hole(8);
const square = box(3, 3, 18, 18, 2.5);
const frame = square + boxHole(4.5, 4.5, 15, 15, 1);
/** Scales down brand logos, which have no margin, to match the other icons. */
const mark = ({ path }: { path: string }) => place(path, { scale: 0.875 });

const tick = 'M10 17L5 12L6.41 10.59L10 14.17L17.59 6.58L19 8L10 17Z';
const cross = place(mdiClose, { scale: 0.7 });

const chevron = 'M7.3 5.4L8.7 4L16.7 12L8.7 20L7.3 18.6L13.9 12z';
const chevrons = {
  up: place(chevron, { turn: -90 }),
  down: place(chevron, { turn: 90 }),
  left: place(chevron, { turn: 180 }),
  right: chevron,
};
const triangle = 'M8 4.2Q8 3 9 3.8L17.4 11.2Q18.3 12 17.4 12.8L9 20.2Q8 21 8 19.8z';

const grey = '#6E6E6E';
const white = '#FFFFFF';

const kitIcons: Icons = {
  ...single(grey, {
    reduce: mdiMinus,
    'score-fill': mdiStar,
    'score-halffill': mdiStarHalfFull,
    edit1: mdiPencilOutline,
    'add-to': mdiPlus,
    ashcan: mdiTrashCanOutline,
    collection: mdiStarOutline,
    complete: mdiCheckCircle,
    close: mdiClose,
    info: mdiInformationOutline,
    more: mdiDotsHorizontal,
    'multiple-choice': mdiCheckboxMarkedOutline,
    'not-selected': ring,
    refresh: mdiRefresh,
    search: mdiMagnify,
    'single-choice': mdiRadioboxMarked,
    speaker: mdiVolumeHigh,
    'right-fill': triangle,
    tick: mdiCheck,
    store: mdiStorefrontOutline,
    ...chevrons,
  }),
  ...single('#CC342C', {
    'jump-overt': mdiSkipNextCircle,
    'half-selected': mdiMinusCircle,
    'multiple-choice1': mdiCheckCircle,
    // A corner badge. Its text is in the upper 40 percent.
    jiaobiao: 'M0 0H20Q24 0 24 4V9.6H4Q0 9.6 0 5.6z',
  }),
  ...single('#E5E5E5', { picture: mdiImageOutline, past: circle(12) }),
  ...single('#CCCCCC', { 's_not-selected': frame }),
  ashcan1: [shape(grey, disc), shape(white, place(mdiTrashCan, { scale: 0.58 }))],
  error: [shape(grey, disc), shape(white, cross)],
  now: [shape('#F5C2BF', circle(12)), shape('#CC342C', circle(6))],
  loading: [
    shape('#E5E5E5', circle(10) + hole(7.5)),
    shape('#CC342C', 'M12 2a10 10 0 0 1 10 10h-2.5a7.5 7.5 0 0 0-7.5-7.5z'),
  ],
  s_selected: [shape('#3267F0', square), shape(white, tick)],
  'noselect-disable': [shape('#F0F0F0', disc), shape('#E5E5E5', ring)],
  s_noselected_disabled: [shape('#EEEEEE', square), shape('#CCCCCC', frame)],
  'read-only': [shape('#FFECEB', disc), shape('#F5C2BF', ring), shape('#F5C2BF', tick)],
  'selected-disable': [shape('#F0F0F0', disc), shape('#E5E5E5', ring), shape('#E5E5E5', tick)],
  's_selected-disable': [shape('#EEEEEE', square), shape('#CCCCCC', frame), shape('#CCCCCC', tick)],
};

// A seat from above. The cushion and the arms don't overlap, since the cabin map fills them with transparent colours.
const cushion = box(5.5, 2.5, 13, 14, 2.5);
const arms =
  'M2 9h2v7a2.5 2.5 0 0 0 2.5 2.5h11a2.5 2.5 0 0 0 2.5-2.5v-7h2v7.5a5 5 0 0 1-5 5h-10a5 5 0 0 1-5-5z';
const seatTick = place(mdiCheck, { scale: 0.5, y: -2.5 });
const seatCross = place(mdiClose, { scale: 0.6, y: -2.5 });

const petals = [0, 72, 144, 216, 288].map(degrees => {
  const angle = (degrees * Math.PI) / 180;
  return circle(2.7, middle + 3.7 * Math.sin(angle), middle - 3.7 * Math.cos(angle));
});
// Three slanted bars that touch each other.
const bar = (x: number) => `M${x + 3.2} 5h6.4l-3.2 14h-6.4z`;
const lens = ['#F4B400', '#F57C00', '#3DB44B', '#1E9BE9', '#7E57C2', '#E5484D'];

const appIcons: Icons = {
  ...single(grey, {
    'icon-address': mdiMapMarkerOutline,
    'icon-back-to-cart': mdiCartArrowRight,
    'icon-bianji': mdiPencilOutline,
    'icon-browse-footprint': mdiShoePrint,
    'icon-a-rili_calendar-three1': mdiCalendarMonthOutline,
    'icon-calendar': mdiCalendarBlankOutline,
    'icon-canshi': mdiSilverwareForkKnife,
    'icon-cart': mdiCartOutline,
    'icon-category': mdiViewGridOutline,
    'icon-category-fill': mdiViewGrid,
    'icon-check-selected': mdiCheckCircle,
    'icon-checkmark': mdiCheck,
    'icon-chenggong_success': mdiCheckDecagramOutline,
    'icon-circle': ring,
    'icon-clear': mdiBroom,
    'icon-close': mdiClose,
    'icon-cross': mdiClose,
    'icon-customer-service': mdiHeadset,
    'icon-delete': mdiTrashCanOutline,
    'icon-down': chevrons.down,
    'icon-down-fills': place(triangle, { turn: 90 }),
    'icon-download': mdiTrayArrowDown,
    'icon-edit': mdiSquareEditOutline,
    'icon-error': mdiCloseCircle,
    'icon-exclamation': mdiAlertCircle,
    'icon-fall': mdiTrendingDown,
    'icon-favorite': mdiStarOutline,
    'icon-filter': mdiFilterOutline,
    'icon-finish': mdiCheckCircle,
    'icon-fuzhi': mdiContentCopy,
    'icon-gou': mdiCheck,
    'icon-group-buying': mdiAccountGroupOutline,
    'icon-hangli': mdiBagSuitcaseOutline,
    'icon-heart': mdiHeartOutline,
    'icon-hidden': mdiEyeOffOutline,
    'icon-home1': mdiHomeOutline,
    'icon-huiyuan': mdiCrownCircleOutline,
    'icon-huiyuanzhongxin': mdiCardAccountDetailsOutline,
    'icon-ic-zorbin-arrowDown': chevrons.down,
    'icon-ic-zorbin-arrowTop': chevrons.up,
    'icon-information': mdiInformationOutline,
    'icon-jianshao': mdiMinusCircleOutline,
    'icon-jifenguanli': mdiStarCircleOutline,
    'icon-left': chevrons.left,
    'icon-like-filling': mdiHeart,
    'icon-loading': 'M12 2a10 10 0 1 1-10 10h2a8 8 0 1 0 8-8z',
    'icon-location-fill': mdiMapMarker,
    'icon-message': mdiMessageTextOutline,
    'icon-message-box': mdiCommentProcessingOutline,
    'icon-money': [...parsePath(ring), ...place(mdiCurrencyCny, { scale: 0.6 })],
    'icon-more': mdiDotsHorizontal,
    'icon-notice': mdiBellOutline,
    'icon-outlet': mdiStoreOutline,
    'icon-outlet-fill': mdiStore,
    'icon-photo-taking': mdiCameraOutline,
    'icon-pickup-receiver': mdiPackageDown,
    'icon-pickup-sender': mdiPackageUp,
    'icon-picture': mdiImageOutline,
    'icon-plus': mdiPlus,
    'icon-plusquanyi': mdiCrownOutline,
    'icon-podcast': mdiPodcast,
    'icon-positioning': mdiCrosshairsGps,
    'icon-pre-sale': mdiCalendarClockOutline,
    'icon-qifei_take-off-one': mdiAirplaneTakeoff,
    'icon-radio-selected': mdiRadioboxMarked,
    'icon-refresh': mdiRefresh,
    'icon-right': chevrons.right,
    'icon-right-fills': triangle,
    'icon-scan': mdiLineScan,
    'icon-score-fill': mdiStar,
    'icon-search': mdiMagnify,
    'icon-shangmenqujian-jijianren': mdiAccountArrowRightOutline,
    'icon-shangmenqujian-shoujianren': mdiAccountArrowLeftOutline,
    'icon-share': mdiShareVariantOutline,
    'icon-shezhi': mdiCogOutline,
    'icon-shijian-xianxing': mdiClockOutline,
    'icon-shopping-bag': mdiShoppingOutline,
    'icon-shopping-bag-fill': mdiShopping,
    'icon-shopping-cart': mdiCartOutline,
    'icon-shouhoudan': mdiClipboardArrowLeftOutline,
    'icon-shut': mdiCloseCircle,
    'icon-spike': mdiLightningBolt,
    'icon-star': mdiStarOutline,
    'icon-store': mdiStorefrontOutline,
    'icon-telephone': mdiPhoneOutline,
    'icon-thumbs-up': mdiThumbUpOutline,
    'icon-thumbs-up-fill': mdiThumbUp,
    'icon-tixingshixin': mdiAlertCircle,
    'icon-tuigai': mdiAutorenew,
    'icon-up': chevrons.up,
    'icon-up-fills': place(triangle, { turn: -90 }),
    'icon-user-home': mdiHomeVariantOutline,
    'icon-visible': mdiEyeOutline,
    'icon-warehouse-fill': mdiWarehouse,
    'icon-warning': mdiAlertOutline,
    'icon-xuanzhongjiaobiao': [
      ...parsePath('M24 0L0 24H24z'),
      ...place(mdiCheck, { scale: 0.6, x: 4.6, y: 4.8 }),
    ],
    'icon-zengjia': mdiPlusCircleOutline,
    'icon-zhuyix': mdiAlertCircleOutline,
  }),
  ...single(undefined, {
    'icon-sort1': mdiSwapHorizontal,
    'icon-wancheng': mdiCheckCircleOutline,
    'icon-wenhao-xianxingyuankuang': mdiHelpCircleOutline,
  }),
  ...single('', { 'icon-youjiantou': mdiArrowRight, 'icon-zuojiantou': mdiArrowLeft }),
  ...single('#EC008C', { 'icon-feiji_airplane': place(mdiAirplane, { turn: 45 }) }),
  ...single('#1278FE', {
    'icon-alipay': mark(siAlipay),
    'icon-zhifubao': mark(siAlipay),
    'icon-zhifubaozhifu': mark(siAlipay),
  }),
  ...single('#07C160', { 'icon-wechat': mark(siWechat) }),
  ...single('#1EBAFC', { 'icon-qq': mark(siQq) }),
  ...single('#E6162D', { 'icon-weibo': mark(siSinaweibo) }),
  ...single('#000000', { 'icon-apple': mark(siApple) }),
  'icon-wechatpay': [shape('#07C160', mdiChat), shape(white, place(tick, { scale: 0.7, y: -1 }))],
  'icon-unionpay': [shape('#E21836', bar(0.8)), shape('#00447C', bar(7.2)), shape('#007B84', bar(13.6))],
  'icon-huabei': [shape('#1E9BE9', disc), shape(white, ...petals)],
  'icon-yibao': [
    shape('#1D983C', 'M2 9V7a3 3 0 0 1 3-3H19a3 3 0 0 1 3 3V9z'),
    shape('#1D983C', `M2 11H22V17a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3z${boxHole(5, 14.5, 5, 2, 0.5)}`),
  ],
  'icon-circle-of-friends': mdiCameraIris.split(/(?=M)/).map((blade, index) => shape(lens[index], blade)),
  'icon-download-circular': [shape('#000000', disc), shape(white, place(mdiTrayArrowDown, { scale: 0.6 }))],
  'icon-xiaoxi1': [
    shape('#707070', mdiMessageOutline),
    shape('#707070', 'M6 7h12v2H6z'),
    shape('#707070', 'M6 11h8v2H6z'),
  ],
  'icon-xuanzhong': [shape('#0F2063', cushion), shape('#0F2063', arms), shape(white, seatTick)],
  'icon-yixuan': [shape('#9FA6C1', cushion), shape('#9FA6C1', arms), shape(white, seatTick)],
  'icon-kexuan': [shape('#CFD2E0', cushion), shape('#CFD2E0', arms)],
  'icon-bukexuan': [shape('#EAEAEA', cushion, seatCross), shape('#EAEAEA', arms)],
};

/** Gives some icons a wider view box and centres their drawing in it. */
function widen(icons: Icons, widths: Record<string, number>) {
  const widened = Object.entries(icons).map(([name, shapes]) => {
    const shift = ((widths[name] ?? stored) - stored) / 2;
    const center = (d: string) => formatPath(movePath(parsePath(d), ([x, y]) => [x + shift, y]));
    return [name, shapes.map(({ d, ...rest }) => ({ d: center(d), ...rest }))];
  });
  const viewBox = Object.entries(widths).map(([name, width]) => [name, `0 0 ${width} ${stored}`]);
  return { viewBox: Object.fromEntries(viewBox), ...Object.fromEntries(widened) };
}

function write(file: string, name: string, icons: object) {
  writeFileSync(
    file,
    `// Generated by scripts/draw-icons.ts.\nexport const ${name} = ${JSON.stringify(icons)};\n`,
  );
  execFileSync('npx', ['biome', 'check', '--write', file]);
}

write('src/kit/icon/paths.ts', 'kitIcons', widen(kitIcons, { picture: 1170 }));
write(
  'src/components/icon/svg-icon.ts',
  'svgIcon',
  widen(appIcons, {
    'icon-yibao': 1099,
    'icon-qifei_take-off-one': 1088,
    'icon-feiji_airplane': 1075,
    'icon-a-rili_calendar-three1': 1075,
    'icon-huiyuanzhongxin': 1072,
    'icon-cart': 1170,
    'icon-favorite': 1137,
    'icon-message-box': 1185,
    'icon-podcast': 1117,
  }),
);
