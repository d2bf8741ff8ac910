import { Defs, Ellipse, LinearGradient, Path, RadialGradient, Rect, Stop, Svg } from '@/platform/drawing';

// The drawings of `BoxScene`.

export const Box = () => (
  <Svg width={200} height={160} viewBox="0 0 200 160">
    <Defs>
      <LinearGradient id="front" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#FF2BA6" />
        <Stop offset="1" stopColor="#CF0079" />
      </LinearGradient>
    </Defs>
    <Ellipse cx={100} cy={150} rx={92} ry={9} fill="#0D0733" opacity={0.4} />
    <Path fill="url(#front)" d="M20 22h160v112a12 12 0 0 1-12 12H32a12 12 0 0 1-12-12z" />
    <Path fill="#A80064" d="M20 22h160v16H20z" />
    <Path
      fill="none"
      stroke="#fff"
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M82 76c0-26 38-26 38-2 0 18-19 16-19 32M101 124v.1"
    />
  </Svg>
);

/** Flaps at both sides of the open box. */
export const Flaps = () => (
  <Svg width={260} height={64} viewBox="0 0 260 64">
    <Path fill="#FF4FB5" d="M50 60L8 26 66 6l30 54zM210 60l42-34-58-20-30 54z" />
    <Path fill="#FF7CC8" d="M50 60L8 26l12-4 42 38zM210 60l42-34-12-4-42 38z" />
    <Path fill="#FFE9A8" d="M50 60l12-10h136l12 10z" />
  </Svg>
);

export const Lid = () => (
  <Svg width={200} height={40} viewBox="0 0 200 40">
    <Rect x={10} y={6} width={180} height={32} rx={8} fill="#FF4FB5" />
    <Rect x={10} y={6} width={180} height={10} rx={5} fill="#FF8FCB" />
    <Rect x={88} y={6} width={24} height={32} fill="#FFC94D" />
  </Svg>
);

export const Plane = () => (
  <Svg width={120} height={126} viewBox="0 0 200 210">
    <Path
      fill="#fff"
      d="M100 2C94 2 90 14 90 34V74C90 80 87 84 82 87L8 133Q3 137 3 143V147L82 127Q90 125 90 133V160C90 167 88 171 84 174L64 188Q61 190 61 194V197L94 192C96 199 98 204 100 207C102 204 104 199 106 192L139 197V194Q139 190 136 188L116 174C112 171 110 167 110 160V133Q110 125 118 127L197 147V143Q197 137 192 133L118 87C113 84 110 80 110 74V34C110 14 106 2 100 2z"
    />
  </Svg>
);

/** Width and height of `Glow` and `Rays`. */
export const LIGHT_SIZE = 560;

export const Glow = () => (
  <Svg width={LIGHT_SIZE} height={LIGHT_SIZE} viewBox="-1 -1 2 2">
    <Defs>
      <RadialGradient id="glow" cx="0.5" cy="0.5" r="0.5">
        <Stop offset="0" stopColor="#FFF6D6" stopOpacity={0.95} />
        <Stop offset="0.25" stopColor="#FFB6E1" stopOpacity={0.55} />
        <Stop offset="1" stopColor="#C58CFF" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Ellipse cx={0} cy={0} rx={1} ry={1} fill="url(#glow)" />
  </Svg>
);

export const Rays = () => (
  <Svg width={LIGHT_SIZE} height={LIGHT_SIZE} viewBox="-280 -280 560 560">
    <Defs>
      <RadialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="280">
        <Stop offset="0" stopColor="#FFF1C2" stopOpacity={0.5} />
        <Stop offset="1" stopColor="#FFD9F0" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    {Array.from({ length: 12 }, (_, index) => (
      <Path key={index} d="M0 0L-30 -280H30z" fill="url(#ray)" transform={`rotate(${index * 30})`} />
    ))}
  </Svg>
);
