import { Dimensions, View } from 'react-native';
import { PageScroll } from '@/components/scroll/page-scroll';
import type { Stories } from '@/kit/gallery';
import { BusinessDesignPage } from '../business-design-page';
import { componentsMap } from '../components-map';

const story = (path: string) => async () => ({
  title: path,
  default: () => (
    // The page scrolls itself, below the header of the gallery.
    <View style={{ height: Dimensions.get('window').height - 44 }}>
      <PageScroll>
        <BusinessDesignPage path={`/gallery/${path}`} />
      </PageScroll>
    </View>
  ),
});

/** Gallery stories of the blocks. Their content comes from the back end. */
export const blocks: Stories = Object.fromEntries(
  Object.keys(componentsMap).map(path => [path, story(path)]),
);
