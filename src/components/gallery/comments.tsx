/*
 * Shows countdowns and comment cards in their different states. All times derive from one moment
 * taken when the module loads, and all comments come from one helper that fills in the common
 * fields. The main comment holds a later review and a seller's reply, built by the same helper,
 * and appears in two kinds of card.
 */
import { Section, useSay } from '@/kit/gallery/parts';
import { now } from '@/platform/china-time';
import type { OrderComment } from '@/services/types/content';
import { HOUR } from '@/utils/constants/durations';
import { CommentCard } from '../comment/comment-card';
import { Countdown } from '../countdown/countdown';

export const title = 'Comments, countdowns';

/**
 * Taken once, outside the component, so that another render doesn't move the ends of the
 * countdowns. It has passed by the time the story renders, which makes the countdown until NOW a
 * finished one.
 */
const NOW = now();

export default function CommentsStory() {
  const say = useSay();
  // The fields in `more` come last and replace the defaults, as in the deleted comment, whose
  // statusDict DELETED replaces PUBLISHED.
  const said = (id: number, content: string, more: Partial<OrderComment> = {}): OrderComment => ({
    id,
    content,
    targetId: 1,
    targetType: 'ORDER_LINE',
    parentId: 1,
    statusDict: 'PUBLISHED',
    createdAt: NOW - HOUR,
    updatedAt: NOW - HOUR,
    ...more,
  });
  // The ids 2 and 3 of the nested comments differ from that of their parent, 1, which is also the
  // default parentId.
  const comment = said(
    1,
    say(
      '带着飞了三趟长途，比想象中还好用。装得下我三天的衣服、一台相机和给爸妈带的两盒点心，放行李架上也不费劲。轮子真的很安静，半夜两点回家，楼道里的灯都没亮。唯一的小遗憾是没有早点买，同行的朋友当场也下单了一个。',
      'Three long flights in, it is better than I hoped. It takes clothes for three days, a camera and two boxes of cakes, and goes up into the rack with ease. It is so quiet that the lights in the stairwell stayed off at two in the morning. My only regret is that I didn’t buy it sooner.',
    ),
    {
      rateDict: 5,
      isFeature: true,
      commentator: { nickname: say('阿梨的行李箱', 'Window seat 37A') },
      reviewComments: [
        said(2, say('一个月后还是很喜欢。', 'A month later I still like it.'), {
          commentatorTypeDict: 'BUYER',
        }),
      ],
      replyComments: [
        said(3, say('祝您旅途愉快！', 'Have a good journey!'), { commentatorTypeDict: 'SELLER' }),
      ],
    },
  );
  // Goes to both cards of this comment; only the first also gets a quantity. The deleted comment
  // is shown without it.
  const sku = {
    name: say('云端登机箱', 'Cabin suitcase'),
    salePrc: 599,
    attributes: [{ attrKey: '', attrVal: say('海军蓝', 'Navy') }],
  };
  return (
    <>
      <Section name="Countdown: as text, with days, in boxes, finished">
        <Countdown until={NOW + 5 * HOUR} />
        <Countdown until={NOW + 50 * HOUR} />
        <Countdown until={NOW + 50 * HOUR} boxColor="#0F2063" />
        <Countdown until={NOW} boxColor="#EC008C" />
      </Section>
      <Section name="CommentCard: in the comment centre, on an item's page, deleted">
        <CommentCard data={{ comment, sku, tradeQty: 2 }} />
        <CommentCard data={{ comment, sku }} source="item-detail" />
        <CommentCard
          data={{ comment: said(4, '', { statusDict: 'DELETED', rateDict: 3 }) }}
          source="item-detail"
        />
      </Section>
    </>
  );
}
