import { expect, test } from 'vitest'
import { findScreens } from './findScreens'

const samples = {
  内容: { Feed: '', FeedDetail: { 长文: 'id=7', 投票: 'id=8' }, NotBuiltYet: '' },
  职位: { JobDetail: 'vornkelto://rct?component=JobDetail&jid=9' },
}
const registered = ['NewPage', 'JobDetail', 'FeedDetail', 'Feed']
const find = (search: string) =>
  findScreens(registered, samples, search).map(({ area, screens }) => [area, ...screens.map(({ target }) => target)])

const job = 'vornkelto://rct?component=JobDetail&jid=9'

test.each([
  ['', ['内容', 'Feed', 'FeedDetail?id=7'], ['职位', job], ['其他', 'NewPage']],
  ['detail', ['内容', 'FeedDetail?id=7'], ['职位', job]],
  [' DETAIL  内容 ', ['内容', 'FeedDetail?id=7']],
  ['detail 投票', ['内容', 'FeedDetail?id=8']],
  ['jid=9', ['职位', job]],
  ['notbuilt'],
])('the registered screens for "%s"', (search, ...areas) => {
  expect(find(search)).toEqual(areas)
})
