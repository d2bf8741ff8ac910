import { BarGrouping } from './bar-grouping';
import { BaseInfo } from './base-info';
import { Images } from './images';
import { InfoBars } from './info-bars';
import { SinglePromotionExtra } from './promotion-extra';
import { Savings } from './savings';
import { SinglePromotion } from './single-promotion';

/** Content of a goods page above the description. */
export const MallBlocks = () => (
  <>
    <Images />
    <SinglePromotion />
    <BaseInfo />
    <SinglePromotionExtra />
    <Savings />
    <BarGrouping />
    <InfoBars />
  </>
);
