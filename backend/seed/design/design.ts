import type { DesignConfigs } from '@/design/configs';
import type { DesignDataAnswer, DesignNode, ServiceData } from '@/services/types/design';
import type { World } from '../../world';
import { cardOf } from '../mall/cards';

type Styles = Record<string, string | number>;

/** A block, or a container of blocks. */
interface Piece {
  path?: string;
  config: object;
  /** Data for the block, loaded with each request. */
  data?: (world: World) => ServiceData['_DATA_'];
  children?: Piece[];
}

/** Creates a block: `block('design/carousel', { carousel: … }, { marginTop: '12px' })`. */
export const block = <Path extends keyof DesignConfigs>(
  path: Path,
  config: Partial<DesignConfigs[Path]>,
  __styles: Styles = {},
  data?: Piece['data'],
): Piece => ({ path, config: { ...config, __styles }, data });

export const box = (__styles: Styles, ...children: Piece[]): Piece => ({ config: { __styles }, children });

/** Returns the text in the app's language. */
export type Say = (chinese: string, english: string) => string;

interface Site {
  /** Origin of the airline's web sites. */
  origin: string;
  /** Returns the address of an icon in the current theme. */
  themed: (name: string, group?: 'main' | 'distribution') => string;
}

export interface DesignedPage {
  path: string;
  title: [chinese: string, english: string];
  pieces: (say: Say, site: Site) => Piece[];
  /** Styles of the page. */
  styles?: Styles;
}

/** Converts a page to the response of the design service. */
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
    `${origin}/_themes/${group}/${world.appConfig.theme}/${name}.png`;
  add(box(styles, ...pieces(say, { origin, themed })));
  return { designData: { body: JSON.stringify(nodes) }, serviceData, page: { title: say(...title) } };
}

/** Returns the items in the order of `ids`. */
export const items =
  (...ids: number[]) =>
  (world: World) =>
    ids.flatMap(id => {
      const item = world.items.find(each => each.id === id);
      return item ? cardOf(world, item) : [];
    });

/** Address of a banner, which contains text in the app's language. */
export const banner = (say: Say, name: string) =>
  say(`/pictures/banners/${name}.webp`, `/pictures/banners/${name}-en.webp`);

/** Link to the article about buying baggage. Some themes have an icon for exactly the Chinese link. */
export const baggageRules = (say: Say) =>
  `/article?articleId=11506&title=${say('行李购买须知', 'Baggage')}&toXL=true`;

/** A short video with its first frame as a picture. */
export const clip = (origin: string, name: string, title: string) => ({
  src: `${origin}/pictures/videos/${name}.webm`,
  videoFrame: `/pictures/posts/${name}.webp`,
  title,
});

/** Margins at the sides of the page. */
export const SIDES: Styles = { marginLeft: '12px', marginRight: '12px' };

export const CARD: Styles = {
  ...SIDES,
  marginBottom: '12px',
  borderRadius: '12px',
  overflow: 'hidden',
};
