/*
 * Draws one column per wheel, with a band behind the centre row and a fade over each end. `align`
 * turns the selection into columns, and a column that stops sends a new aligned selection through
 * `onChange`. The selection itself is a prop, so the parent has to pass the new one back. A parent
 * that can't wait for a wheel to stop calls `read` on the ref.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/drawing';
import { useStyles } from '../theme/use-styles';
import { Column, type ColumnHandle } from './column';
import { align, type Wheels } from './selection';
import { styleSheet } from './style';

export interface WheelHandle {
  /** Returns the centred values, also during scrolling. */
  read(): unknown[];
}

interface WheelViewProps {
  wheels: Wheels;
  selection: unknown[];
  /** Called when a wheel stops, with the values of all wheels. */
  onChange: (selection: unknown[]) => void;
  ref?: Ref<WheelHandle>;
}

/** Shows the wheels of a picker. The centred row is selected. */
export function WheelView({ wheels, selection, onChange, ref }: WheelViewProps) {
  const styles = useStyles(styleSheet);
  const { columns } = align(wheels, selection);
  // Filled by the ref callbacks below. React passes null when a column unmounts, so an entry can
  // be null after the number of wheels shrinks.
  const handles = useRef<(ColumnHandle | null)[]>([]);
  // There is no dependency list, so `read` is renewed after each render and uses the current
  // columns and selection.
  useImperativeHandle(ref, () => ({
    read() {
      const shown = columns.map(({ options }, column) => {
        const row = handles.current[column]?.nearest();
        // A column without a handle keeps its selected value.
        return row === undefined ? selection[column] : options[row]?.value;
      });
      // During scrolling, an earlier wheel may show another parent than the one for which the
      // later columns were built. Aligning again replaces values that don't belong to it.
      return align(wheels, shown).selection;
    },
  }));

  return (
    <View style={styles.wheels}>
      <View style={styles.middle} />
      {columns.map(({ options, index }, column) => (
        <Column
          key={column}
          ref={handle => {
            handles.current[column] = handle;
          }}
          labels={options.map(option => option.label)}
          index={index}
          onTurn={row => {
            // Only the turned wheel changes here. If a cascade moves from [A, A2] to B, this gives
            // [B, A2], and `align` then replaces A2 with an option of B.
            const turned = selection.map((value, place) => (place === column ? options[row]?.value : value));
            onChange(align(wheels, turned).selection);
          }}
        />
      ))}
      <Fade edge="top" color={styles.pickerOperation.backgroundColor as string} />
      <Fade edge="bottom" color={styles.pickerOperation.backgroundColor as string} />
    </View>
  );
}

/** Fades the rows towards the edge. */
function Fade({ edge, color }: { edge: 'top' | 'bottom'; color: string }) {
  const styles = useStyles(styleSheet);
  // Offset 0 has to lie at the outer edge, where the fade is strongest. The bottom fade therefore
  // runs upwards, from y 1 to y 0.
  const [from, to] = edge === 'top' ? ['0', '1'] : ['1', '0'];
  return (
    <View style={[styles.fade, { [edge]: 0, pointerEvents: 'none' }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={`wheel-${edge}`} x1="0" x2="0" y1={from} y2={to}>
            <Stop offset="0" stopColor={color} stopOpacity="0.95" />
            <Stop offset="1" stopColor={color} stopOpacity="0.3" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#wheel-${edge})`} />
      </Svg>
    </View>
  );
}
