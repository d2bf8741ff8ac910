import type { ReactTestRendererNode } from 'react-test-renderer';

const textsOf = (drawn: ReactTestRendererNode): string[] =>
  typeof drawn === 'string' ? [drawn] : (drawn.children ?? []).flatMap(textsOf);

/** For who looks for something in vain: the texts of the screen, not its thousand views. */
export const formatJson = (screen: ReactTestRendererNode | ReactTestRendererNode[]) =>
  [screen].flat().flatMap(textsOf).join(' | ');
