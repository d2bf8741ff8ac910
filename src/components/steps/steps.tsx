import { useRef } from 'react';
import { type ScrollView as PlainScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/kit/platform';
import { Circle, Path, Svg } from '@/platform/drawing';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { ScrollView } from '../layout/scroll-view';

export interface Step {
  title?: string;
  description?: string;
}

interface StepsProps {
  steps?: Step[];
  /** Index of the current step. */
  current?: number;
  /** Shows numbers instead of dots for unfinished steps. */
  useNumber?: boolean;
  styleOptions?: { activeColor?: string; inactiveColor?: string; activeTxtColor?: string };
  /** "finish" also marks the current step as done. */
  currentStatus?: 'finish';
  /** Smaller, vertical layout. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}

type State = 'done' | 'current' | 'waiting';

/** Tells screen readers which step is the current one. */
const currentStep = (isCurrent: boolean) =>
  isWeb
    ? { 'aria-current': isCurrent ? 'step' : undefined }
    : { accessible: true, accessibilityState: { selected: isCurrent } };

/** With this many steps the bar scrolls. */
const SCROLL_FROM = 5;
/** Minimum width of a step in a bar that scrolls. */
const STEP_WIDTH = 90;
const ICON = 24;

/** Progress bar with steps: `<Steps steps={[{ title: '提交申请' }, { title: '退款完成' }]} current={1} />`. */
export function Steps({
  steps = [],
  current = 0,
  useNumber,
  styleOptions: {
    activeColor = themes.$primaryColor,
    inactiveColor = themes.$colorTextAssist,
    activeTxtColor = themes.$primaryColor,
  } = {},
  currentStatus,
  vertical,
  style,
}: StepsProps) {
  const scroller = useRef<PlainScrollView>(null);
  const stateOf = (index: number): State => {
    if (index < current || (index === current && currentStatus === 'finish')) return 'done';
    return index === current ? 'current' : 'waiting';
  };
  if (vertical) {
    return (
      <View style={[styles.column, style]}>
        {steps.map(({ title }, index) => {
          const state = stateOf(index);
          const isLast = index === steps.length - 1;
          return (
            <View key={index} {...currentStep(state === 'current')} style={styles.item}>
              <View
                style={[
                  styles.dot,
                  { borderColor: state === 'waiting' ? inactiveColor : activeColor },
                  state === 'current' && { backgroundColor: activeColor },
                ]}
              />
              {isLast ? null : <View style={[styles.thread, { backgroundColor: activeColor }]} />}
              <Text style={[styles.name, { color: state === 'current' ? activeTxtColor : inactiveColor }]}>
                {title}
              </Text>
            </View>
          );
        })}
      </View>
    );
  }
  const scrolls = steps.length >= SCROLL_FROM;
  const row = (
    <View style={[styles.row, scrolls && { minWidth: steps.length * STEP_WIDTH }]}>
      {steps.map(({ title, description }, index) => {
        const state = stateOf(index);
        const color = state === 'waiting' ? inactiveColor : activeColor;
        const text = { color: state === 'waiting' ? inactiveColor : activeTxtColor };
        return (
          // Phones ignore `flex` while they measure a row that scrolls, so its steps also need a width.
          <View
            key={index}
            {...currentStep(state === 'current')}
            style={[styles.step, scrolls && { width: STEP_WIDTH }]}
          >
            {index > 0 ? <View style={[styles.line, { backgroundColor: color }]} /> : null}
            <Mark state={state} color={color} number={useNumber ? index + 1 : undefined} />
            <Text maxFontSizeMultiplier={1.2} style={[styles.title, text]}>
              {title}
            </Text>
            {description ? <Text style={[styles.description, text]}>{description}</Text> : null}
          </View>
        );
      })}
    </View>
  );
  if (!scrolls) return <View style={style}>{row}</View>;
  return (
    <ScrollView
      ref={scroller}
      horizontal
      style={style}
      // Scrolls to the step before the current one.
      onContentSizeChange={width =>
        scroller.current?.scrollTo({ x: (width / steps.length) * Math.max(0, current - 1), animated: false })
      }
    >
      {row}
    </ScrollView>
  );
}

function Mark({ state, color, number }: { state: State; color: string; number?: number }) {
  if (state === 'done') {
    return (
      <Svg width={ICON} height={ICON} viewBox="0 0 24 24">
        <Circle cx={12} cy={12} r={11.5} stroke={color} fill="none" />
        <Path d="M7 12L10 17L17 9" stroke={color} fill="none" />
      </Svg>
    );
  }
  if (!number) return <Icon type="radio-selected" size={ICON} color={color} />;
  const isCurrent = state === 'current';
  return (
    <View style={[styles.circle, { borderColor: color, backgroundColor: isCurrent ? color : undefined }]}>
      <Text style={[styles.number, { color: isCurrent ? themes.$white : color }]}>{number}</Text>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', flexGrow: 1 },
  step: { flex: 1, alignItems: 'center' },
  // Connects the icon with the previous one.
  line: {
    position: 'absolute',
    top: ICON / 2,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: ICON / 2,
  },
  circle: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: ICON / 2,
  },
  column: { gap: 8 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderWidth: 1.5, borderRadius: 4 },
  // Connects the dot with the next one.
  thread: { position: 'absolute', top: 16, left: 3.5, width: 1, height: 16 },
  name: { text: 'body' },
  number: { size: 'small' },
  title: { size: 'small', marginTop: 4, paddingHorizontal: 2, textAlign: 'center' },
  description: { size: 'tiny', paddingHorizontal: 4, textAlign: 'center' },
});
