import { Children, cloneElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';

interface PanelProps {
  header: ReactNode;
  active?: boolean;
  onChange?: (active: boolean) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Header that expands and collapses its content. An `Accordion` sets its `active`. */
export const Panel = ({ header, active = false, onChange, style, textStyle, children }: PanelProps) => (
  <View style={style}>
    <PressArea aria-expanded={active} onPress={() => onChange?.(!active)} style={styles.header}>
      <View style={styles.words}>
        {typeof header === 'string' ? <Text style={[styles.title, textStyle]}>{header}</Text> : header}
      </View>
      <Icon type={active ? 'icon-up' : 'icon-down'} size={12} color={themes.$colorTextNote} />
    </PressArea>
    {active ? typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children : null}
  </View>
);

interface AccordionProps {
  /** Indexes of the open panels. */
  activeSections?: number[];
  onChange?: (activeSections: number[]) => void;
  children?: ReactNode;
}

/** Controlled list of panels. Several can be open at once. */
export function Accordion({ activeSections = [], onChange, children }: AccordionProps) {
  return Children.toArray(children).map((panel, place) =>
    cloneElement(panel as ReactElement<PanelProps>, {
      active: activeSections.includes(place),
      onChange: isOpen =>
        onChange?.(isOpen ? [...activeSections, place] : activeSections.filter(other => other !== place)),
    }),
  );
}
Accordion.Panel = Panel;

const styles = createStyle({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingVertical: 8 },
  words: { flex: 1 },
  title: { text: 'body' },
  text: { text: 'quiet', paddingVertical: 8 },
});
