import { BaseInfo } from './base-info';
import { Images } from './images';

/** What the page of goods says of an item, from top to bottom, down to its description. */
export const MallBlocks = () => (
  <>
    <Images />
    <BaseInfo />
  </>
);
