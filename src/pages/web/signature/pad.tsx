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
      const element = canvas.current;
      const picture = document.createElement('canvas');
      if (element) {
        const [width, height] = [element.clientWidth, element.clientHeight];
        Object.assign(picture, { width, height });
        picture.getContext('2d')?.drawImage(element, 0, 0, width, height);
      }
      return picture.toDataURL('image/png');
    },
  }));

  const endStroke = usePersistFn(onEnd);
  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    const signature = new Pad(element, { minWidth: 1, maxWidth: 3 });
    pad.current = signature;
    signature.addEventListener('endStroke', () => endStroke());
    // Resizing a canvas clears it.
    const observer = new ResizeObserver(() => {
      const strokes = signature.toData();
      element.width = element.clientWidth * devicePixelRatio;
      element.height = element.clientHeight * devicePixelRatio;
      element.getContext('2d')?.scale(devicePixelRatio, devicePixelRatio);
      signature.fromData(strokes);
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      signature.off();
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
