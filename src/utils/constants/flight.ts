import type { ImageSourcePropType } from 'react-native';
import type { CodeTable } from './code-table';

export const TRIP_TYPE = { ow: 'OW', rt: 'RT' } as const;

export const FLIGHT_STATUS = {
  notDeparted: { label: '未起飞', color: '#FEAB00' },
  cancelled: { label: '取消', color: '#999999' },
  arrived: { label: '已到达', color: '#34B37E' },
  departed: { label: '已起飞', color: '#035BE3' },
  transferred: { label: '飞跃', color: '#035BE3' },
  returned: { label: '返航', color: '#FEAB00' },
  diverted: { label: '备降', color: '#FEAB00' },
  layoverCancelled: { label: '经停地取消', color: '#999999' },
} as const;

/** By `getDay()`, Sunday first. */
export const DAY_NAMES = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as const;
export const DAY_MAP = ['日', '一', '二', '三', '四', '五', '六'] as const;

export interface CabinLevel {
  name: string;
  value: string;
  desc: string;
  /** Its seat. */
  image: ImageSourcePropType;
  color: string;
}

const BUSINESS: CabinLevel = {
  name: '公务舱',
  value: 'C',
  desc: '座椅可调节，空间更大',
  image: require('@/images/seat/gongwu.png'),
  color: '#0F2063',
};

/** The cabin classes by the code of a fare or a seat map. */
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
