import { Asset } from 'expo-asset';

export const portrait = require('@/images/default-avatar.png');

export const cities = [
  require('@/images/city/shanghai.png'),
  require('@/images/city/beijing.png'),
  require('@/images/city/chengdu.png'),
  require('@/images/city/sanya.png'),
  require('@/images/city/lijiang.png'),
];

/** For props that need an address instead of a bundled picture. */
export const addressOf = (picture: number) => Asset.fromModule(picture).uri;

export const takeoff = addressOf(require('./takeoff.webm'));
