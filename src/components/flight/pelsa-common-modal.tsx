import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface ModalOption {
  text?: string;
  /** Any value makes it a primary button that calls `callback`. Without it, the button closes the sheet. */
  type?: string;
  callback?: () => void;
}

interface PelsaCommonModalProps {
  visible?: boolean;
  title?: string;
  /** Shows a close button. */
  closeable?: boolean;
  onClose?: () => void;
  /** Whether a press outside closes the sheet. */
  maskClosable?: boolean;
  /** Set it to false for content that contains its own list. */
  isScrollView?: boolean;
  /** By default the sheet is as high as its content, up to 536. */
  wrapperStyle?: StyleProp<ViewStyle>;
  options?: ModalOption[];
  children?: ReactNode;
}

/**
 * Bottom sheet for short content, with a row of buttons:
 * `<PelsaCommonModal visible={open} title="服务说明" onClose={close} options={[{ text: '我已了解' }]}>`.
 */
export function PelsaCommonModal({
  title,
  closeable = false,
  onClose = () => {},
  isScrollView = true,
  wrapperStyle,
  options = [],
  children,
  ...modal
}: PelsaCommonModalProps) {
  const renderFooter = () => (
    <View style={ModalStyle.options}>
      {options.map(({ text = '', type, callback }, index) => (
        <PressArea
          key={index}
          onPress={type ? callback : onClose}
          style={[ModalStyle.option, type ? ModalStyle.mainOption : null]}
        >
          <Text style={[ModalStyle.optionText, type ? ModalStyle.mainOptionText : null]}>{text}</Text>
        </PressArea>
      ))}
    </View>
  );
  return (
    <CommonModal
      {...modal}
      title={title}
      closable={closeable}
      onClose={onClose}
      useScrollView={isScrollView}
      footerProps={options.length > 0 ? { renderFooter } : {}}
      style={[ModalStyle.sheet, wrapperStyle]}
      headerStyle={ModalStyle.header}
    >
      {children}
    </CommonModal>
  );
}

const ModalStyle = createStyle({
  sheet: {
    height: 'auto',
    maxHeight: 536,
    borderTopLeftRadius: '$radius_large',
    borderTopRightRadius: '$radius_large',
  },
  // Moves the close button slightly below the middle.
  header: { minHeight: 48, paddingTop: 4 },
  options: { flexDirection: 'row', gap: 10 },
  option: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: 20,
    backgroundColor: '$white',
  },
  mainOption: { borderColor: '$primaryColor', backgroundColor: '$primaryColor' },
  optionText: { text: 'quiet', lineHeight: 18, textAlign: 'center' },
  mainOptionText: { color: '$white' },
});
