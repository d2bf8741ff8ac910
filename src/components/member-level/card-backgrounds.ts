const CARDS: (number | undefined)[] = [
  require('@/images/member-card/Card1.png'),
  require('@/images/member-card/Card2.png'),
  require('@/images/member-card/Card3.png'),
  require('@/images/member-card/Card4.png'),
  require('@/images/member-card/Card5.png'),
  require('@/images/member-card/Card6.png'),
  require('@/images/member-card/Card7.png'),
  require('@/images/member-card/Card8.png'),
  require('@/images/member-card/Card9.png'),
  require('@/images/member-card/Card10.png'),
];

/** Returns the card picture of a level. `index` is the level's weight. */
export const cardBgSelector = ({ index }: { index: number }) => CARDS[index];
