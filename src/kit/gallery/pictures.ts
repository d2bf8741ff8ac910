import { Asset } from 'expo-asset';

export const portrait = require('@/images/default-avatar.png');

export const cities = [
  require('@/images/city/shanghai.png'),
  require('@/images/city/beijing.png'),
  require('@/images/city/chengdu.png'),
  require('@/images/city/sanya.png'),
  require('@/images/city/lijiang.png'),
];

/** For what takes an address instead of a picture that ships with the app. */
export const addressOf = (picture: number) => Asset.fromModule(picture).uri;

export const takeoff = addressOf(require('./takeoff.webm'));
