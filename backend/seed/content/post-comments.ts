/*
 * Builds the seeded discussions under posts: scripted threads for the coffee post and a varying
 * pick of short remarks for the rest. A thread starts with one comment, and its replies are tied
 * to it through topId and parentId. All comments of one call share an id counter, while their
 * times are counted back from the present, so across threads a higher id does not mean a later
 * comment.
 */
import { HOUR } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { seededRandom } from '../flights/network';
import type { StoredComment } from './comments';
import { AUTHORS, type Post } from './posts';

type CommentText = [writer: number, chinese: string, english: string, more?: Partial<StoredComment>];

/** Comments on Lin's post about a coffee estate, newest first, each with its replies. */
const COFFEE_COMMENTS: [said: CommentText, ...answers: CommentText[]][] = [
  [
    [
      1002,
      '请问这家庄园需要提前预约吗？下个月正好要去普洱。',
      'Do I have to book at this estate? I am off to Pu’er next month.',
    ],
  ],
  [
    [1105, '咖啡树下喝咖啡，这也太会享受了', 'Coffee under the coffee trees. You know how to live.'],
    [1001, '配着刚出锅的米线更香', 'It is even better with noodles.'],
    [1105, '说到我心坎里了！', 'You had me at noodles!'],
  ],
  [
    [1106, '收藏了，国庆就去这里。', 'Saved. This is where I go on my holidays.'],
    [1108, '国庆人会很多，建议早上去。', 'It will be full then. Go in the morning.'],
    [1106, '几点开门呀？', 'When do they open?'],
    [1001, '八点半，主人自己也起得早。', 'At half past eight. The owner gets up early.'],
    [1106, '谢谢！', 'Thank you!'],
    [1102, '带两包豆子回来，行李箱留点地方。', 'Leave some room in your suitcase for the beans.'],
    [1103, '从昆明过去坐哪边靠窗好看？', 'Which side of the plane has the view?'],
    [1001, '左边，快落地的时候能看到茶山。', 'The left. You see the tea hills before you land.'],
    [1103, '记下了，37A。', 'Noted: 37A.'],
    [1104, '老周表示也想去，就是离海远了点。', 'I would come, too. It is just so far from the sea.'],
    [1107, '可以带娃吗？', 'Can I bring the children?'],
    [1001, '可以，院子里有两只小狗。', 'Sure. There are two puppies.'],
    [1107, '那回不来了。', 'Then we shall never leave.'],
    [1101, '山里信号不好，记得先下载地图。', 'There is no signal up there. Download the map first.'],
  ],
  [
    [
      1101,
      '我去年拍的，也是这家。',
      'This is mine from last year, at the same place.',
      { images: { files: [{ url: '/pictures/posts/terraces.webp' }] } },
    ],
  ],
  [
    [1104, '', '', { statusDict: 'DELETED' }],
    [1108, '我觉得价格很公道。', 'I think the price is fair.'],
  ],
  [[1103, '橙子和红糖，形容得真准。', 'Oranges and brown sugar: exactly.']],
  [[1107, '主人一家太好客了，娃一直念叨。', 'Such kind people. My son still talks of them.']],
  [[1108, 'The best cup I had this year.', 'The best cup I had this year.']],
  [[1102, '一小时车程，晕车的人友好吗？', 'An hour by car. Is the road very winding?']],
  // This user has no nickname.
  [[1109, '求地址！', 'Where is it?', { commentator: { id: 1109, username: '138****2046' } }]],
  [[1106, '看完立刻下单了两包挂耳。', 'I ordered two boxes at once.']],
  [[1104, '拍得真好，用的什么相机？', 'Lovely pictures. Which camera is it?']],
];

/** Comments that fit most posts. */
const GENERAL_COMMENTS: CommentText[] = [
  [1105, '太美了，已收藏！', 'Beautiful. Saved!'],
  [1106, '下次就照着你的路线走。', 'I will go the same way next time.'],
  [1103, '请问是几月去的？', 'Which month was it?'],
  [1108, 'Wow.', 'Wow.'],
  [1102, '写得真好，像跟着走了一遍。', 'Well told. I felt as if I had come along.'],
  [1107, '带老人和孩子方便吗？', 'Is it easy with children and grandparents?'],
  [1001, '我也在同一个地方拍过，晚霞每天都不一样。', 'I stood there, too. No two evenings are alike.'],
];

/** Creates the comments on all posts, newest first. */
export function createPostComments(posts: Post[]): StoredComment[] {
  // Raised before each use, so the first comment gets 48_000_001.
  let last = 48_000_000;
  const personOf = (id: number) => AUTHORS.find(author => author.id === id);
  function say(
    post: Post,
    [writer, content, english, more]: CommentText,
    createdAt: number,
    of?: StoredComment,
    to = of,
  ) {
    const id = ++last;
    // The fields in more come last so that they win over the defaults. Writer 1109, for example,
    // is not in AUTHORS, so personOf finds nobody and the entry brings its own commentator. An
    // opening comment has neither of nor to, which gives -1 for topId and parentId.
    return bilingual<StoredComment>(
      {
        id,
        targetId: post.id,
        targetType: 'UGC_ARTICLE',
        topId: of?.id ?? -1,
        parentId: to?.id ?? -1,
        content,
        statusDict: 'PUBLISHED',
        commentator: personOf(writer),
        createdAt,
        commentRecipient: to?.commentator,
        ...more,
      },
      { content: english },
    );
  }
  // Replies follow at steps of 0.2 hours, so the third comes 36 minutes after the opening comment.
  // Each goes to the front, which makes thread[0] the latest and leaves the opening comment last.
  function discuss(post: Post, [said, ...answers]: [CommentText, ...CommentText[]], at: number) {
    const first = say(post, said, at);
    const thread = [first];
    for (const [index, answer] of answers.entries()) {
      // Each reply is to the previous one, unless both have the same author.
      const before = thread[0];
      const to = before?.commentator?.id === answer[0] ? first : before;
      thread.unshift(say(post, answer, at + (index + 1) * 0.2 * HOUR, first, to));
    }
    return thread;
  }
  return posts.flatMap(post => {
    // Id 70_012 is the twelfth story in posts.ts, so a story inserted above it would move this
    // discussion to another post. The threads start 5, 12, 19 and finally 82 hours ago, still
    // after the post itself, which is 104 hours old.
    const now = Date.now();
    if (post.id === 70_012) {
      return COFFEE_COMMENTS.flatMap((talk, index) => discuss(post, talk, now - (5 + index * 7) * HOUR));
    }
    // The index counts only remarks that passed the filter, so they lie 1, 4, 7 hours back and so
    // on. Under a post of 2 hours the second would precede the post, so it takes the post's time
    // instead.
    return GENERAL_COMMENTS.filter(
      ([writer, words]) => writer !== post.createdBy.id && seededRandom(`${words} ${post.id}`) > 0.7,
    ).flatMap((said, index) =>
      discuss(post, [said], Math.max(post.createdAt ?? 0, now - (1 + index * 3) * HOUR)),
    );
  });
}
