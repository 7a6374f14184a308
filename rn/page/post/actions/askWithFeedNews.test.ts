/*
 * Checks that a change made while posts are being fetched survives an answer with the older state.
 * Each case sends one broadcast between the request and its reply, then expects the change in both
 * the list and the single post.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedCollected, feedCommentChanged } from '@/page/post/actions/feedBroadcasts'
import { themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The post as the server had it when it was asked. */
const older = (): FeedItem => ({
  id: 7,
  common: { comments: { lst: [{ id: 70 }], n: 1 } },
  style1: {
    tag: { id: 31, is_follow: 0 },
    header: { cue_button: { is_cue: 0 }, avatar_card: { avatar: { author_uid: '1003' } } },
  },
})

test.each([
  ['its theme is followed', () => themeFollowed.send({ tag_id: 31, state: 1 }), { style1: { tag: { is_follow: 1 } } }],
  [
    'its author is followed',
    () => cueFollowChanged.send({ cue_id: 1003, followed: 1 }),
    { style1: { header: { cue_button: { is_cue: 1 } } } },
  ],
  [
    'its comment is deleted',
    () => feedCommentChanged.send({ fid: 7, cid: 70, type: 2 }),
    { common: { comments: { lst: [], n: 0 } } },
  ],
  ['it is collected', () => feedCollected.send({ fid: 7, is_collected: 1 }), { config: { is_collected: true } }],
])('when %s while a refresh is on its way, the older answer does not undo it', async (_name, act, expected) => {
  startHost()
  // Replaced by the promise's `resolve` once `ask` runs, so the test decides when the reply comes
  // in.
  let answer = (_reply: { feeds: FeedItem[]; feed: FeedItem }) => {}
  const asked = askWithFeedNews<{ feeds: FeedItem[]; feed: FeedItem }>(() => new Promise(resolve => (answer = resolve)))
  const heard = new Promise(resolve => cueFollowChanged.hear(resolve))
  act()
  // Sent after the act, so that waiting for it lets the act's broadcast arrive before the answer
  // does. Id 0 is not the post's author, 1003.
  cueFollowChanged.send({ cue_id: 0 })
  await heard
  // Two separate copies: a change that reached just one of them would fail below.
  answer({ feeds: [older()], feed: older() })
  const { feeds, feed } = await asked
  expect([feeds[0], feed]).toMatchObject([expected, expected])
})
