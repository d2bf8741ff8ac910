/*
 * Adapts the general number stepper to quantities of goods, sold by piece or by weight. Typed
 * quantities and both buttons go through the same rounding, so they agree on the multiples of the
 * step. The calculations use the decimal helpers because fractions such as 0.23 aren't exact in
 * floating point.
 */
import { useWindowDimensions } from 'react-native';
import { add, divide, multiply, subtract } from '@/kit/stepper/decimal';
import { Stepper as NumberStepper, type StepperProps as NumberStepperProps } from '@/kit/stepper/stepper';
import { WEIGHT_DECIMAL_PLACES } from '@/utils/constants/formats';
import { createStyle } from '@/utils/theme';

/**
 * `adjust` is left out because the rounding below takes its place.
 */
interface StepperProps extends Omit<NumberStepperProps, 'onChange' | 'adjust'> {
  onChange?: (quantity: number) => void;
  /** Rounds quantities up to a multiple of the step. */
  needIntegerMultiplier?: boolean;
  /** Unit of items that are sold by weight. Allows three decimals. */
  behindUnit?: string;
}

/** Input for a quantity: `<Stepper min={1} max={stock} value={quantity} onChange={setQuantity} />`. */
export function Stepper({
  step = 1,
  needIntegerMultiplier = true,
  behindUnit,
  size = 'small',
  style,
  onChange,
  ...props
}: StepperProps) {
  const { fontScale } = useWindowDimensions();
  // With a step of 3, 4 becomes 6, and 6 stays 6. A step of 0 has no multiples and would mean a
  // division by zero, so the quantity is then left alone.
  const roundUp = (quantity: number) =>
    needIntegerMultiplier && step !== 0 ? multiply(Math.ceil(divide(quantity, step)), step) : quantity;
  const button = [styles.button, size === 'small' ? styles.smallButton : styles.middleButton];
  // The buttons round before they add or subtract: with a step of 3, 4 goes up to 9 and down to 3.
  // The input's width grows with the system's font size, so 42 becomes 63 at a scale of 1.5.
  // `style` and `onChange` come after `props`, and `onChange` passes on the quantity alone.
  return (
    <NumberStepper
      step={step}
      adjust={roundUp}
      addValue={quantity => add(roundUp(quantity), step)}
      subValue={quantity => subtract(roundUp(quantity), step)}
      decimalPlaces={behindUnit ? WEIGHT_DECIMAL_PLACES : 0}
      behindUnit={behindUnit}
      size={size}
      inputStyle={{ width: (behindUnit ? 42 : 32) * fontScale }}
      reduceButtonStyle={[button, styles.leftEnd]}
      addButtonStyle={[button, styles.rightEnd]}
      {...props}
      style={[styles.box, style]}
      onChange={quantity => onChange?.(quantity)}
    />
  );
}

/**
 * `height: 'auto'` with `alignSelf: 'stretch'` makes the buttons as high as the box.
 */
const styles = createStyle({
  box: { borderRadius: 8 },
  button: {
    height: 'auto',
    alignSelf: 'stretch',
    marginHorizontal: 0,
    backgroundColor: '$searchBarFillAssist',
  },
  smallButton: { width: 24 },
  middleButton: { width: 32 },
  leftEnd: { borderTopLeftRadius: 7, borderBottomLeftRadius: 7 },
  rightEnd: { borderTopRightRadius: 7, borderBottomRightRadius: 7 },
});
