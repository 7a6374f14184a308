import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ArticleFeedItem } from '@/page/content/article/list/ArticleFeedItem'
import type { ArticleContent } from '@/page/content/article/list/HeadlineFeedItem'
import { lastSeenText } from '@/page/content/article/list/ListRecentlyItem'
import { openingOf } from '@/page/content/article/list/openArticleRow'
import { feedActionChanged, feedDeleted } from '@/page/post/actions/feedBroadcasts'

const away = 'https://example.com/a'
const route = 'vornkelto://home'
const gold = { uid: 7, name: '田禾', rec_user_level: 'gold' }

test.each<[string, ArticleContent, string | undefined, RegExp]>([
  ['a promoted one', { ads_label: 1, promotion_type: 5, out_link: away, target: route }, undefined, /^https:.*\/a$/],
  ['one that lies elsewhere', { type: 52, out_link: away, target: route }, undefined, /^https:.*\/a$/],
  ['the same without its address', { type: 52, target: route }, undefined, /^vornkelto:\/\/home$/],
  ['a topic', { prefix_type: 3, data_id: 9 }, undefined, /article\/topic\?id=9&from=headline$/],
  ['a topic in another list', { prefix_type: 3, data_id: 9 }, 'hot', /article\/topic\?id=9&from=hot$/],
  [
    'an article',
    { type: 33, ads_label: 1, promotion_type: 3, out_link: away },
    undefined,
    /HeadLineDetail&fid=5&.*from=list&fr=list/,
  ],
  ['an article in another list', { type: 33 }, 'hot', /from=hot&fr=hot/],
  ['a recommended one', { rec_info: { peer_rec: gold } }, undefined, /rec_uid=7&recomm_id=7&recomm_name=.*good_rec=1/],
])('%s opens where it lies', (_name, feed, from = 'headline', address) => {
  const opening = openingOf({ fid: 5, efid: 'e5', feed }, from)
  expect('web' in opening ? opening.web : opening.route).toMatch(address)
})

test('the row where the member stopped tells how long ago that was', () => {
  const cases = [
    [30, 0.5, '30分钟前看到这里'],
    [300, 5, '5小时前看到这里'],
    [600, 10, '10小时前看到这里'],
    [720, 12, '上次看到这里'],
    [0, 5, '上次看到这里'],
  ] as const
  for (const [minutes, hours, text] of cases) expect(lastSeenText({ minutes, hours })).toBe(text)
})

const row = (feed?: ArticleContent) => openPage(<ArticleFeedItem feed={{ fid: 5, feed }} pos={0} />)
const pics = (count: number) => Array.from({ length: count }, (_, index) => `/${index}.png`)
const abstract = '摘录'

test.each<[string, ArticleContent, { pictures: number; abstract: boolean }]>([
  ['a summary', { title: '短', summary: '概要', pics: pics(5) }, { pictures: 1, abstract: false }],
  [
    'two pictures, a short title',
    { title: '十二个字的标题正好在这里', pics: pics(2) },
    { pictures: 1, abstract: true },
  ],
  [
    'two pictures, a longer title',
    { title: '十三个字的标题就没有摘录了', pics: pics(2) },
    { pictures: 1, abstract: false },
  ],
  ['five pictures', { title: '短', pics: pics(5) }, { pictures: 3, abstract: false }],
  [
    'five pictures with room for one',
    { title: '短', pics: pics(5), source: { cont_type: 1 } },
    { pictures: 1, abstract: true },
  ],
  ['no picture', { title: '短' }, { pictures: 0, abstract: true }],
])('a row with %s', async (_name, feed, shown) => {
  const page = await row({ ...feed, rec_info: { abstract } })
  await page.findByText(feed.title ?? '')
  const pictures = page.container.querySelectorAll('img[src$=".png"]').length
  expect({ pictures, abstract: page.queryByText(abstract) !== null }).toEqual(shown)
})

test('who recommends an article hides its author, and a friend needs no introduction', async () => {
  const column = { name: '夏知秋', is_column: 1 }
  const titled = (rec_info: ArticleContent['rec_info']) => row({ title: '标题', rec_info })
  const recommended = await titled({ column, peer_rec: gold })
  await recommended.findByText(/田禾.*推荐/)
  expect(recommended.queryByText(/夏知秋/)).toBeNull()
  const byFriend = await titled({ column, peer_rec: { ...gold, egroup: 'friend1' } })
  await byFriend.findByText('标题')
  expect(byFriend.queryByText(/田禾|夏知秋/)).toBeNull()
  const plain = await titled({ column })
  await plain.findByText(/夏知秋.*发布了专栏/)
})

test('what the server gives as an address may be anything: only web addresses open', async () => {
  const page = await row({ type: 52, out_link: 'javascript:alert(1)', time_str: '昨天' })
  fireEvent.click(page.getByText('昨天'))
  expect(page.host.log.entries.map(({ title }) => title)).toContain('headline_feed_click')
  expect(page.host.log.entries.map(({ title }) => title)).not.toContain('open_web')
})

test('a double tap on a tag of an opened article opens one page', async () => {
  const target = 'vornkelto://rct?component=GossipTopicsSquare'
  const page = await row({ time_str: '昨天', company_tags: [{ name: '鹿栈数据', target }] })
  fireEvent.click(page.getByText('昨天'))
  const tag = await page.findByText('鹿栈数据')
  fireEvent.click(tag)
  fireEvent.click(tag)
  await expect.poll(() => page.host.pages.pages.map(({ target }) => target)).toContain('GossipTopicsSquare')
  expect(page.host.pages.pages).toHaveLength(3)
})

test('an opened article shows where to read on; one that is deleted or not wanted leaves the list', async () => {
  const page = await openPage('RecommendList')
  const title = '把仓库搬进会议室：一次失败的数字化，和它教会我的七件事'
  await page.findByText('30分钟前看到这里 点击刷新')
  expect(page.queryByText('搜索')).toBeNull()
  fireEvent.click(page.getByText('仓储笔记'))
  fireEvent.click(page.getByText('仓储笔记'))
  await page.findByText('搜索')
  expect(page.host.pages.pages.map(({ target }) => target)).toEqual(['RecommendList', 'HeadLineDetail'])

  feedActionChanged.send({ fid: 53901, comment_count: 64 })
  await page.findByText(/^64/)
  fireEvent.click(page.getAllByLabelText('不感兴趣')[1] as HTMLElement)
  await expect.poll(() => page.queryByText('好课是删出来的')).toBeNull()
  feedDeleted.send({ fid: 53904 })
  await expect.poll(() => page.queryByText('需求评审之前，我会先画一张很丑的图')).toBeNull()
  page.getByText(title)
})

testDamagedReplies('headline/list', answer => openPage('RecommendList', { answer }))
