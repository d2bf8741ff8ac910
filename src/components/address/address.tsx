/*
 * Renders a postal address as a card, in one of two variants that `selectable` decides. The
 * editable variant can add a footer with the default checkbox and the buttons to edit and delete,
 * the selectable one puts a radio button beside the text. Both leave the text to the same inner
 * component and hold no state, so the parent has to pass changed props after a callback. Style
 * overrides and texts are resolved in each part from the same `styles` and `locale` props.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Checkbox } from '@/kit/checkbox/checkbox';
import type { ComponentLocale } from '@/kit/locale/component-locale';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { Radio } from '@/kit/radio/radio';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';
import { themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';

/**
 * What both variants accept. They pass these props on to `Lines`, apart from the ones they use
 * themselves.
 */
interface CardProps {
  receiver?: string;
  /** Not masked: mask the digits before. */
  mobile?: string;
  detail?: string;
  /** Between the name and the address. */
  remark?: ReactNode;
  /**
   * Ticks the checkbox and removes the delete button in an editable card. In a selectable card it
   * shows the default tag instead.
   */
  isDefault?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Overrides by the names in `styleSheet`. They also reach `Lines`, which resolves them again for
   * the text.
   */
  styles?: StyleOverrides<typeof styleSheet>;
  locale?: ComponentLocale<'Address'>;
}

interface EditableProps extends CardProps {
  /** Shows the buttons to edit and delete the address. */
  editable?: boolean;
  /** Called by the checkbox for the default address. */
  onChange?: (checked: boolean) => void;
  onEdit?: () => void;
  /** Not available for the default address. */
  onRemove?: () => void;
}

interface SelectableProps extends CardProps {
  /**
   * Controlled by the parent: pressing the card doesn't check the radio button until this prop
   * changes.
   */
  selected?: boolean;
  /** Always called with true. */
  onSelect?: (selected: boolean) => void;
}

/**
 * Discriminated by `selectable`, where a missing value counts as false. The type checker thus
 * rejects `onEdit` on a selectable card and `onSelect` on an editable one.
 */
type AddressProps = ({ selectable?: false } & EditableProps) | ({ selectable: true } & SelectableProps);

/**
 * Shows a postal address, with `editable` or `selectable` also its controls:
 * `<Address receiver="周明" mobile="137****5678" detail="…" />`.
 */
export function Address(props: AddressProps) {
  // The variants are separate components, so changing `selectable` on a mounted card mounts it
  // anew.
  return props.selectable ? <SelectableAddress {...props} /> : <EditableAddress {...props} />;
}

/**
 * `isDefault` is taken out here and doesn't reach `Lines`. The checkbox already shows it, so this
 * variant has no tag. Without `editable` the card is just the text, and a default address isn't
 * marked at all.
 */
function EditableAddress({ editable, isDefault, onChange, onEdit, onRemove, ...props }: EditableProps) {
  const styles = useStyles(styleSheet, props.styles);
  const { setAsDefaultText, editText, deleteText } = useComponentLocale('Address', props.locale);
  return (
    <View style={[styles.container, props.style]}>
      <Lines {...props} />
      {editable ? (
        <>
          <View style={styles.line} />
          <View style={styles.footer}>
            <Checkbox
              checked={!!isDefault}
              onChange={checked => onChange?.(checked)}
              styles={{ icon: styles.checkbox }}
            >
              <Text style={styles.text}>{setAsDefaultText}</Text>
            </Checkbox>
            <View style={styles.operations}>
              <Operation icon="edit" text={editText} onPress={onEdit} styles={styles} />
              {isDefault ? null : (
                <Operation icon="delete" text={deleteText} onPress={onRemove} styles={styles} />
              )}
            </View>
          </View>
        </>
      ) : null}
    </View>
  );
}

function SelectableAddress({ selected, onSelect, ...props }: SelectableProps) {
  const styles = useStyles(styleSheet, props.styles);
  // Shared by the card and its radio button. It ignores the argument of the radio button and
  // passes true, so pressing a selected card reports it again and never deselects it.
  const select = () => onSelect?.(true);
  // The whole card reacts to touch, but is hidden from screen readers and the keyboard, which
  // would otherwise meet two controls for one action. The radio button stands for the card there,
  // so its label needs the receiver and the address.
  return (
    <PressArea
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={select}
      style={[styles.container, styles.choice, props.style]}
    >
      <View style={styles.radio}>
        <Radio
          checked={selected}
          onChange={select}
          accessibilityLabel={[props.receiver, props.detail].join(' ')}
        />
      </View>
      <View style={styles.column}>
        <Lines {...props} hasTag />
      </View>
    </PressArea>
  );
}

/**
 * The text of both variants. It returns a fragment, so the parent decides on the box around it:
 * the card itself or the column beside the radio button.
 */
function Lines({
  receiver,
  mobile,
  remark,
  detail,
  isDefault,
  hasTag,
  ...props
}: CardProps & { hasTag?: boolean }) {
  const styles = useStyles(styleSheet, props.styles);
  const { defaultText } = useComponentLocale('Address', props.locale);
  // Needs both flags: only the selectable card passes `hasTag`, and only a default address gets
  // the tag. The name is then limited to 40% of the width, so that the number and the tag find
  // room beside it.
  const isTagged = hasTag && isDefault;
  // An element as remark is rendered as it is. Plain text gets its own `Text`, because React
  // Native doesn't allow strings directly in a `View`, and an empty remark takes no space.
  return (
    <>
      <View style={styles.header}>
        <Text numberOfLines={1} style={[styles.nameText, isTagged && styles.nameBesideTag]}>
          {receiver}
        </Text>
        <Text style={styles.mobile}>{mobile}</Text>
        {isTagged ? <Text style={styles.default}>{defaultText}</Text> : null}
      </View>
      {isValidElement(remark) || !remark ? remark : <Text style={styles.remark}>{remark}</Text>}
      <Text style={styles.detail}>{detail}</Text>
    </>
  );
}

interface OperationProps {
  icon: IconName;
  text: string;
  onPress?: () => void;
  /**
   * Already resolved by the card, so its overrides apply to the buttons too.
   */
  styles: typeof styleSheet;
}

/**
 * The icon is small, so `hitSlop` extends the touch area. Its 8 at each side fill the gap of 16
 * between two buttons exactly, without overlapping.
 */
const Operation = ({ icon, text, onPress, styles }: OperationProps) => (
  <PressArea hitSlop={{ top: 12, right: 8, bottom: 12, left: 8 }} onPress={onPress} style={styles.operation}>
    <Icon type={icon} size="sm" color={themes.$colorBtnText} />
    <Text style={styles.text}>{text}</Text>
  </PressArea>
);

/**
 * Typography that the remark and the address share. `as const` keeps the token names as literal
 * types instead of widening them to `string`.
 */
const remark = {
  fontSize: '$address_detail_font_size',
  lineHeight: '$address_detail_line_height',
  letterSpacing: '$address_detail_letter_spacing',
} as const;

/**
 * Sizes and colours are mostly tokens, so that a theme can change them. In `default`, `marginLeft:
 * 'auto'` pushes the tag to the right end of the header. The names of the entries are also the
 * keys that callers may override through `styles`.
 */
const styleSheet = createKitStyle({
  container: {
    paddingLeft: '$address_container_padding_left',
    paddingRight: '$address_container_padding_right',
    paddingTop: '$address_container_padding_top',
    paddingBottom: '$address_container_padding_bottom',
    borderRadius: '$address_container_border_radius',
    backgroundColor: '$address_container_background_color',
  },
  choice: { flexDirection: 'row', alignItems: 'center' },
  radio: { marginRight: '$address_radio_margin_right' },
  column: { flex: 1 },
  header: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: '$address_header_margin_bottom' },
  nameText: {
    maxWidth: '$address_name_text_max_width',
    color: '$address_name_text_color',
    fontSize: '$address_name_text_font_size',
    fontWeight: '600',
    lineHeight: '$address_name_text_line_height',
  },
  nameBesideTag: { maxWidth: '40%' },
  mobile: {
    marginLeft: '$address_mobile_margin_left',
    color: '$address_mobile_color',
    fontSize: '$address_mobile_font_size',
    lineHeight: '$address_mobile_line_height',
  },
  default: {
    alignSelf: 'center',
    marginLeft: 'auto',
    paddingLeft: '$address_default_padding_left',
    paddingRight: '$address_default_padding_right',
    borderWidth: '$address_default_border_width',
    borderColor: '$color_primary',
    borderRadius: '$address_default_border_radius',
    color: '$color_primary',
    fontSize: '$address_default_font_size',
    lineHeight: '$address_default_line_height',
  },
  remark: { ...remark, marginBottom: '$address_header_margin_bottom', color: '$address_mobile_color' },
  detail: { ...remark, color: '$address_detail_color' },
  line: {
    width: '$address_line_width',
    marginTop: '$address_line_margin_top',
    marginBottom: '$address_line_margin_bottom',
    borderTopWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: '$address_line_border_color',
  },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  checkbox: { marginRight: 4 },
  operations: { flexDirection: 'row', gap: 16 },
  operation: { flexDirection: 'row', alignItems: 'center' },
  text: {
    paddingLeft: '$address_text_padding_left',
    color: '$address_text_color',
    fontSize: '$address_text_font_size',
    lineHeight: '$address_text_line_height',
  },
});
