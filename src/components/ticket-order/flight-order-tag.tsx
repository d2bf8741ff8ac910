import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyle } from '@/utils/theme';

interface FlightOrderTagProps {
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Small outlined tag, for example for the type of an order or passenger. */
export const FlightOrderTag = ({ viewStyle, textStyle, children }: FlightOrderTagProps) => (
  <View style={[styles.tripType, viewStyle]}>
    <Text style={[styles.tripTypeText, textStyle]}>{children}</Text>
  </View>
);

const styles = createStyle({
  tripType: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 16,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: '$primaryColor',
    borderRadius: 2,
    backgroundColor: '$white',
  },
  tripTypeText: { text: 'small', color: '$primaryColor', lineHeight: 14 },
});
