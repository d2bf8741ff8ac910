import { Text } from 'react-native';
import { cdnPathForDesign } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';
import { IconPages, type IconPagesConfig } from '../icon-pages/icon-pages';

export interface MemberServiceConfig extends IconPagesConfig {
  headerText: string;
}

const CHINESE = /[\u4e00-\u9fff]/;

/** Membership services with a title. */
export function MemberService({ designContext, gotoPage }: DesignComponentProps<MemberServiceConfig>) {
  const { headerText, textColor } = designContext;
  return (
    <>
      <Text role="heading" style={[styles.header, !!textColor && { color: textColor }]}>
        {headerText}
      </Text>
      <IconPages
        config={designContext}
        lineHeight={70}
        isRound
        iconOf={({ src }) => cdnPathForDesign({ src, width: 48, height: 48 })}
        titleOf={({ title = '' }) => (CHINESE.test(title) ? title.slice(0, 4) : title)}
        gotoPage={gotoPage}
      />
    </>
  );
}

const styles = createStyle({
  header: { size: 'large', marginTop: 6, marginHorizontal: 12, marginBottom: 8, fontWeight: '600' },
});
