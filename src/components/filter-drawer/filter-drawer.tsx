/*
 * Provides the frame for filtering a list: a drawer from the right, a form with a header and
 * scrolling content, and a pair of buttons. None of them knows the filter values. The component
 * passed as `children` holds those and reacts to the callbacks, while the owner of the drawer
 * decides through `visible` whether it is open.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Header } from '@/app/shell/header';
import { SafeAreaView } from '@/app/shell/safe-area-view';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Drawer } from '@/kit/drawer/drawer';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { ScrollView } from '../layout/scroll-view';

interface FilterDrawerProps {
  visible: boolean;
  /**
   * Only asks for closing. The drawer stays until the parent sets `visible` to false.
   */
  onClose: () => void;
  /** A `FilterForm`. Its state resets whenever the drawer opens. */
  children: ReactNode;
}

/** Drawer with the filters of a list. */
export const FilterDrawer = ({ visible, onClose, children }: FilterDrawerProps) => (
  <Drawer
    visible={visible}
    position="right"
    opacity={0.65}
    onClose={onClose}
    sidebar={children}
    sidebarStyle={styles.drawer}
  />
);

interface FilterFormProps {
  title: string;
  /**
   * Called by the cross in the header, without a call of `onConfirm`, so it is up to the caller
   * what becomes of unconfirmed choices.
   */
  onClose: () => void;
  onReset: () => void;
  /**
   * Neither button calls `onClose`. A caller that wants the drawer to close on confirming has to
   * do that in this callback.
   */
  onConfirm: () => void;
  /** `FilterSection`s. */
  children: ReactNode;
}

export function FilterForm({ title, onClose, onReset, onConfirm, children }: FilterFormProps) {
  const { formatMessage } = useIntl();
  // Only the sections scroll. Header and buttons sit outside the scroll view and remain in reach
  // however long the filters are.
  return (
    <SafeAreaView style={styles.page}>
      <Header
        title={title}
        leftContent={null}
        isHideChat
        isHideHome
        rightContent={
          <IconButton
            icon="close"
            label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
            onPress={onClose}
          />
        }
        headerStyle={styles.page}
      />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <FilterButtons onReset={onReset} onConfirm={onConfirm} style={styles.foot} />
    </SafeAreaView>
  );
}

interface FilterButtonsProps {
  onReset: () => void;
  onConfirm: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Separate from `FilterForm` so that the same pair can be placed elsewhere, with `style` for the
 * spacing around it.
 */
export function FilterButtons({ onReset, onConfirm, style }: FilterButtonsProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.buttons, style]}>
      <Button capsule onPress={onReset} style={styles.button}>
        {formatMessage({ id: 'member.search.reset', defaultMessage: '重置' })}
      </Button>
      <Button capsule type="primary" onPress={onConfirm} style={styles.button}>
        {formatMessage({ id: 'member.search.confirm', defaultMessage: '确定' })}
      </Button>
    </View>
  );
}

/**
 * `page` colours both the safe area and the header, so no seam shows between them. The radius of
 * 20 is half of the button's height of 40, which rounds its ends fully, and `flex` gives both
 * buttons the same width.
 */
const styles = createStyle({
  drawer: { width: '90%' },
  page: { backgroundColor: '$colorBackground' },
  content: { paddingTop: 10, paddingHorizontal: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  foot: { paddingHorizontal: 12, paddingVertical: 8 },
  button: { flex: 1, height: 40, paddingVertical: 0, borderRadius: 20 },
});
