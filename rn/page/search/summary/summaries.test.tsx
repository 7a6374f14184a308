/*
 * Checks the choice of words and links in a summary, the key under which an answer is kept, and
 * when a request is sent. The last test counts requests over a failure, two calls at once and an
 * empty answer, so its steps build on each other and cannot be reordered.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { getAISummaryPreviewText, getAISummaryTargets } from '@/page/search/summary/aiSummary'
import {
  fetchCommunityAISummary,
  getCommunityAISummaryCacheKey,
  shouldFetchCommunityAISummary,
} from '@/page/search/summary/communitySummary'

test('a summary begins with its first words, and leads only where a link says so', () => {
  // The picture is passed over for its type and the second piece because it is blank; the third is
  // used, trimmed.
  const words = [
    { type: 'img', text: 'x' },
    { type: 'text', text: ' ' },
    { type: 'text', text: ' 工资准时 ' },
  ]
  expect(getAISummaryPreviewText(words)).toBe('工资准时')
  const target = [{ text: ' 加班 ', schema: ' vornkelto://rct ' }, { text: '没有去处', schema: ' ' }, null]
  expect(getAISummaryTargets({ target })).toEqual([{ text: '加班', schema: 'vornkelto://rct' }])
})

test.each([
  [[' 鹿栈 '], 'search_community::鹿栈'],
  [[' 鹿栈 ', undefined, 'tab'], 'tab::search_community::鹿栈'],
  [[' '], ''],
])('the summary of %o is kept under %o', (given, key) => {
  // An undefined scene falls back to the default one, so a namespace can be given without it.
  expect(getCommunityAISummaryCacheKey(...(given as string[]))).toBe(key)
})

test.each([
  [0, { query: '鹿栈' }, true],
  [1, { query: '鹿栈' }, false],
  [0, { query: ' ' }, false],
  [0, { query: '鹿栈', content_type: 'global_topic' }, false],
])('page %i of %o has a summary: %o', (page, search, isAsked) => {
  expect(shouldFetchCommunityAISummary(page, search)).toBe(isAsked)
})

test('a word is asked about once, also where nothing is said about it, and again after a failure', async () => {
  const asked: string[] = []
  let fails = true
  startHost({
    answer(path, reply) {
      asked.push(path)
      if (fails) return { result: 'error', error_msg: '不行' }
      return path.includes(encodeURIComponent('盐粒')) ? { result: 'ok', hit: true, cname: '盐粒', clogo: '' } : reply
    },
  })
  expect(await fetchCommunityAISummary({ query: '鹿栈' })).toBeNull()
  fails = false
  // The second word differs only by a blank, so both calls come to one key and share the request
  // under way.
  const both = await Promise.all([
    fetchCommunityAISummary({ query: '鹿栈' }),
    fetchCommunityAISummary({ query: ' 鹿栈' }),
  ])
  expect(both).toEqual([expect.objectContaining({ company: expect.objectContaining({ name: '鹿栈数据' }) }), both[0]])
  // One request that failed and one that both calls shared.
  expect(asked).toHaveLength(2)

  // It is a hit, but the empty logo makes it null. The second call finds that null kept, so only
  // one more request is counted.
  expect([await fetchCommunityAISummary({ query: '盐粒' }), await fetchCommunityAISummary({ query: '盐粒' })]).toEqual([
    null,
    null,
  ])
  expect(asked).toHaveLength(3)
})
