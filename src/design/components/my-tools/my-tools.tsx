import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonImage } from '@/components/image/common-image';
import { type PictureSource, PureImage } from '@/components/image/pure-image';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign } from '@/utils/design-sizes';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { useThemes } from '../../themes';

interface Tool {
  src?: string;
  name?: string;
  link?: string;
}

export interface MyToolsConfig {
  carousel: { carouselItems?: Tool[] };
  /** "0" for rounded corners. */
  borderType: string;
}

const COLUMNS = 3;
const FOR_DISTRIBUTORS = '/distribution/profile';

export function MyTools({
  designContext,
  themePrefix = '',
  distributorInfo,
  gotoPage,
}: DesignComponentProps<MyToolsConfig>) {
  const { carousel, borderType } = designContext;
  const themed = useThemes();
  const { getOrFetch } = useCommonData();
  const tools = (carousel?.carouselItems ?? []).filter(
    ({ link }) => distributorInfo?.id || link !== FOR_DISTRIBUTORS,
  );
  async function open(link?: string) {
    if (link !== '/user/certification') return gotoPage(link);
    const member = await getOrFetch('memberInfo');
    if (member) gotoPage(member.verifyStatus === 'SUCCESS' ? link : '/certification/create');
  }

  const iconOf = ({ link = '', src }: Tool) => {
    const uri = themed[themePrefix + link];
    return uri ? { uri } : cdnPathForDesign({ src, width: 24, height: 24 });
  };
  const lastLine = Math.ceil(tools.length / COLUMNS) - 1;

  return (
    <View style={[styles.block, borderType === '0' && styles.round]}>
      <View style={styles.header}>
        <PureImage source={{ uri: themed.myToolIcon }} style={styles.titlePicture} />
        <FormattedMessage id="app.myTools" defaultMessage="我的工具" role="heading" style={styles.title} />
      </View>
      <View style={styles.grid}>
        {tools.map((tool, index) => (
          <ToolButton
            key={index}
            name={tool.name}
            icon={iconOf(tool)}
            onPress={() => open(tool.link)}
            style={Math.floor(index / COLUMNS) === lastLine && styles.lastTool}
          />
        ))}
      </View>
    </View>
  );
}

interface ToolButtonProps {
  name?: string;
  icon: PictureSource;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** Each tool has its own `useOneTap`, so that the user can tap another one at once. */
const ToolButton = ({ name, icon, onPress, style }: ToolButtonProps) => (
  <PressArea onPress={useOneTap(onPress, 1500)} style={[styles.tool, style]}>
    <CommonImage source={icon} style={styles.icon} />
    <Text style={styles.name}>{name}</Text>
  </PressArea>
);

const styles = createStyle({
  block: { padding: 12, backgroundColor: '$white' },
  round: { borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  titlePicture: { width: 94, height: 32, marginRight: -64 },
  title: { text: 'heading' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tool: { alignItems: 'center', width: '33.3%', marginBottom: 30 },
  lastTool: { marginBottom: 8 },
  icon: { width: 24, height: 24 },
  name: { text: 'small', marginTop: 12, lineHeight: 16, textAlign: 'center' },
});
