import type { DesignConfigs } from '@/design/configs';
import { block, CARD } from './design';

/** Blocks with the most common settings. */

export const text = (
  content: string,
  config: { fontSize?: number; fontWeight?: number; color?: string } = {},
) =>
  block(
    'design/text',
    { content, fontSize: 14, lineHeight: 1.7, color: '#444', ...config },
    { marginLeft: '12px', marginRight: '12px', marginBottom: '12px' },
  );

export const heading = (content: string) =>
  text(content, { fontSize: 16, fontWeight: 700, color: '#0F2063' });

/** A banner with a link. */
export const picture = (src: string, link: string, title: string) =>
  block('design/big-image', { image: { src, link, title, _rate: 2.34 } }, CARD);

/** Icons with links in a white card, `row` of them side by side. */
export const leads = (row: number, leads: DesignConfigs['design/lead']['leads']) =>
  block(
    'design/lead',
    { row, col: Math.ceil(leads.length / row), bgSelBtn: 'bgColor', bgColor: '#fff', leads },
    CARD,
  );

export const icon = (name: string) => `/pictures/icons/${name}.svg`;
