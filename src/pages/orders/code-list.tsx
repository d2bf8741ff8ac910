import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { OrderScroll } from '@/components/order/order-scroll';
import { OrderView } from '@/components/order/order-view';
import { Section } from '@/components/page/section';
import type { OrderLineCoupon } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';
import { codesOf, useOrderCodes } from './use-order-codes';

interface CodeListProps {
  title: string;
  /** Above the codes. */
  heading: string;
  /** Below the heading when there are none. */
  none: string;
  /** Which of the order's codes it is about, all when absent. */
  shows?: (code: OrderLineCoupon) => boolean;
  /** Draws one. They count from 1. */
  children: (code: OrderLineCoupon, number: number) => ReactNode;
}

/** A page of the codes that an order was for. */
export function CodeList({ title, heading, none, shows = () => true, children }: CodeListProps) {
  const order = useOrderCodes();
  return (
    <PageContainer title={title}>
      <OrderView record={order}>
        {detail => {
          const codes = codesOf(detail).filter(shows);
          return (
            <OrderScroll record={order}>
              <Section title={heading}>
                {codes.length ? (
                  codes.map((code, index) => <Fragment key={code.id}>{children(code, index + 1)}</Fragment>)
                ) : (
                  <View style={styles.none}>
                    <Empty
                      imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
                      emptyLabel={none}
                    />
                  </View>
                )}
              </Section>
            </OrderScroll>
          );
        }}
      </OrderView>
    </PageContainer>
  );
}

const styles = createStyle({ none: { minHeight: 260 } });
