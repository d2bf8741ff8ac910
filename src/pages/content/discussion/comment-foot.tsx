/*
 * Shows the user's avatar beside a pressable field that holds just a placeholder. It takes no text
 * itself: a press calls `onPress`, and the caller brings up the input.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Avatar } from '@/components/image/avatar';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/** Button at the bottom of a page that looks like an input. It opens the real one. */
export function CommentFoot({ placeholder, onPress }: { placeholder: string; onPress: () => void }) {
  // There may be no user, in which case the avatar gets no source.
  const { user } = useCommonData();
  return (
    <View style={styles.foot}>
      <Avatar src={user?.avatar} size={24} />
      <PressArea hitSlop={6} onPress={onPress} style={styles.field}>
        <Text numberOfLines={1} style={styles.text}>
          {placeholder}
        </Text>
      </PressArea>
    </View>
  );
}

/**
 * The radius of 17 is half of the field's minimum height of 34, which gives round ends. With a
 * `hitSlop` of 6 above and below, the field reacts over a height of at least 46.
 */
const styles = createStyle({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 49,
    paddingHorizontal: 12,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  field: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: '$colorBackground',
  },
  text: { text: 'body', color: '$colorTextPlaceholder' },
});
