/** Who sells in the mall. */
export const SHOPS = {
  korvana: { id: 5001, name: 'Korvana 旗舰店', english: 'Korvana Store', shopType: 'BBC' },
  yunling: { id: 5002, name: '云岭风物', english: 'Yunling Pantry', shopType: 'BBC' },
  flowers: { id: 5003, name: '斗南花市', english: 'Dounan Flower Market', shopType: 'O2O' },
  overseas: { id: 5004, name: '环球直购', english: 'Global Direct', shopType: 'B2C' },
  craft: { id: 5005, name: '手艺人市集', english: 'Makers’ Market', shopType: 'BBC' },
  children: { id: 5006, name: '小小飞行家', english: 'Little Aviators', shopType: 'BBC' },
};
