import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { getApiItemContentUpPageUPItem } from '@/services/item';
import type { ItemVisit } from '@/services/types/item-visit';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import type { PictureSource } from '../image/pure-image';
import { PagedList } from '../list/paged-list';
import { openItem } from '../product/open-item';
import { SelectFooter } from './select-footer';
import { useSelection } from './use-selection';
import { VisitRow } from './visit-row';

interface ItemVisitsProps {
  title: string;
  opType: string;
  /** Returns the key to identify and delete an entry. */
  keyOf: (visit: ItemVisit) => number;
  onDelete: (keys: number[]) => Promise<unknown>;
  deletedText: string;
  /** "navigate" returns to an item page that is already open. */
  openItemBy: 'navigate' | 'push';
  /** Heading above consecutive entries with the same one. */
  headingOf?: (visit: ItemVisit) => string;
  empty: { picture: PictureSource; text: ReactNode };
}

/** Screen with the user's favourites or recently viewed items. */
export function ItemVisits({
  title,
  opType,
  keyOf,
  onDelete,
  deletedText,
  openItemBy,
  headingOf,
  empty,
}: ItemVisitsProps) {
  const { formatMessage } = useIntl();
  const pages = usePagination({
    getData: getApiItemContentUpPageUPItem,
    initArgs: { targetType: 'ITEM', opType },
    // Viewing an item adds it to the list, but doesn't trigger a refetch.
    isOnShow: true,
  });
  /** Hidden until the refetch. */
  const [deleted, setDeleted] = useState<ItemVisit[]>([]);
  const rows = pages.rows.filter(visit => !deleted.includes(visit));
  const [isEdited, setIsEdited] = useState(false);
  const { isSelected, selected, selectAll, select, toggle } = useSelection(rows, keyOf);
  const [swipedOpen, setSwipedOpen] = useState<number>();

  const [remove, isRemoving] = useSubmit(async (keys: number[]) => {
    await onDelete(keys);
    setDeleted(old => [...old, ...rows.filter(visit => keys.includes(keyOf(visit)))]);
    select(selected.filter(key => !keys.includes(key)));
    pages.refresh();
    Toast.success(deletedText);
  });

  return (
    <PageContainer
      title={title}
      rightContent={
        rows.length > 0 ? (
          <HeaderButton
            onPress={() => {
              select([]);
              // A swiped row would hide its checkbox.
              setSwipedOpen(undefined);
              setIsEdited(!isEdited);
            }}
          >
            {isEdited
              ? formatMessage({ id: 'member.myCollection.complete', defaultMessage: '完成' })
              : formatMessage({ id: 'member.myCollection.edit', defaultMessage: '编辑' })}
          </HeaderButton>
        ) : null
      }
    >
      <PagedList
        pages={{ ...pages, rows }}
        keyExtractor={visit => String(keyOf(visit))}
        extraData={[isEdited, selected, swipedOpen, deleted]}
        renderItem={({ item: visit, index }) => {
          const key = keyOf(visit);
          const heading = headingOf?.(visit);
          const previous = rows[index - 1];
          return (
            <>
              {heading && !(previous && headingOf?.(previous) === heading) ? (
                <Text role="heading" style={styles.heading}>
                  {heading}
                </Text>
              ) : null}
              <VisitRow
                visit={visit}
                selected={isEdited ? isSelected(key) : undefined}
                onToggle={() => toggle(key)}
                onOpenItem={() => openItem({ ...visit, id: visit.shopItemId }, openItemBy)}
                onDelete={() => remove([key])}
                isClosed={swipedOpen !== key}
                onSwipeOpen={() => setSwipedOpen(key)}
              />
            </>
          );
        }}
        empty={
          <Empty
            imgOpt={{ img: empty.picture, width: 160, height: 160 }}
            emptyLabel={empty.text}
            style={styles.empty}
          />
        }
        contentContainerStyle={styles.list}
      />
      {isEdited && rows.length > 0 ? (
        <SelectFooter
          checked={selected.length === rows.length}
          dataLength={selected.length}
          handleCheckAll={selectAll}
          handleDeleteChecked={() => remove(selected)}
        />
      ) : null}
      <Loading toast visible={isRemoving} />
    </PageContainer>
  );
}

const styles = createStyle({
  list: { paddingTop: 8, paddingHorizontal: 12 },
  empty: { position: 'absolute', top: 130 },
  heading: { text: 'hint', minHeight: 24, lineHeight: 20 },
});
