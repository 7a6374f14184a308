/*
 * Checks that a broadcast's counts land in a copy, by one path for items with `common` and another
 * for those without.
 */
import { expect, test } from 'vitest'
import { mergeActionChange } from '@/page/record/feed/mergeActionChange'

const results = [{ type: 2, count: 1 }]
const post = {
  id: 7,
  common: { action_bar: { like_cnt: 1, comment_cnt: 4 }, attitude: { selected_like_type: 2, like_results: results } },
}
const liked = { praise_count: 2, is_praised: 1, selected_like_type: 3 }

test('a post takes its new counts in a copy', () => {
  const before = structuredClone(post)
  const after = mergeActionChange(post, { tag: 'feed_action_changed', ...liked })
  // The broadcast brings no `like_results`, so the old counts by kind are dropped rather than kept
  // beside the new like.
  expect(after.common).toMatchObject({
    action_bar: { like_cnt: 2, comment_cnt: 4, liked: 1 },
    attitude: { selected_like_type: 3, like_results: undefined },
  })
  expect(post).toEqual(before)
  const told = mergeActionChange(post, { tag: 'gossip_action_changed', likes: 5, spreads: 6, cmts: 7, mylike: 1 })
  expect(told.common.action_bar).toMatchObject({ like_cnt: 5, share_cnt: 6, comment_cnt: 7, liked: 1 })
  // The strict comparison also fails on an `action_bar` key that is present but undefined.
  expect(mergeActionChange({ id: 7, common: {} }, liked)).toStrictEqual({ id: 7, common: {} })
})

test('an anonymous post takes counts and vote; counts that are not told stay', () => {
  const gossip = { id: 9, likes: 1, cmts: 2, attitude_text: '支持' }
  // `attitude_text` is overwritten with undefined, which `toEqual` treats as absent.
  expect(mergeActionChange(gossip, { likes: 3, vote: { id: 1 } })).toEqual({
    ...{ id: 9, likes: 3, cmts: 2, vote: { id: 1 } },
  })
})
