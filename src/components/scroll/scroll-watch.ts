import type { RefObject } from 'react';
import { Dimensions, type NativeScrollEvent, type View } from 'react-native';

interface Block {
  view: RefObject<View | null>;
  /** Called with the distance to the visible area in screen heights, 0 if the block is visible. */
  onMove: (distance: number) => void;
  top?: number;
  bottom?: number;
}

/** Tracks the positions of the blocks of a scrolling page, and reports their distance to the visible area. */
export class ScrollWatch {
  /** Container that the positions are relative to. */
  readonly content: RefObject<View | null> = { current: null };
  private readonly blocks = new Set<Block>();
  private top = 0;
  private height = Dimensions.get('window').height;
  /** Whether the user has scrolled. */
  isScrolled = false;

  watch(view: Block['view'], onMove: Block['onMove']) {
    const block: Block = { view, onMove };
    this.blocks.add(block);
    this.measure(block);
    return () => {
      this.blocks.delete(block);
    };
  }

  follow({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    this.isScrolled ||= contentOffset.y > 0;
    this.top = contentOffset.y;
    this.height = layoutMeasurement.height;
    for (const block of this.blocks) this.notify(block);
  }

  /** Call it after a change of the content's height, which moves the blocks below. */
  measureAll() {
    for (const block of this.blocks) this.measure(block);
  }

  private measure(block: Block) {
    const { content } = this;
    if (!content.current) return;
    block.view.current?.measureLayout(content.current, (_left, top, _width, height) => {
      Object.assign(block, { top, bottom: top + height });
      this.notify(block);
    });
  }

  private notify({ top, bottom, onMove }: Block) {
    if (top === undefined || bottom === undefined) return;
    const away = Math.max(top - (this.top + this.height), this.top - bottom, 0);
    onMove(away / this.height);
  }
}
