import { LoadFailed } from '@/app/shell/load-failed';
import { Loading } from '@/kit/loading/loading';
import { lazyScreen } from '@/platform/lazy-screen';
import { Announcement } from './components/announcement/announcement';
import { DesignArticleCenter } from './components/article-center/article-center';
import { Carousel } from './components/carousel/carousel';
import { Goods } from './components/goods/goods';
import { BigImage, Image } from './components/image/image';
import { ImageGroup } from './components/image-group/image-group';
import { Layout } from './components/layout/layout';
import { Lead } from './components/lead/lead';
import { ListCarousel } from './components/list-carousel/list-carousel';
import { DesignMap } from './components/map/map';
import { MemberCard } from './components/member-card/member-card';
import { MemberService } from './components/member-service/member-service';
import { MyTools } from './components/my-tools/my-tools';
import { PopModal } from './components/pop-modal/pop-modal';
import { Product } from './components/product/product';
import { ProductCategory } from './components/product-category/product-category';
import { SectionsPopular } from './components/sections/sections-popular';
import { WaterSections } from './components/sections/water-sections';
import { DesignText } from './components/text/text';
import { Video } from './components/video/video';
import { NewWaterFlow } from './components/water-flow/new-water-flow';
import { WaterFlow } from './components/water-flow/water-flow';
import type { DesignConfigs } from './configs';
import type { DesignComponent } from './design-component';

/** Loaded on demand, because its long lists aren't needed on the home tab. */
const Category = lazyScreen(() => import('./components/category/category'), { Loading, Failed: LoadFailed });

/** Components of the blocks, by their names in designs. */
export const componentsMap: Record<string, DesignComponent | undefined> = {
  'design/announcement': Announcement,
  'design/article-center': DesignArticleCenter,
  'design/big-image': BigImage,
  'design/carousel': Carousel,
  'design/category': Category,
  'design/goods': Goods,
  'design/image': Image,
  'design/image-group': ImageGroup,
  'design/layout': Layout,
  'design/lead': Lead,
  'design/list-carousel': ListCarousel,
  'design/map': DesignMap,
  'design/member-card': MemberCard,
  'design/member-service': MemberService,
  'design/my-tools': MyTools,
  'design/new-water-flow': NewWaterFlow,
  'design/new1-water-flow': NewWaterFlow,
  'design/pop-modal': PopModal,
  'design/product': Product,
  'design/product-category': ProductCategory,
  'design/sections-popular': SectionsPopular,
  'design/text': DesignText,
  'design/video': Video,
  'design/water-flow': WaterFlow,
  'design/water-sections': WaterSections,
} satisfies Record<keyof DesignConfigs, DesignComponent>;
