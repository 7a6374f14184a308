/*
 * Checks GossipColumnPanel on a rendered page: when columns load, what an order or a pull changes,
 * how little is drawn again, and where new posts and cards stand. openPanel renders three columns
 * whose texts name the column, the order and the page, so a text alone tells which request brought
 * it. Pulls, changed likes and published posts reach the panel as events that the tests send.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { columnResetAsked } from '@/page/content/anonymous/list/columnEvents'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import { sorts } from '@/page/content/anonymous/list/sorts'
import type { ColumnPage } from '@/page/content/anonymous/list/TopicTabFeedListStore'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const post = (id: number, text: string) => ({ id, egid: `e${id}`, text, likes: 7, shareable: 1 }) as FeedItem
/**
 * The ids 0, 1 and 2 equal the positions, so `names[tab]` finds the column's name from the number
 * getList receives.
 */
const tabs = ['全部', '热议', '求助'].map((name, id) => ({ id, name, type: 'gossip', sorts }))
const names = tabs.map(({ name }) => name)
const open = (name: string) => fireEvent.click(screen.getByRole('tab', { name }))
/**
 * Rows of a column that was shown before stay in the document, so these texts can come from more
 * than the open column.
 */
const texts = () => screen.queryAllByText(/^帖子/).map(({ textContent }) => textContent)

type Refreshed = ColumnPage & { pop_text?: string }

async function openPanel(more: Partial<Parameters<typeof GossipColumnPanel>[0]> = {}) {
  const getList = vi.fn(async (page: number, tab: number, order?: string): Promise<ColumnPage> => {
    const place = `${names[tab]} ${order}${page > 0 ? ` 第${page}页` : ''}`
    // Ids do not meet between columns: column 0 has 1 to 3, column 1 has 101 to 103.
    const list = [1, 2, 3].map(number => post(100 * tab + number, `帖子${number} ${place}`))
    return { list, remain: 0 }
  })
  // `more` comes last and can replace getList. `asked` reads the default one, so it stays empty in
  // a test that brings its own.
  const page = await openPage(
    <GossipColumnPanel tabs={tabs} getList={getList} refresh={async () => ({})} circleId={5} {...more} />,
  )
  // Waits for the first load, so a getList passed in `more` has to bring a post with exactly this
  // text.
  await screen.findByText('帖子1 全部 gossips')
  return { ...page, asked: () => getList.mock.calls.map(([, tab, order]) => `${names[tab]} ${order}`) }
}

test('a column asks once, when it is first shown; coming back to it draws no row', async () => {
  const { asked } = await openPanel()
  open('热议')
  await screen.findByText('帖子1 热议 gossips')
  const renders = await countRenders(() => open('全部'))
  // Undefined means that the component was not drawn at all.
  expect([renders.GossipListCard, renders.FeedRow]).toEqual([undefined, undefined])
  expect(asked()).toEqual(['全部 gossips', '热议 gossips'])
})

test('another order holds for all columns: the shown one loads at once, the others when they are shown', async () => {
  const { asked } = await openPanel()
  open('热议')
  await screen.findByText('帖子1 热议 gossips')
  // The control's label holds the name of the active order, so finding it also shows which order
  // the columns started with.
  fireEvent.click(screen.getByLabelText('排序：新回复'))
  fireEvent.click(screen.getByText('最热'))
  // Until the others are here.
  expect(texts().filter(text => text === '帖子1 热议 gossips')).toHaveLength(1)
  await screen.findByText('帖子1 热议 hot_gossips')
  // Three and not six: the hidden column has given up its rows of the old order and waits until it
  // is shown.
  expect(texts()).toHaveLength(3)
  open('全部')
  await screen.findByText('帖子1 全部 hot_gossips')
  // The first two requests were made under the old order and are cut off here.
  expect(asked().slice(2)).toEqual(['热议 hot_gossips', '全部 hot_gossips'])
})

test('a change of one post among many draws its action bar', async () => {
  const list = Array.from({ length: 2000 }, (_, index) => post(index + 1, `帖子${index + 1} 全部 gossips`))
  await openPanel({ getList: async () => ({ list }) })
  const renders = await countRenders(async () => {
    // Posts start with 7 likes, and the text is matched as a whole, so '8' can be found only after
    // this change.
    gossipActionChanged.send({ id: 2, likes: 8 })
    await screen.findByText('8')
  })
  // Of 2000 posts a single action bar is drawn again, and the list, its view and the card around
  // the bar are left alone.
  expect(renders).toMatchObject({ GossipActionBar: 1 })
  expect([renders.FeedList, renders.GossipListView, renders.GossipCardView]).toEqual([undefined, undefined, undefined])
})

test('what a pull brings belongs to the column that was pulled, also when another is shown by then', async () => {
  const answers: ((page?: Refreshed) => void)[] = []
  const refresh = () => new Promise<Refreshed | undefined>(resolve => answers.push(resolve))
  const onRefreshed = vi.fn()
  const { host } = await openPanel({ refresh, onRefreshed })
  // Of these three events only the second starts a pull. Circle 6 is not this panel's circle, '5'
  // counts as 5, and the third comes while the pull is still unanswered.
  columnResetAsked.send({ circle_id: 6 })
  columnResetAsked.send({ circle_id: '5', circle_type: 2 })
  columnResetAsked.send({ circle_id: 5 })
  expect(answers).toHaveLength(1)
  open('热议')
  await screen.findByText('帖子1 热议 gossips')
  answers[0]?.({ list: [post(9, '帖子9')] })
  await expect.poll(() => host.refresh.tips).toBe('刷新成功')
  // The pulled post has replaced the three rows of 全部, which is hidden by now, and the open column
  // keeps its own three.
  expect(texts()).toEqual(['帖子9', '帖子1 热议 gossips', '帖子2 热议 gossips', '帖子3 热议 gossips'])
  // The owner gets the event that started the pull, with its id still a text.
  expect(onRefreshed.mock.calls).toEqual([[{ circle_id: '5', circle_type: 2 }]])

  columnResetAsked.send({ circle_id: 5 })
  // An answer of undefined counts as a failed pull, and the four rows stay.
  answers[1]?.()
  await expect.poll(() => host.refresh.tips).toBe('刷新失败')
  expect(texts()).toHaveLength(4)
})

test('a pull whose first page has no posts goes on to the next', async () => {
  await openPanel({ refresh: async () => ({ list: [], remain: 1 }) })
  columnResetAsked.send({ circle_id: 5 })
  // The refresh answers page 0 only; the suffix 第1页 shows that the next page came from getList.
  await screen.findByText('帖子1 全部 gossips 第1页')
})

test('the page draws the cards between the posts, however they name their kind', async () => {
  const cards = [{ card_type: 'kol_card' }, { type: 'banner' }, { type: 'unknown' }] as object[]
  await openPanel({
    getList: async () => ({ list: [...cards, post(1, '帖子1 全部 gossips')] }),
    // Returning null for a kind means there is no card for it, so that entry must leave no trace
    // in the list.
    renderCustomItem: ({ card_type, type }: FeedItem & { card_type?: string; type?: string }) =>
      type === 'unknown' ? null : <Text>{`卡片 ${card_type ?? type}`}</Text>,
  })
  expect(screen.getAllByText(/^卡片/).map(({ textContent }) => textContent)).toEqual(['卡片 kol_card', '卡片 banner'])
})

test('a post that was written from this page stands in the shown column, above the first one', async () => {
  const onFreshGossipAdded = vi.fn()
  const { react_id } = await openPanel({ onFreshGossipAdded })
  open('热议')
  await screen.findByText('帖子1 热议 gossips')
  const publish = (id: number, page: string) =>
    publishSucceeded.send({
      target: 'company_add_gossip2',
      publish_return_data: { gossip: post(id, `帖子${id}`) },
      extra_infomation: toJson({ react_id: page }),
    })
  // Carries the id of another page, so this panel must not take the post.
  publish(8, 'another')
  publish(9, react_id)
  await screen.findByText('帖子9')
  // The first three texts are the rows of the hidden 全部 column, so index 3 is the top of the open
  // one.
  expect(texts().slice(3, 5)).toEqual(['帖子9', '帖子1 热议 gossips'])
  // Two posts were published, but only the one from this page is reported.
  expect(onFreshGossipAdded).toHaveBeenCalledTimes(1)
})
