import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { wantsLessMotion } from '@/kit/less-motion';
import { isNative } from '@/kit/platform';
import { createStyle } from '@/utils/theme';

const WIDTH = 320;
const HEIGHT = 430;
/** Where everything flies out of, from the left and the top. */
const MOUTH = { x: WIDTH / 2, y: 300 };

interface BoxSceneProps {
  /** What flies out. Until there is something the box shakes. */
  finds?: string[];
}

/** A box that shakes, and bursts open. Only places, angles and opacities change, which costs a phone nothing. */
export function BoxScene({ finds }: BoxSceneProps) {
  const [shake, glow] = [useLoop(900, !finds), useLoop(16_000, !!finds)];
  const [lid, plane, burst, cards] = [useMove(), useMove(), useMove(), useMove()];
  const isOpen = !!finds;
  useEffect(() => {
    if (!isOpen) return;
    const end = [lid, plane, burst, cards];
    if (wantsLessMotion()) {
      for (const value of end) value.setValue(1);
      return;
    }
    const move = (value: Animated.Value, duration: number, easing: (time: number) => number) =>
      Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: isNative });
    const opening = Animated.stagger(160, [
      move(lid, 700, Easing.out(Easing.quad)),
      Animated.parallel([
        move(burst, 2600, Easing.linear),
        move(plane, 1100, Easing.out(Easing.back(1.4))),
        move(cards, 1500, Easing.linear),
      ]),
    ]);
    opening.start();
    return () => opening.stop();
  }, [isOpen, lid, plane, burst, cards]);

  const wobble = {
    transform: [
      {
        rotate: shake.interpolate({
          inputRange: WOBBLE,
          outputRange: ['0deg', '-5deg', '5deg', '-4deg', '3deg', '0deg', '0deg'],
        }),
      },
      { translateY: shake.interpolate({ inputRange: WOBBLE, outputRange: [0, -6, 0, -4, 0, 0, 0] }) },
    ],
  };
  return (
    <View aria-hidden style={styles.scene}>
      <Animated.View
        style={[
          styles.rays,
          {
            opacity: lid,
            transform: [
              { scale: lid.interpolate({ inputRange: [0, 1], outputRange: [0.2, 1] }) },
              { rotate: glow.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
            ],
          },
        ]}
      >
        <Rays />
      </Animated.View>
      <Animated.View
        style={[
          styles.plane,
          {
            opacity: plane.interpolate({ inputRange: [0, 0.15, 1], outputRange: [0, 1, 1] }),
            transform: [
              { translateY: plane.interpolate({ inputRange: [0, 1], outputRange: [120, 0] }) },
              { rotate: plane.interpolate({ inputRange: [0, 1], outputRange: ['-24deg', '18deg'] }) },
              { scale: plane.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] }) },
            ],
          },
        ]}
      >
        <Plane />
      </Animated.View>
      <Animated.View
        style={[
          styles.flaps,
          {
            opacity: lid.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0, 1, 1] }),
            transform: [{ scaleX: lid.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] }) }],
          },
        ]}
      >
        <Flaps />
      </Animated.View>
      {CONFETTI.map((piece, index) => (
        <Confetto key={index} {...piece} burst={burst} />
      ))}
      <Animated.View style={[styles.box, wobble]}>
        <Box />
        <Animated.View
          style={[
            styles.lid,
            {
              opacity: lid.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, 1, 0] }),
              transform: [
                { translateX: lid.interpolate({ inputRange: [0, 1], outputRange: [0, 130] }) },
                { translateY: lid.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0, -130, -120] }) },
                { rotate: lid.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '110deg'] }) },
              ],
            },
          ]}
        >
          <Lid />
        </Animated.View>
      </Animated.View>
      {finds?.slice(0, 6).map((name, index, all) => (
        <Find key={name} name={name} index={index} count={all.length} cards={cards} />
      ))}
    </View>
  );
}

const WOBBLE = [0, 0.12, 0.24, 0.36, 0.48, 0.6, 1];

const useMove = () => useState(() => new Animated.Value(0))[0];

/** From 0 to 1, over and over, unless people want things to keep still. */
function useLoop(duration: number, isOn: boolean) {
  const value = useMove();
  useEffect(() => {
    if (!isOn || wantsLessMotion()) return;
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

interface FindProps {
  name: string;
  index: number;
  count: number;
  cards: Animated.Value;
}

/** A ticket to one of the places, which takes its seat above the plane after those before it. */
function Find({ name, index, count, cards }: FindProps) {
  const inRow = Math.min(3, count);
  const [column, row] = [index % inRow, Math.floor(index / inRow)];
  const here = row === Math.floor((count - 1) / inRow) ? count - row * inRow : inRow;
  const x = (column - (here - 1) / 2) * 104;
  const y = row * 54;
  // One that is alone stands out.
  const size = count === 1 ? 1.5 : 1;
  const start = 0.2 + index * 0.1;
  const range = [0, start, start + 0.2, start + 0.3, 1.2];
  const between = (from: number, over: number, to: number) =>
    cards.interpolate({ inputRange: range, outputRange: [from, from, over, to, to] });
  return (
    <Animated.View
      style={[
        styles.find,
        {
          opacity: between(0, 1, 1),
          transform: [
            { translateX: between(0, x, x) },
            { translateY: between(MOUTH.y - 40, y - 12, y) },
            { scale: between(0.2, size * 1.12, size) },
          ],
        },
      ]}
    >
      <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name}>
        {name}
      </Text>
    </Animated.View>
  );
}

const COLOURS = ['#FFC94D', '#EC008C', '#4DD6C1', '#FFFFFF', '#8E7CE6', '#FF8FCB'];

/** Thrown up in a fan, then falling. The same each time. */
const CONFETTI = Array.from({ length: 28 }, (_, index) => {
  const angle = ((index * 137.5) % 150) - 75;
  const speed = 250 + ((index * 61) % 130);
  return {
    colour: COLOURS[index % COLOURS.length] ?? '',
    x: Math.sin((angle * Math.PI) / 180) * speed,
    y: -Math.cos((angle * Math.PI) / 180) * speed * 1.5,
    turns: 360 + ((index * 97) % 540),
    size: 7 + (index % 4) * 2,
  };
});
const TIMES = [0, 0.1, 0.2, 0.3, 0.45, 0.6, 0.8, 1];
const GRAVITY = 760;

function Confetto({
  colour,
  x,
  y,
  turns,
  size,
  burst,
}: (typeof CONFETTI)[number] & { burst: Animated.Value }) {
  return (
    <Animated.View
      style={{
        ...StyleSheet.flatten(styles.confetto),
        width: size,
        height: size * 1.6,
        backgroundColor: colour,
        opacity: burst.interpolate({ inputRange: [0, 0.02, 0.7, 1], outputRange: [0, 1, 1, 0] }),
        transform: [
          { translateX: burst.interpolate({ inputRange: [0, 1], outputRange: [0, x] }) },
          {
            translateY: burst.interpolate({
              inputRange: TIMES,
              outputRange: TIMES.map(time => y * time * 1.4 + GRAVITY * time * time),
            }),
          },
          { rotate: burst.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns}deg`] }) },
        ],
      }}
    />
  );
}

const Box = () => (
  <Svg width={200} height={160} viewBox="0 0 200 160">
    <Ellipse cx={100} cy={150} rx={92} ry={9} fill="#000" opacity={0.35} />
    <Path fill="#EC008C" d="M20 22h160v112a12 12 0 0 1-12 12H32a12 12 0 0 1-12-12z" />
    <Path fill="#C00073" d="M20 22h160v20H20z" />
    <Path
      {...{ fill: 'none', stroke: '#fff', strokeWidth: 10, strokeLinecap: 'round', strokeLinejoin: 'round' }}
      d="M82 76c0-26 38-26 38-2 0 18-19 16-19 32M101 124v.1"
    />
  </Svg>
);

/** Of the open box, at both sides. */
const Flaps = () => (
  <Svg width={260} height={64} viewBox="0 0 260 64">
    <Path fill="#FF4FB5" d="M50 60L8 26 66 6l30 54zM210 60l42-34-58-20-30 54z" />
    <Path fill="#7A0049" d="M50 60l12-10h136l12 10z" />
  </Svg>
);

const Lid = () => (
  <Svg width={200} height={40} viewBox="0 0 200 40">
    <Rect x={10} y={6} width={180} height={32} rx={8} fill="#FF4FB5" />
    <Rect x={88} y={6} width={24} height={32} fill="#FFC94D" />
  </Svg>
);

const Plane = () => (
  <Svg width={120} height={126} viewBox="0 0 200 210">
    <Path
      fill="#fff"
      d="M100 2C94 2 90 14 90 34V74C90 80 87 84 82 87L8 133Q3 137 3 143V147L82 127Q90 125 90 133V160C90 167 88 171 84 174L64 188Q61 190 61 194V197L94 192C96 199 98 204 100 207C102 204 104 199 106 192L139 197V194Q139 190 136 188L116 174C112 171 110 167 110 160V133Q110 125 118 127L197 147V143Q197 137 192 133L118 87C113 84 110 80 110 74V34C110 14 106 2 100 2z"
    />
  </Svg>
);

const Rays = () => (
  <Svg width={460} height={460} viewBox="-230 -230 460 460">
    {Array.from({ length: 12 }, (_, index) => (
      <Path
        key={index}
        d="M0 0L-22 -228H22z"
        fill="#FFC94D"
        opacity={0.22}
        transform={`rotate(${index * 30})`}
      />
    ))}
  </Svg>
);

const styles = createStyle({
  scene: { width: WIDTH, height: HEIGHT },
  rays: { position: 'absolute', left: MOUTH.x - 230, top: 205 - 230 },
  plane: { position: 'absolute', left: (WIDTH - 120) / 2, top: 142 },
  box: { position: 'absolute', left: (WIDTH - 200) / 2, top: 268 },
  flaps: { position: 'absolute', left: (WIDTH - 260) / 2, top: 231 },
  lid: { position: 'absolute', left: 0, top: -4 },
  find: {
    position: 'absolute',
    left: (WIDTH - 96) / 2,
    top: 14,
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 44,
    paddingHorizontal: 6,
    borderLeftWidth: 6,
    borderColor: '$primaryColorRed',
    borderRadius: 8,
    backgroundColor: '$white',
  },
  name: { text: 'title', color: '$primaryColor' },
  confetto: { position: 'absolute', left: MOUTH.x, top: MOUTH.y, borderRadius: 2 },
});
