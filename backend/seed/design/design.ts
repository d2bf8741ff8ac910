import type { DesignConfigs } from '@/design/configs';
import type { DesignDataAnswer, DesignNode, ServiceData } from '@/services/types/design';
import type { World } from '../../world';
import { cardOf } from '../mall/cards';

type Styles = Record<string, string | number>;

/** A block of a page, or a box around some. */
interface Piece {
  path?: string;
  config: object;
  /** What the back end fetches for the block, each time the page is asked for. */
  data?: (world: World) => ServiceData['_DATA_'];
  children?: Piece[];
}

/** A block as a designer places it: `block('design/carousel', { carousel: … }, { marginTop: '12px' })`. */
export const block = <Path extends keyof DesignConfigs>(
  path: Path,
  config: Partial<DesignConfigs[Path]>,
  __styles: Styles = {},
  data?: Piece['data'],
): Piece => ({ path, config: { ...config, __styles }, data });

export const box = (__styles: Styles, ...children: Piece[]): Piece => ({ config: { __styles }, children });

/** Says a thing in the language of the app that asks. */
export type Say = (chinese: string, english: string) => string;

interface Site {
  /** The address of the airline's web sites. */
  origin: string;
  /** The address of an icon in the look of the season. */
  themed: (name: string, group?: 'main' | 'distribution') => string;
}

export interface DesignedPage {
  path: string;
  title: [chinese: string, english: string];
  pieces: (say: Say, site: Site) => Piece[];
  /** Of the whole page. */
  styles?: Styles;
}

/** A page as the design service sends it. */
export function toAnswer(
  { path: page, title, pieces, styles = {} }: DesignedPage,
  say: Say,
  origin: string,
  world: World,
): DesignDataAnswer {
  const nodes: DesignNode[] = [];
  const serviceData: Record<string, ServiceData> = {};
  function add({ path, config, data, children = [] }: Piece): string {
    const id = `${page}#${nodes.length + 1}`;
    const node: DesignNode = {
      id,
      type: path ? 'component' : 'container',
      path,
      config: config as DesignNode['config'],
    };
    nodes.push(node);
    node.childIds = children.map(add);
    if (data) serviceData[id] = { _DATA_: data(world) };
    return id;
  }
  const themed: Site['themed'] = (name, group = 'main') =>
    `/_themes/${group}/${world.appConfig.theme}/${name}.png`;
  add(box(styles, ...pieces(say, { origin, themed })));
  return { designData: { body: JSON.stringify(nodes) }, serviceData, page: { title: say(...title) } };
}

/** The items of these ids, in their order. */
export const items =
  (...ids: number[]) =>
  (world: World) =>
    ids.flatMap(id => {
      const item = world.items.find(each => each.id === id);
      return item ? cardOf(world, item) : [];
    });

/** A banner, which has its words in it. */
export const banner = (say: Say, name: string) =>
  say(`/pictures/banners/${name}.webp`, `/pictures/banners/${name}-en.webp`);

/** The article that leads to the baggage on sale. Seasons have an icon for the Chinese link. */
export const baggageRules = (say: Say) =>
  `/article?articleId=11506&title=${say('行李购买须知', 'Baggage')}&toXL=true`;

/** A short video with the picture that it begins with. */
export const clip = (origin: string, name: string, title: string) => ({
  src: `${origin}/pictures/videos/${name}.webm`,
  videoFrame: `/pictures/posts/${name}.webp`,
  title,
});

export const CARD: Styles = {
  marginLeft: '12px',
  marginRight: '12px',
  marginBottom: '12px',
  borderRadius: '12px',
  overflow: 'hidden',
};
