import { toNodeStyle } from './node-style';

test.each([
  [
    { marginTop: '12px', width: '100%', padding: 'auto' },
    { marginTop: 12, width: 100, padding: 0 },
  ],
  [
    { color: '12px', opacity: 0.5 },
    { color: '12px', opacity: 0.5 },
  ],
  [{ transform: 'rotate(45deg)' }, { transform: [{ rotate: '45deg' }] }],
  [{ transform: 'translate(10px, 20px)' }, { transform: [{ translateX: 10 }, { translateY: 20 }] }],
  [{ transform: 'scale(1.5)' }, { transform: [{ scale: 1.5 }] }],
  [{ transform: 'matrix3d(1, 0)' }, {}],
])('converts %j to %j', (styles, expected) => {
  expect(toNodeStyle(styles)).toEqual(expected);
});
