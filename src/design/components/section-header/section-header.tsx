import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { cdnPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';
import type { DesignPicture } from '../../design-component';
import type { GotoPage } from '../../use-goto-page';

/** Settings for the title of a block. */
export interface SectionHeaderConfig {
  showTitle: boolean;
  /** "image" shows `sectionTitle` instead of the text. */
  headerType: string;
  sectionTitle: DesignPicture;
  titleText: string;
  titleColor: string;
  showIcon: boolean;
  iconImage: DesignPicture;
  moreWords: string;
  moreColor: string;
  moreIconColor: string;
  /** Without a link, the button is hidden. */
  moreLink: string | false;
}

interface SectionHeaderProps extends Partial<SectionHeaderConfig> {
  /** Width of `sectionTitle`. */
  picWidth?: number;
  /** 0 also counts as none, because Android crashes on texts of size 0. */
  titleFontSize?: number;
  moreFontSize?: number;
  gotoPage: GotoPage;
  headerWrapStyle?: StyleProp<ViewStyle>;
}

/** The title of a block, with a link to more. */
export function SectionHeader({
  showTitle,
  headerType,
  sectionTitle,
  picWidth = 68,
  titleText,
  titleColor,
  titleFontSize,
  showIcon,
  iconImage,
  moreWords,
  moreColor,
  moreIconColor,
  moreFontSize,
  moreLink,
  gotoPage,
  headerWrapStyle,
}: SectionHeaderProps) {
  const { formatMessage } = useIntl();
  if (showTitle !== true) return null;
  return (
    <View style={[styles.row, headerWrapStyle]}>
      <View style={styles.title}>
        {showIcon && iconImage?.src ? (
          <CommonImage
            source={{ uri: cdnPath({ src: iconImage.src, width: 20, height: 20 }) }}
            style={styles.icon}
          />
        ) : null}
        {headerType === 'image' && sectionTitle?.src ? (
          <CommonImage
            source={{ uri: cdnPath({ src: sectionTitle.src, width: picWidth, height: 20 }) }}
            aria-label={titleText}
            contentPosition="left"
            style={{ width: picWidth, height: 20 }}
          />
        ) : (
          <Text
            role="heading"
            numberOfLines={1}
            style={[
              styles.text,
              { color: titleColor || themes.$colorTextBase, fontSize: titleFontSize || 14 },
            ]}
          >
            {titleText}
          </Text>
        )}
      </View>
      {moreLink ? (
        <PressArea role="link" onPress={() => gotoPage(moreLink)} style={styles.more}>
          <Text style={{ color: moreColor || themes.$gray, fontSize: moreFontSize || 12 }}>
            {moreWords ?? formatMessage({ id: 'common.viewMoreModal.viewMore', defaultMessage: '更多' })}
          </Text>
          <Icon type="right" size="xxs" color={moreIconColor || themes.$gray} />
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', height: 44, paddingHorizontal: 8 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 4 },
  text: { maxWidth: 200, fontWeight: '600', lineHeight: 22 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', minWidth: 80, height: 44 },
});
