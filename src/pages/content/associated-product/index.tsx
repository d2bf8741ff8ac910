/*
 * Lets the user search for products, tick them and hand the selection back to the screen that
 * asked for it. The route brings a `choice` to answer and the items already selected. `Picker`
 * keeps the selection in `chosen`, which feeds the ticks in the list, the count in the foot bar
 * and the sheet with the selected items, so a change in one place shows in the others. Nothing is
 * handed back until the button in the foot bar is pressed.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { type Choice, choiceOf, useAnswer } from '@/app/shell/choice';
import { CommonModal } from '@/app/shell/common-modal';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { Icon } from '@/components/icon/icon';
import { PagedList } from '@/components/list/paged-list';
import { FootBar } from '@/components/page/foot-bar';
import { SearchBar } from '@/components/search-bar/search-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { postApiItemSearchFrontItem } from '@/services/item';
import type { ItemSummary } from '@/services/types/item';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { ChosenItem, FoundItem } from './product-item';

/** `products` are the items that the post already has. */
export const params = { choice: choiceOf<ItemSummary[]>(), products: handedOver<ItemSummary[]>() };

/**
 * Checked by the button and not while ticking: the user can tick a tenth item, but then the button
 * stays disabled until one is removed. An empty selection is accepted, so all items of a post can
 * be taken off.
 */
const MAX_PRODUCTS = 9;

/** Selects the items of a post. */
export default function AssociatedProduct() {
  const { formatMessage } = useIntl();
  // Without a `choice` there is nobody to answer, so the page offers to start over instead of
  // showing a picker.
  const { choice, products } = useRouteParams(params);
  return (
    <PageContainer
      title={formatMessage({ id: 'contentArea.associatedProduct.title', defaultMessage: '关联商品' })}
      // The home button would discard the unsaved post without asking.
      isHideHome
    >
      {choice ? <Picker choice={choice} products={products} /> : <StartOver to="PostArticle" />}
    </PageContainer>
  );
}

interface PickerProps {
  /**
   * Receives the complete item summaries and not just their ids.
   */
  choice: Choice<ItemSummary[]>;
  products?: ItemSummary[];
}

/**
 * A component of its own because `useAnswer` needs a `choice`, and a hook can't be called
 * conditionally. It is only mounted when there is one.
 */
function Picker({ choice, products = [] }: PickerProps) {
  const { formatMessage } = useIntl();
  const answer = useAnswer(choice);
  // `products` is only the starting value, so later changes of the route's parameters don't reset
  // the user's selection. The updates below build new arrays and leave the one handed over
  // unchanged.
  const [chosen, setChosen] = useState(products);
  const [isChosenOpen, setIsChosenOpen] = useState(false);
  // Submitting the search bar sets the keyword, clearing it sets an empty one. The selection is
  // separate state, so it survives a new search, even for items that are no longer in the results.
  const items = usePagination({ getData: postApiItemSearchFrontItem });

  // Compares ids, because an item found by the search is a different object from the one that the
  // post handed over.
  const isChosen = ({ id }: ItemSummary) => chosen.some(item => item.id === id);
  // Used by the list and the sheet. Does nothing for an item that isn't selected.
  const remove = ({ id }: ItemSummary) => setChosen(old => old.filter(item => item.id !== id));
  // New items go to the end, so the answer keeps the order of selection: removing A from [A, B]
  // and adding it again gives [B, A].
  const toggle = (item: ItemSummary) => (isChosen(item) ? remove(item) : setChosen(old => [...old, item]));
  // `extraData` tells the list about `chosen`. A tick changes neither the pages nor their items,
  // so without it the visible rows could keep their old state.
  return (
    <>
      <SearchBar
        placeholder={formatMessage({ id: 'common.search.placeholder', defaultMessage: '请输入关键字' })}
        onSubmit={keyword => items.setArgs({ keyword })}
        onClear={() => items.setArgs({ keyword: '' })}
      />
      <PagedList
        pages={items}
        extraData={chosen}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <FoundItem item={item} isChosen={isChosen(item)} onToggle={() => toggle(item)} />
        )}
        contentContainerStyle={styles.list}
      />
      <FootBar
        sum={
          <PressArea hitSlop={12} onPress={() => setIsChosenOpen(true)} style={styles.sum}>
            <Text style={styles.label}>
              <FormattedMessage
                id="contentArea.associatedProduct.selectedProduct"
                defaultMessage="已选商品"
              />
              <Text style={styles.count}>
                <FormattedMessage
                  id="content.post.itemCount"
                  defaultMessage="{count}件"
                  values={{ count: chosen.length }}
                />
              </Text>
            </Text>
            <Icon type="up" size={12} style={styles.arrow} />
          </PressArea>
        }
      >
        <Button type="primary" disabled={chosen.length > MAX_PRODUCTS} onPress={() => answer(chosen)}>
          <FormattedMessage id="user.updatePhone.nextStep" defaultMessage="下一步" />
        </Button>
      </FootBar>
      <CommonModal
        visible={isChosenOpen}
        onClose={() => setIsChosenOpen(false)}
        title={formatMessage({
          id: 'contentArea.associatedProduct.selectedProduct',
          defaultMessage: '已选商品',
        })}
        style={styles.sheet}
      >
        <View style={styles.chosen}>
          {chosen.map(item => (
            <ChosenItem key={item.id} item={item} onRemove={() => remove(item)} />
          ))}
        </View>
      </CommonModal>
    </>
  );
}

const styles = createStyle({
  list: { padding: 12 },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { text: 'body' },
  count: { color: '$primaryColor', fontWeight: 'bold' },
  arrow: { color: '$colorTextNote' },
  sheet: { height: '60%' },
  chosen: { paddingHorizontal: 12 },
});
