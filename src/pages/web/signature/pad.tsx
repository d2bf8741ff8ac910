import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import Pad from 'signature_pad';
import { usePersistFn } from '@/platform/use-persist-fn';
import { themes } from '@/utils/theme';

export interface SignaturePadHandle {
  clear: () => void;
  /** Returns the signature as a data URL, with a transparent background. */
  getPNG: () => string;
}

interface SignaturePadProps {
  /** Called after each stroke. */
  onEnd: () => void;
  ref?: Ref<SignaturePadHandle>;
}

/** Canvas for a signature, for browsers. It fills its parent. */
export function SignaturePad({ onEnd, ref }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(null);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    getPNG() {
      const paper = canvas.current;
      const picture = document.createElement('canvas');
      if (paper) {
        const [width, height] = [paper.clientWidth, paper.clientHeight];
        Object.assign(picture, { width, height });
        picture.getContext('2d')?.drawImage(paper, 0, 0, width, height);
      }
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
    // Resizing a canvas clears it.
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
