/*
 * Tests the way from the review centre through the form and back, with the whole app rendered and
 * the requests for reviews recorded. They check what is sent for new reviews and follow-ups, that
 * nothing is sent twice, and that lists and buttons change after a review. Other cases cover
 * refused and lost requests and items with missing data.
 */
import { expectScreen, press, pressNth, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { OrderReview, TradeOrderLine } from '@/services/types/trade/orders';

/**
 * The end anchor matters: it keeps out longer paths of the same family, such as comment/line/page,
 * so that only the creation of reviews is recorded or refused.
 */
const REVIEWS = /order\/comment$/;

/** Returns the request for reviews of these items. */
const reviews = (...items: Partial<OrderReview>[]) => ({
  commentCreateRequestList: items.map(item => ({
    topId: -1,
    content: '',
    targetType: 'ORDER_LINE',
    images: { files: [] },
    commentator: { id: 1001 },
    commentatorTypeDict: 'BUYER',
    ...item,
  })),
});

/**
 * Finds the button once and presses it twice with no wait in between, so that the second press
 * comes before the test awaits any result of the first.
 */
async function submitTwice() {
  const button = await screen.findByRole('button', { name: '提交' });
  fireEvent.press(button);
  fireEvent.press(button);
}

it('reviews each item of an order once, and shows the review on the item’s page', async () => {
  await renderApp({ loggedIn: true });
  const sent = watch(REVIEWS);
  await open({ path: '/buyer/comments' });
  const apples = '昭通冰糖心苹果 散装称重';
  await screen.findByText(apples);
  await pressNth('评价', 2);
  await expectScreen('CreateComment', { orderId: 71_303 });
  await screen.findByText(apples);
  // Index 0 is the first item's group of stars and -1 the last one's. The item between them is
  // left alone to check the default of 5.
  await pressNth('4星', 0, 'radio');
  await pressNth('2星', -1, 'radio');
  await submitTwice();
  await screen.findByText('评论成功');
  // Presses again while the success message is up, before the page is left. The expectation below
  // of one single request covers these presses too.
  await submitTwice();
  await expectScreen('CommentList');
  // One request carries all three items in order, with the ratings 4, 5 and 2.
  expect(sent).toEqual([
    reviews(
      { targetId: 71_304, assistTargetId: 3_031_301, rateDict: 4 },
      { targetId: 71_305, assistTargetId: 3_031_401, rateDict: 5 },
      { targetId: 71_306, assistTargetId: 3_090_401, rateDict: 2 },
    ),
  ]);
  // The reviewed order has to vanish from the list without a reload by the test.
  await waitFor(() => expect(screen.queryByText(apples)).toBeNull());

  await press('已评价');
  await press(/时令水果试吃杯/);
  await expectScreen('ItemDetail', { shopItemId: 30_904 });
  await screen.findByText('晓****航');
});

it('doesn’t list an item that was out of stock among those to review', async () => {
  await renderApp({ loggedIn: true });
  await open('CommentList');
  await screen.findByText('牛油火锅底料 500g 中辣');
  expect(screen.queryByText(/过桥米线/)).toBeNull();
});

// The list is two pages back here: the order page must drop its button first, and then the list
// its card.
it('reviews the second order of the list from its page, which then offers no second review', async () => {
  await renderApp({ loggedIn: true });
  await open('CommentList');
  const jacket = 'MA-1 飞行夹克 限定臂章';
  await screen.findByText(jacket);
  await pressNth('Korvana 旗舰店', 1);
  await expectScreen('OrderDetail', { orderId: 72_503 });
  await press('评价');
  await expectScreen('CreateComment', { orderId: 72_503 });
  await press('提交');
  await screen.findByText('评论成功');
  await expectScreen('OrderDetail');
  await waitFor(() => expect(screen.queryByRole('button', { name: '评价' })).toBeNull());
  await press('返回');
  await expectScreen('CommentList');
  await waitFor(() => expect(screen.queryByText(jacket)).toBeNull());
});

it('offers no second review after the receipt of an order', async () => {
  await renderApp({ loggedIn: true });
  await open('OrderConfirmed', { orderId: 71_403 });
  await press('立即评价');
  // The id is text here, whereas the list and the order page pass it as a number.
  await expectScreen('CreateComment', { orderId: '71403' });
  await press('提交');
  await screen.findByText('评论成功');
  await expectScreen('OrderConfirmed');
  await waitFor(() => expect(screen.queryByRole('button', { name: '立即评价' })).toBeNull());
});

it('shows a review without its item if that no longer exists', async () => {
  await renderApp({ loggedIn: true });
  rewrite('comment/line/page', { sku: null });
  await open('CommentList');
  await press('已评价');
  await screen.findAllByText('晓航');
  // No text that starts with an x and a digit may remain, which is how a quantity would look.
  expect(screen.queryAllByText(/^x\d/)).toEqual([]);
});

it('says why a review was refused, and opens that of another order while the last one is still open', async () => {
  await renderApp({ loggedIn: true });
  await open('CreateComment', { orderId: 71_303 });
  await pressNth('3星', 1, 'radio');
  // Refuses matching requests until the returned function is called, which lets the next attempt
  // through.
  const answer = refuseRequests(REVIEWS);
  await press('提交');
  await screen.findByText(REFUSAL);
  expect(screen.queryByText('评论成功')).toBeNull();
  answer();
  const sent = watch<ReturnType<typeof reviews>>(REVIEWS);
  await pressUntil('提交', () => screen.getByText('评论成功'));
  // The 3 was chosen before the refusal, so this also proves that a failed attempt keeps the
  // ratings. The other two items have the default.
  expect(sent[0]?.commentCreateRequestList.map(({ rateDict }) => rateDict)).toEqual([5, 3, 5]);
  await open('MyCoupon');
  // The first form has been sent and its button disabled. A form for another order must start
  // fresh, with its button enabled.
  await open('CreateComment', { orderId: 71_403 });
  await screen.findByText('有机棉帆布袋 云端系列');
  expect(screen.getByRole('button', { name: '提交' })).toBeEnabled();
});

it('shows the price and the weight of an item even if its order has neither', async () => {
  await renderApp({ loggedIn: true });
  // Reshapes a line so that the item has no price details and its business type sits on the line
  // instead of the shopSku. The default object covers lines without a shopSku.
  const toPlain = ({
    shopSku: { businessType, ...shopSku } = { id: 0 },
    priceInfo: _,
    ...line
  }: TradeOrderLine) => ({
    ...line,
    shopSku,
    itemBusinessType: businessType,
  });
  rewrite('comment/query/page', (name, value) =>
    name === 'tradeOrderLineList' ? (value as TradeOrderLine[]).map(toPlain) : value,
  );
  await open({ path: '/buyer/comments' });
  await screen.findByText('2kg');
  screen.getByText('¥19.80');
});

it('follows up a review without a rating', async () => {
  await renderApp({ loggedIn: true });
  const sent = watch(REVIEWS);
  await open({ path: '/buyer/comments/create?commentId=49000002' });
  await screen.findByText('慢回弹记忆棉U型颈枕 可收纳');
  expect(screen.queryByRole('radio')).toBeNull();
  await submitTwice();
  await screen.findByText('评论成功');
  // The earlier review's id comes from the route and so stays text. There is no rateDict, as a
  // follow-up has no stars.
  const review = { topId: '49000002', parentId: -1, targetId: 72_155, assistTargetId: 3_000_601 };
  expect(sent).toEqual([reviews(review)]);
  await expectScreen('Home');
  await open('CommentList');
  await press('已评价');
  // The other one is older.
  await waitFor(() => expect(screen.getAllByText('买家追评')).toHaveLength(2));
  // The same review can't be followed up again: the form gives way to a notice with a button to
  // the review centre.
  await open('CreateComment', { commentId: '49000002' });
  await screen.findByText('您已评价过，感谢您的反馈');
  await press('评价中心');
  await expectScreen('CommentList');
});

it('doesn’t offer a second review if it is unknown whether the first has arrived', async () => {
  await renderApp({ loggedIn: true });
  // The request is recorded, but its outcome doesn't reach the app. The page must then show the
  // notice instead of the form, with one request sent and no navigation away.
  const sent = watch(REVIEWS, { lost: true });
  await open('CreateComment', { orderId: 71_403 });
  await submitTwice();
  await screen.findByText('您已评价过，感谢您的反馈');
  expect(screen.queryByRole('button', { name: '提交' })).toBeNull();
  expect(sent).toHaveLength(1);
  expect(NavigationService.getCurrentNav()?.name).toBe('CreateComment');
});
