/*
 * Page frame shared by lists of voucher codes: it loads the order, filters its codes and leaves
 * the look of each code to the caller's render function. If no code is left, a picture with the
 * caller's text takes the place of the list.
 */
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
  /**
   * Title of the page itself, apart from the heading of the section.
   */
  title: string;
  /** Shown above the codes. */
  heading: string;
  /** Shown if there are no codes. */
  none: string;
  /** Filters the codes. By default all are shown. */
  shows?: (code: OrderLineCoupon) => boolean;
  /** Renders a code. The number starts at 1. */
  children: (code: OrderLineCoupon, number: number) => ReactNode;
}

/** Page with the voucher codes of an order. */
export function CodeList({ title, heading, none, shows = () => true, children }: CodeListProps) {
  const order = useOrderCodes();
  return (
    <PageContainer title={title}>
      <OrderView record={order}>
        {detail => {
          // Filters before numbering, so the numbers have no gaps: if the second of three codes is
          // rejected, the others are rendered as 1 and 2.
          const codes = codesOf(detail).filter(shows);
          // The check for emptiness uses the filtered list, so an order whose codes are all
          // rejected also shows the text for none.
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
