import type { RenderResult } from '@testing-library/react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';

const textsOf = (drawn: ReactTestRendererNode): string[] =>
  typeof drawn === 'string' ? [drawn] : (drawn.children ?? []).flatMap(textsOf);

/** For who looks for something in vain: errors print the texts of the screen, not its thousand views. */
export function tellTexts(screen: RenderResult) {
  const draw = screen.toJSON;
  screen.toJSON = () => {
    const children = [draw() ?? []].flat();
    const whole = {
      type: 'screen',
      props: {},
      children,
      toJSON: () => children.flatMap(textsOf).join(' | '),
    };
    return whole as Partial<ReactTestRendererJSON> as ReactTestRendererJSON;
  };
}
