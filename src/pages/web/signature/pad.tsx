import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import Pad from 'signature_pad';
import { usePersistFn } from '@/platform/use-persist-fn';
import { themes } from '@/utils/theme';

export interface SignaturePadHandle {
  clear: () => void;
  /** What was written, without the paper around it, as a data address. */
  getPNG: () => string;
}

interface SignaturePadProps {
  /** After each stroke. */
  onEnd: () => void;
  ref?: Ref<SignaturePadHandle>;
}

const MARGIN = 8;

/** Where the strokes begin on one axis, and how far they reach. */
function span(places: number[]) {
  const start = Math.min(...places) - MARGIN;
  return [start, Math.max(...places) + MARGIN - start] as const;
}

/** For browsers: white paper on which people write with a finger or the mouse. It takes all room that its parent has left. */
export function SignaturePad({ onEnd, ref }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(null);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    getPNG() {
      const points = pad.current?.toData().flatMap(stroke => stroke.points) ?? [];
      const [left, width] = span(points.map(({ x }) => x));
      const [top, height] = span(points.map(({ y }) => y));
      const picture = document.createElement('canvas');
      Object.assign(picture, { width, height });
      const context = picture.getContext('2d');
      context?.scale(1 / devicePixelRatio, 1 / devicePixelRatio);
      if (canvas.current)
        context?.drawImage(canvas.current, -left * devicePixelRatio, -top * devicePixelRatio);
      return picture.toDataURL('image/png');
    },
  }));

  const endStroke = usePersistFn(onEnd);
  useEffect(() => {
    const paper = canvas.current;
    if (!paper) return;
    const drawn = new Pad(paper, { minWidth: 1, maxWidth: 3 });
    pad.current = drawn;
    drawn.addEventListener('endStroke', () => endStroke());
    // A canvas of another size is an empty one.
    const fit = new ResizeObserver(() => {
      const strokes = drawn.toData();
      paper.width = paper.clientWidth * devicePixelRatio;
      paper.height = paper.clientHeight * devicePixelRatio;
      paper.getContext('2d')?.scale(devicePixelRatio, devicePixelRatio);
      drawn.fromData(strokes);
    });
    fit.observe(paper);
    return () => {
      fit.disconnect();
      drawn.off();
    };
  }, []);

  return (
    <div style={{ position: 'relative', flex: 1 }}>
      <canvas
        ref={canvas}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          borderRadius: 5,
          backgroundColor: themes.$white,
          touchAction: 'none',
        }}
      />
    </div>
  );
}
