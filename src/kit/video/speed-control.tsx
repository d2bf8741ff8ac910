import { useState } from 'react';
import { Text, View } from 'react-native';
import { Drawer } from '../drawer/drawer';
import { PressArea } from '../press-area';
import type { styleSheet } from './style';

const RATES = [0.75, 1, 1.25, 1.5, 2];
const rateText = (rate: number) => `${Number.isInteger(rate) ? rate.toFixed(1) : rate}X`;

interface SpeedControlProps {
  rate: number;
  onChange: (rate: number) => void;
  texts: { speed: string; default: string };
  styles: typeof styleSheet;
}

/** Shows the playback rate and opens a drawer to change it. */
export function SpeedControl({ rate, onChange, texts, styles }: SpeedControlProps) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      {choosing ? null : (
        <PressArea
          onPress={() => setChoosing(true)}
          style={({ pressed }) => [styles.speed, pressed && styles.pressed]}
        >
          <Text style={styles.speedText}>【{rate === 1 ? texts.speed : rateText(rate)}】</Text>
        </PressArea>
      )}
      <Drawer
        visible={choosing}
        position="right"
        onClose={() => setChoosing(false)}
        sidebarStyle={styles.drawer}
        sidebar={
          <View role="radiogroup" style={styles.rates}>
            {RATES.map(choice => (
              <PressArea
                key={choice}
                role="radio"
                aria-checked={choice === rate}
                hitSlop={5}
                onPress={() => {
                  onChange(choice);
                  setChoosing(false);
                }}
                style={({ pressed }) => pressed && styles.pressed}
              >
                <Text style={[styles.rate, choice === rate && styles.currentRate]}>
                  {rateText(choice)}
                  {choice === 1 ? `(${texts.default})` : ''}
                </Text>
              </PressArea>
            ))}
          </View>
        }
      />
    </>
  );
}
