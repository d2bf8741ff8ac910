/*
 * Holds the display data for flights: weekday names as message descriptors, and cabin classes with
 * their label, picture and color. Weekdays are found by position, cabins by their code.
 */
import type { ImageSourcePropType } from 'react-native';
import type { MessageDescriptor } from '@/i18n/intl';
import type { CodeTable } from './code-table';

/** Indexed by `getDay()`, so Sunday comes first. */
export const DAY_NAMES: readonly MessageDescriptor[] = [
  { id: 'flights.day.0', defaultMessage: '周日' },
  { id: 'flights.day.1', defaultMessage: '周一' },
  { id: 'flights.day.2', defaultMessage: '周二' },
  { id: 'flights.day.3', defaultMessage: '周三' },
  { id: 'flights.day.4', defaultMessage: '周四' },
  { id: 'flights.day.5', defaultMessage: '周五' },
  { id: 'flights.day.6', defaultMessage: '周六' },
];
/**
 * Short names in the same order as `DAY_NAMES`, with Sunday at index 0. Reordering them would put
 * the wrong name on a date.
 */
export const DAY_MAP: readonly MessageDescriptor[] = [
  { id: 'flights.weekday.0', defaultMessage: '日' },
  { id: 'flights.weekday.1', defaultMessage: '一' },
  { id: 'flights.weekday.2', defaultMessage: '二' },
  { id: 'flights.weekday.3', defaultMessage: '三' },
  { id: 'flights.weekday.4', defaultMessage: '四' },
  { id: 'flights.weekday.5', defaultMessage: '五' },
  { id: 'flights.weekday.6', defaultMessage: '六' },
];

interface CabinLevel {
  name: string;
  /**
   * Can differ from the key of the row: J gives the same object as C, so its value is 'C'.
   */
  value: string;
  /**
   * Can be empty, as for economy class.
   */
  desc: string;
  image: ImageSourcePropType;
  color: string;
}

/**
 * Also the base of first class, which replaces only the name and the value. A new picture,
 * description or color here therefore changes F, C and J.
 */
const BUSINESS: CabinLevel = {
  name: '公务舱',
  value: 'C',
  desc: '座椅可调节，空间更大',
  image: require('@/images/seat/gongwu.png'),
  color: '#0F2063',
};

/** Cabin classes by the code of a fare or a seat map. */
export const CABIN_LEVEL: CodeTable<CabinLevel> = {
  F: { ...BUSINESS, name: '头等舱', value: 'F' },
  C: BUSINESS,
  J: BUSINESS,
  W: {
    name: '超级经济舱',
    value: 'W',
    desc: '座椅靠背可调节',
    image: require('@/images/seat/jingji-qian.png'),
    color: '#814DD5',
  },
  Y: {
    name: '经济舱',
    value: 'Y',
    desc: '',
    image: require('@/images/seat/jingji-hou.png'),
    color: '#34B37E',
  },
};
