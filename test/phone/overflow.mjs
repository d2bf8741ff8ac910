const textOf = ({ props, children }) => props.text ?? children.map(textOf).join('');

/** Views whose content may be larger, or isn't laid out by Yoga. */
const IGNORED = /ScrollView$|^RNSScreen|^RNSVG|Text|ModalHost/;

/** Checks whether an element leaves its parent on purpose. */
const isMoved = ({ position, ...props }) =>
  position === 'absolute' || Object.entries(props).some(([name, value]) => /^margin/.test(name) && value < 0);

/** Lists texts that don't fit into their parent. They would be cut off, or cover the next element. */
export function* findOverflow(views, frameOf) {
  for (const view of views) {
    const { props, children } = view;
    // Shows only as many tags as fit on one line.
    const isOneLine = props.overflow === 'hidden' && props.flexWrap;
    if (IGNORED.test(view.view) || props.display === 'none' || isOneLine) continue;
    const [x, y, width, height] = frameOf(view);
    for (const child of children) {
      const [left, top, childWidth, childHeight] = frameOf(child);
      const right = left + childWidth - x - width;
      const below = top + childHeight - y - height;
      const isOut = childWidth > 0 && childHeight > 0 && (right > 3 || below > 3);
      if (isOut && child.props.display !== 'none' && !isMoved(child.props) && textOf(child).trim())
        yield `“${textOf(child).slice(0, 40)}” needs ${Math.round(Math.max(right, below))} more points`;
    }
  }
}

/** Lists buttons that are outside the window and can't be scrolled into it. */
export function* findUnreachable(views, window, frameOf, childrenOf) {
  for (const view of views) {
    const { display, opacity, pointerEvents, accessible, accessibilityLabel } = view.props;
    const isHidden = display === 'none' || opacity === 0 || pointerEvents === 'none';
    if (isHidden || /ScrollView$/.test(view.view)) continue;
    const [x, y, width, height] = frameOf(view);
    const [middle, centre] = [x + width / 2, y + height / 2];
    const isInside = middle >= 0 && middle <= window.width && centre >= 0 && centre <= window.height;
    if (accessible && width && height && !isInside)
      yield `“${accessibilityLabel || textOf(view)}” is outside the window, at ${Math.round(middle)},${Math.round(centre)}`;
    yield* findUnreachable(childrenOf(view), window, frameOf, childrenOf);
  }
}
