/*
 * Tables of counts and options pin the words under the like and comment icons, with the expected
 * label last in each row.
 */
import { expect, test } from 'vitest'
import { getCommentLabel, getLikeLabel } from '@/page/record/feed/countLabels'

// 10_999 reads 1w, not 1.1w, because the decimal is cut rather than rounded.
test.each([
  [0, undefined, '赞'],
  [-4, undefined, '赞'],
  [12_345, undefined, '1.2w'],
  [10_999, undefined, '1w'],
  [3, { is_job_qa: 1 }, '好问题3'],
  [0, { is_job_qa: 1 }, '好问题'],
  [0, { is_job_qa: 1, like_style: 1 }, ''],
  [0, { defaultEmptyLabel: '点赞' }, '点赞'],
])('%i likes with %o read "%s"', (count, options, label) => {
  expect(getLikeLabel(count, options)).toBe(label)
})

test.each([
  [5, undefined, '5'],
  [0, undefined, '评论'],
  [0, { is_job_qa: 1, defaultEmptyLabel: '抢首评' }, '回答'],
])('%i comments with %o read "%s"', (count, options, label) => {
  expect(getCommentLabel(count, options)).toBe(label)
})
