import type { RenderResult } from '@testing-library/react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';

const textsOf = (drawn: ReactTestRendererNode): string[] =>
  typeof drawn === 'string' ? [drawn] : (drawn.children ?? []).flatMap(textsOf);

/** Makes errors of failed queries print only the screen's texts instead of its whole view tree. */
export function printOnlyTexts(screen: RenderResult) {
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
