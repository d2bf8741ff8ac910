import { type StyleProp, type TextStyle, View } from 'react-native';
import { PlainInput } from '../text-input/plain-input';
import { useStyles } from '../theme/use-styles';
import { Alert, type AlertProps } from './alert';
import { dialogStyleSheet } from './style';

export interface PromptProps extends AlertProps {
  /** Field names. Each has a text input. */
  input: string[];
  /** Placeholders, in the order of `input`. */
  placeholder: string[];
  inputStyle?: StyleProp<TextStyle>;
  onChangeValue?: (name: string, text: string) => void;
}

/** An alert with text inputs. */
export function Prompt({ input, placeholder, inputStyle, onChangeValue, ...alert }: PromptProps) {
  const styles = useStyles(dialogStyleSheet);
  return (
    <Alert visible isQuestion {...alert}>
      <View style={styles.inputs}>
        {input.map((name, index) => (
          <PlainInput
            key={name}
            aria-label={placeholder[index]}
            placeholder={placeholder[index]}
            onChangeText={text => onChangeValue?.(name, text)}
            style={[styles.input, inputStyle]}
          />
        ))}
      </View>
    </Alert>
  );
}
