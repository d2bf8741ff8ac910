/*
 * Draws the levels of a region as a vertical timeline of pressable rows, joined by a line, with a
 * hint below. It holds no state: the parent supplies the rows and the active index, and a press
 * only reports the index of its row.
 */
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface RegionStepsProps {
  /**
   * `title` is the name of the selected district, or a prompt if there is none yet. `isChosen`
   * only affects the colour.
   */
  steps: { title: string; isChosen: boolean }[];
  /** Index of the level whose districts are listed. */
  active: number;
  /** Text above the list of districts. */
  hint?: string;
  /**
   * Every row can be pressed, also the active one and the one without a selection.
   */
  onPress: (index: number) => void;
}

/** Timeline of the selected levels of a region and the next one to select. */
export function RegionSteps({ steps, active, hint, onPress }: RegionStepsProps) {
  // The index serves as key because a row stands for a level: selecting another district changes
  // its title, not its identity.
  return (
    <>
      <View style={styles.steps}>
        {steps.map(({ title, isChosen }, index) => (
          <PressArea
            key={index}
            aria-selected={index === active}
            onPress={() => onPress(index)}
            style={styles.step}
          >
            <View style={styles.track}>
              {index > 0 ? <View style={styles.line} /> : null}
              <View style={[styles.dot, index === active && styles.activeDot]} />
            </View>
            <Text
              numberOfLines={1}
              style={[styles.title, !isChosen && styles.prompt, index === active && styles.activeTitle]}
            >
              {title}
            </Text>
          </PressArea>
        ))}
      </View>
      <Text style={styles.hint}>{hint}</Text>
    </>
  );
}

/**
 * Height of a row. The line between two dots is calculated from it, so rows must not grow with
 * their text.
 */
const HEIGHT = 40;
const DOT = 8;

/**
 * The line belongs to the lower of two rows and reaches up into the one above. With 40 and 8 it
 * starts at (8 - 40) / 2 = -16, the lower edge of the dot above, and ends 32 further down at 16,
 * the upper edge of its own dot. Its left offset of 3.5 centres it on the dot.
 */
const styles = createStyle({
  steps: {
    paddingBottom: 8,
    borderBottomWidth: '$address_picker_step_container_border_bottom_width',
    borderBottomColor: '$address_picker_step_container_border_bottom_color',
  },
  step: { flexDirection: 'row', alignItems: 'center', height: HEIGHT, paddingHorizontal: 16 },
  track: { width: 20, height: HEIGHT, justifyContent: 'center' },
  line: {
    position: 'absolute',
    top: (DOT - HEIGHT) / 2,
    left: DOT / 2 - 0.5,
    width: 1,
    height: HEIGHT - DOT,
    backgroundColor: '$address_picker_line_color',
  },
  dot: {
    width: DOT,
    height: DOT,
    borderWidth: 1,
    borderColor: '$address_picker_dots_border_color',
    borderRadius: DOT / 2,
    backgroundColor: '$white',
  },
  activeDot: { backgroundColor: '$address_picker_active_dot_bg_color' },
  title: { text: 'body', flexShrink: 1, color: '$address_picker_step_title_color' },
  prompt: { color: '$address_picker_step_place_title_color' },
  activeTitle: { color: '$address_picker_step_active_title_color' },
  hint: {
    text: 'small',
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 4,
    color: '$address_picker_tips_color',
    lineHeight: 17,
  },
});
