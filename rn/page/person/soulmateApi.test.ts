/*
 * Runs fetchLatestPosts against a host with set answers and compares the texts of the posts that
 * come back.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { expect, test } from 'vitest'
import { fetchLatestPosts } from '@/page/person/soulmateApi'

const post = (text: string, more?: object) => ({ id: text, style1: { text, ...more } })
const plain = [post('甲'), post('乙'), post('丙')]
const answering = (feeds: unknown): TestSwitches => ({ answer: () => ({ result: 'ok', feeds }) })

// The cut to two comes before the filter, so in the second case the quote uses up one of the two
// places and only '甲' is left, though '乙' is plain too.
test.each<[string, TestSwitches, string[]]>([
  ['many', answering(plain), ['甲', '乙']],
  ['a quote before others', answering([post('引', { quote_card: { text: '丁' } }), ...plain]), ['甲']],
  ['damaged ones', answering([null, post('甲')]), ['甲']],
  ['none', answering(undefined), []],
  ['a failure', { mood: 'failing' }, []],
])('of %s a card gets the latest plain posts', async (_what, switches, texts) => {
  startHost(switches)
  const posts = await fetchLatestPosts({ u2: 1005 })
  expect(posts.map(({ style1 }) => style1?.text)).toEqual(texts)
})
