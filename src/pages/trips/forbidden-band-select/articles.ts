/*
 * Holds the questionnaire about checked bags as plain data: one entry per category, with its
 * heading, its rules and a yes-or-no question. The declaration page draws a section for each entry
 * and keeps the answers in an array of the same order and length. A category can therefore be
 * added or removed here without a change to that page.
 */
import type { MessageDescriptor } from '@/i18n/intl';

/**
 * The texts are descriptors, not finished strings, so they are translated when the page renders.
 */
interface Articles {
  /**
   * Its id is also the React key of the section, and the ids of the rules are keys within it, so
   * they must be unique.
   */
  title: MessageDescriptor;
  /** What is forbidden in checked bags, and the limits. */
  rules: MessageDescriptor[];
  /**
   * Shown beside the two radios and also used as the accessible label of their group. The tests
   * find a group by this text, so a new wording must be carried over to them.
   */
  question: MessageDescriptor;
}

/** The items forbidden in checked bags, by category. */
export const ARTICLES: Articles[] = [
  {
    title: { id: 'trips.bag.fire', defaultMessage: '火种' },
    rules: [{ id: 'trips.bag.fire.rule', defaultMessage: '打火机、火柴、点火器等点火装置禁止托运' }],
    question: { id: 'trips.bag.fire.question', defaultMessage: '行李中是否含有火种:' },
  },
  {
    title: { id: 'trips.bag.battery', defaultMessage: '锂电池/充电宝/电子烟等物品' },
    rules: [
      { id: 'trips.bag.battery.rule', defaultMessage: '锂电池、充电宝、电子烟禁止托运' },
      {
        id: 'trips.bag.battery.limit',
        defaultMessage:
          '额定能量100Wh至160Wh的锂电池、充电宝，经航空公司批准后可随身携带，每人不超过两块，禁止托运',
      },
    ],
    question: { id: 'trips.bag.battery.question', defaultMessage: '行李中是否含有锂电池等电子物品:' },
  },
  {
    title: { id: 'trips.bag.liquid', defaultMessage: '易燃液体/酒精饮料' },
    rules: [
      { id: 'trips.bag.liquid.rule', defaultMessage: '汽油、酒精、油漆等易燃液体禁止托运' },
      { id: 'trips.bag.liquid.strong', defaultMessage: '酒精体积百分含量大于70%的饮料禁止托运' },
      {
        id: 'trips.bag.liquid.limit',
        defaultMessage: '酒精体积百分含量在24%至70%之间的饮料，每人托运不超过5升',
      },
    ],
    question: { id: 'trips.bag.liquid.question', defaultMessage: '行李中是否含有酒精等易燃品:' },
  },
  {
    title: { id: 'trips.bag.fireworks', defaultMessage: '烟火制品' },
    rules: [{ id: 'trips.bag.fireworks.rule', defaultMessage: '各类烟花、爆竹、礼花弹等禁止托运' }],
    question: { id: 'trips.bag.fireworks.question', defaultMessage: '行李中是否含有烟火制品:' },
  },
  {
    title: { id: 'trips.bag.selfHeating', defaultMessage: '自热食品' },
    rules: [{ id: 'trips.bag.selfHeating.rule', defaultMessage: '自热米饭、自热火锅、自热饮料等禁止托运' }],
    question: { id: 'trips.bag.selfHeating.question', defaultMessage: '行李中是否含有自热食品:' },
  },
  {
    title: { id: 'trips.bag.others', defaultMessage: '其他' },
    rules: [
      {
        id: 'trips.bag.others.rule',
        defaultMessage: '无标识电池、压缩气瓶、枪支弹药、管制器具、危险化学品、毒品等违禁品禁止托运',
      },
    ],
    question: { id: 'trips.bag.others.question', defaultMessage: '行李中是否含有其他违禁品:' },
  },
];
