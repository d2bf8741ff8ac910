export default {
  'itemDetail.distribution.earn': '赚',
  'itemDetail.distribution.highestEarning': '最高赚',
  'itemDetail.distribution.order.point': '{v}积分',
};
