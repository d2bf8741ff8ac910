import { useEffect, useState } from 'react';
import { Animated, Easing, Text, View } from 'react-native';
import { isNative } from '@/kit/platform';
import { prefersReducedMotion } from '@/kit/reduced-motion';
import { createStyle } from '@/utils/theme';
import { Box, Flaps, Glow, LIGHT_SIZE, Lid, Plane, Rays } from './box-pictures';
import { CONFETTI_TIME, Confetti } from './confetti';

const WIDTH = 320;
const HEIGHT = 440;
/** Position of the box's opening, where the animation starts. */
const OPENING = { x: WIDTH / 2, y: 304 };

/** Text of a ticket that flies out of the box. */
export interface TicketText {
  name: string;
  /** Subtitle, such as the airport or the dates. */
  note: string;
}

interface BoxSceneProps {
  /** The box shakes while this is undefined, and then opens. */
  tickets?: TicketText[];
}

/** Animated blind box. It only animates transforms and opacity, which the native driver supports. */
export function BoxScene({ tickets }: BoxSceneProps) {
  const isOpen = !!tickets;
  const [shake, turn, hover] = [useLoop(1000, !isOpen), useLoop(24_000, isOpen), useLoop(3200, isOpen)];
  const [lid, flash, plane, burst, cards] = [
    useAnimatedValue(),
    useAnimatedValue(),
    useAnimatedValue(),
    useAnimatedValue(),
    useAnimatedValue(),
  ];
  useEffect(() => {
    if (!isOpen) return;
    if (prefersReducedMotion()) {
      for (const value of [lid, flash, plane, burst, cards]) value.setValue(1);
      return;
    }
    const move = (value: Animated.Value, duration: number, easing: (time: number) => number, delay = 0) =>
      Animated.timing(value, { toValue: 1, duration, delay, easing, useNativeDriver: isNative });
    const opening = Animated.parallel([
      move(lid, 800, Easing.out(Easing.cubic)),
      move(flash, 700, Easing.out(Easing.quad)),
      move(burst, CONFETTI_TIME, Easing.linear, 60),
      move(plane, 1000, Easing.out(Easing.back(1.6)), 80),
      move(cards, 1500, Easing.linear, 250),
    ]);
    opening.start();
    return () => opening.stop();
  }, [isOpen, lid, flash, plane, burst, cards]);

  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View aria-hidden style={styles.scene}>
      <Animated.View
        style={[
          styles.light,
          {
            opacity: lid,
            transform: [
              { scale: between(lid, 0.2, 1) },
              { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
            ],
          },
        ]}
      >
        <Rays />
      </Animated.View>
      <Animated.View
        style={[
          styles.light,
          {
            // A short flash, then a faint light.
            opacity: flash.interpolate({ inputRange: [0, 0.12, 1], outputRange: [0, 1, 0.45] }),
            transform: [
              { scale: flash.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0.2, 1.5, 0.9] }) },
            ],
          },
        ]}
      >
        <Glow />
      </Animated.View>
      <Animated.View
        style={[
          styles.flaps,
          {
            opacity: lid.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 1, 1] }),
            transform: [{ scaleX: between(lid, 0.7, 1) }],
          },
        ]}
      >
        <Flaps />
      </Animated.View>
      <Animated.View
        style={[
          styles.plane,
          {
            opacity: plane.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 1, 1] }),
            transform: [
              { translateY: between(plane, 130, 0) },
              { translateY: hover.interpolate({ inputRange: WAVE, outputRange: WAVE.map(swing(6)) }) },
              { rotate: plane.interpolate({ inputRange: [0, 1], outputRange: ['-24deg', '18deg'] }) },
              { scale: between(plane, 0.3, 1) },
            ],
          },
        ]}
      >
        <Plane />
      </Animated.View>
      {tickets?.slice(0, 6).map((ticket, index, all) => (
        <Ticket key={ticket.name} ticket={ticket} index={index} count={all.length} cards={cards} />
      ))}
      <Animated.View
        style={[
          styles.box,
          {
            transform: [
              { rotate: shake.interpolate({ inputRange: SHAKES, outputRange: TILTS }) },
              // Small jumps.
              {
                translateY: shake.interpolate({
                  inputRange: SHAKES,
                  outputRange: [0, -8, 0, -7, 0, -4, 0, 0],
                }),
              },
            ],
          },
        ]}
      >
        <Box />
        <Animated.View
          style={[
            styles.lid,
            {
              opacity: lid.interpolate({ inputRange: [0, 0.75, 1], outputRange: [1, 1, 0] }),
              transform: [
                { translateX: between(lid, 0, 150) },
                { translateY: between(lid, 0, -260) },
                {
                  translateY: shake.interpolate({
                    inputRange: SHAKES,
                    outputRange: [0, -9, 0, -7, 0, -4, 0, 0],
                  }),
                },
                { rotate: lid.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '200deg'] }) },
              ],
            },
          ]}
        >
          <Lid />
        </Animated.View>
      </Animated.View>
      <View style={styles.mouth}>
        <Confetti burst={burst} />
      </View>
    </View>
  );
}

const SHAKES = [0, 0.12, 0.24, 0.36, 0.48, 0.6, 0.72, 1];
const TILTS = ['0deg', '-6deg', '6deg', '-5deg', '5deg', '-3deg', '0deg', '0deg'];

/** Steps of the sine curve, enough to look smooth. */
const WAVE = Array.from({ length: 17 }, (_, step) => step / 16);
const swing = (height: number) => (time: number) => Math.sin(time * 2 * Math.PI) * height;

const useAnimatedValue = () => useState(() => new Animated.Value(0))[0];

/** Animates from 0 to 1 in a loop, unless the phone is set to reduce motion. */
function useLoop(duration: number, isOn: boolean) {
  const value = useAnimatedValue();
  useEffect(() => {
    if (!isOn || prefersReducedMotion()) return;
    const loop = Animated.loop(
      Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: isNative }),
    );
    loop.start();
    return () => {
      loop.stop();
      value.setValue(0);
    };
  }, [value, duration, isOn]);
  return value;
}

interface TicketProps {
  ticket: TicketText;
  index: number;
  count: number;
  cards: Animated.Value;
}

/** Ticket that flies to its position above the plane, one after the other. */
function Ticket({ ticket: { name, note }, index, count, cards }: TicketProps) {
  const inRow = Math.min(3, count);
  const [column, row] = [index % inRow, Math.floor(index / inRow)];
  const here = row === Math.floor((count - 1) / inRow) ? count - row * inRow : inRow;
  const x = (column - (here - 1) / 2) * 108;
  const y = row * 62;
  // A single ticket is larger.
  const isAlone = count === 1;
  const size = isAlone ? 1.5 : 1;
  const start = 0.1 + index * 0.1;
  const range = [0, start, start + 0.2, start + 0.3, 1.2];
  const between = (from: number, over: number, to: number) =>
    cards.interpolate({ inputRange: range, outputRange: [from, from, over, to, to] });
  return (
    <Animated.View
      style={[
        styles.ticket,
        isAlone && styles.alone,
        {
          opacity: between(0, 1, 1),
          transform: [
            { translateX: between(0, x, x) },
            { translateY: between(OPENING.y - 40, y - 14, y) },
            { scale: between(0.2, size * 1.14, size) },
          ],
        },
      ]}
    >
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={[styles.name, name.length > 9 && styles.long]}>
        {name}
      </Text>
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.note}>
        {note}
      </Text>
    </Animated.View>
  );
}

const styles = createStyle({
  scene: { width: WIDTH, height: HEIGHT },
  light: { position: 'absolute', left: OPENING.x - LIGHT_SIZE / 2, top: 216 - LIGHT_SIZE / 2 },
  plane: { position: 'absolute', left: (WIDTH - 120) / 2, top: 146 },
  box: { position: 'absolute', left: (WIDTH - 200) / 2, top: 278 },
  flaps: { position: 'absolute', left: (WIDTH - 260) / 2, top: 241 },
  lid: { position: 'absolute', left: 0, top: -4 },
  mouth: { position: 'absolute', left: OPENING.x, top: OPENING.y },
  ticket: {
    position: 'absolute',
    left: (WIDTH - 100) / 2,
    top: 14,
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 52,
    paddingHorizontal: 4,
    borderLeftWidth: 6,
    borderColor: '$primaryColorRed',
    borderRadius: 8,
    backgroundColor: '$white',
  },
  alone: { left: (WIDTH - 140) / 2, width: 140 },
  name: { text: 'title', color: '$primaryColor' },
  long: { size: 'small' },
  note: { text: 'tiny', color: '$colorTextNote', letterSpacing: 1 },
});
