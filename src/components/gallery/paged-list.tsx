import { useState } from 'react';
import { Text, View } from 'react-native';
import { Chips } from '@/kit/chips/chips';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { RequestError } from '@/services/request-error';
import { usePagination } from '@/utils/hooks/use-pagination';
import { PagedList } from '../list/paged-list';

export const title = 'PagedList';

const CASES = { many: 45, few: 3, none: 0 };

export default function PagedListStory() {
  const say = useSay();
  const [amount, setAmount] = useState<keyof typeof CASES>('many');
  const [failing, setFailing] = useState(false);
  return (
    <Section name="infinite scrolling, pull-to-refresh">
      <Row>
        {(['many', 'few', 'none'] as const).map(name => (
          <Chips key={name} selected={amount === name} onChange={() => setAmount(name)}>
            {name}
          </Chips>
        ))}
        <Chips selected={failing} onChange={() => setFailing(!failing)}>
          {say('断网', 'Offline')}
        </Chips>
      </Row>
      <Orders key={amount} total={CASES[amount]} failing={failing} />
    </Section>
  );
}

function Orders({ total, failing }: { total: number; failing: boolean }) {
  const orders = usePagination({
    async getData({ pageNo = 1, pageSize = 10 }: { pageNo?: number; pageSize?: number }) {
      await new Promise(resolve => setTimeout(resolve, 800));
      if (failing) throw new RequestError('', '', '');
      const first = (pageNo - 1) * pageSize;
      const length = Math.max(0, Math.min(pageSize, total - first));
      return { total, data: Array.from({ length }, (_, index) => ({ id: first + index + 1 })) };
    },
  });
  return (
    <View style={{ height: 480, borderRadius: 8, backgroundColor: '#fff' }}>
      <PagedList
        pages={orders}
        renderItem={({ item }) => (
          <View style={{ height: 56, justifyContent: 'center', paddingHorizontal: 16 }}>
            <Text>{item.id}</Text>
          </View>
        )}
      />
    </View>
  );
}
