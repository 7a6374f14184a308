/*
 * Checks which screens findScreens gives for a search, how it groups and sorts them, and which
 * target comes first. Each row is a search followed by the areas expected for it.
 */
import { expect, test } from 'vitest'
import { findScreens } from './findScreens'
import { screen } from './ScreenSample'

/**
 * NotBuiltYet has a sample but is not registered, so no search may find it.
 */
const samples = {
  内容: {
    Feed: screen('推荐'),
    FeedDetail: screen('动态详情', { 长文: 'id=7', 投票: 'id=8' }),
    NotBuiltYet: screen('还没做'),
  },
  职位: {
    Intern: screen('实习', 'job={"url":"https://jobs.example/1"}'),
    JobDetail: screen('职位详情', 'vornkelto://rct?component=JobDetail&jid=9'),
  },
}
/**
 * Out of order on purpose of the sorting check; NewPage has no sample and must land in the area
 * 其他.
 */
const registered = ['NewPage', 'JobDetail', 'Intern', 'FeedDetail', 'Feed']
/**
 * Reduces each area to its name and the first target of each screen.
 */
const find = (search: string) =>
  findScreens(registered, samples, search).map(({ area, screens }) => [
    area,
    ...screens.map(({ states }) => states[0].target),
  ])

const job = 'vornkelto://rct?component=JobDetail&jid=9'
/**
 * The URL stands inside the query, not at its start, so this is no route and the name is put in
 * front.
 */
const intern = 'Intern?job={"url":"https://jobs.example/1"}'

// "detail 投票" leaves only the second state of FeedDetail, which makes id=8 its first target. The
// last row has no areas and so expects an empty list.
test.each([
  ['', ['内容', 'Feed', 'FeedDetail?id=7'], ['职位', intern, job], ['其他', 'NewPage']],
  ['detail', ['内容', 'FeedDetail?id=7'], ['职位', job]],
  ['详情', ['内容', 'FeedDetail?id=7'], ['职位', job]],
  [' DETAIL  内容 ', ['内容', 'FeedDetail?id=7']],
  ['detail 投票', ['内容', 'FeedDetail?id=8']],
  ['jid=9', ['职位', job]],
  ['notbuilt'],
])('the registered screens for "%s"', (search, ...areas) => {
  expect(find(search)).toEqual(areas)
})
