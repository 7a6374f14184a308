/*
 * Opens the social cards on a test host and checks which pages open, what the server is told and
 * what is drawn. `talked` puts a style block on a post that has a comment, a ready-made answer and
 * a bar, and `openCard` mounts it through FeedCardHost. Being seen is played by calling `show`,
 * which reaches the card through its ref. Results that come later are polled, and the page list
 * begins with the test's own page, so one opened page makes two entries.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { Style4CardV1 } from '@/page/content/feed/cards/social/Style4CardV1'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import type { CardHandle } from '@/page/post/FeedCard'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const route = (component: string) => `vornkelto://rct?component=${component}`

/** A post of the sample world that can be answered. */
const talked = (block: object, more?: object) =>
  feedItem({
    id: 53001,
    config: { target: route('FeedDetailPage&id=53001'), show_comment: 1, show_quick_comment: 1, show_action_bar: 1 },
    common: {
      action_bar: { like_cnt: 3, comment_cnt: 1 },
      comments: { lst: [{ id: 5, u: { name: '周砚' }, t: '早就该这样' }], n: 1 },
      quick_comment: { option: ['恭喜恭喜'] },
    },
    ...block,
    ...more,
  }) as FeedItem

/** What the feed of friends was told, such as "show_feed 53001". */
function listen() {
  const told: string[] = []
  // Listens in without changing anything: the reply goes back as it came. A request to a path
  // ending in /feed_track with action=show_feed and fid=53001 is noted as "show_feed 53001".
  const answer: TestSwitches['answer'] = (path, reply) => {
    const [address = '', query] = path.split('?')
    const { action, fid } = Object.fromEntries(new URLSearchParams(query))
    if (address.endsWith('/feed_track')) told.push(`${action} ${fid}`)
    return reply
  }
  return { told, answer }
}

async function openCard(item: FeedItem, props: object = {}, switches?: TestSwitches) {
  const card = createRef<CardHandle>()
  const host = <FeedCardHost ref={card} dataStore={createStyleStore(item)} idx={2} {...props} />
  // Both optional calls make `show` do nothing when the card offers no such handle, so a test must
  // check an effect of it and not just call it.
  return Object.assign(await openPage(host, switches), { show: () => card.current?.onWillShowCard?.() })
}

const person = { name: '杜若', avatar: 'https://a.example/1.png' }
const notice = { title: '满五年了', target: route('ContactDetail&uid=1010'), button: { text: '送祝福', target: '' } }

// The rows without a target of their own end at FeedDetailPage, the target that `talked` puts in
// the item's config; the notices that have one go there instead.
test.each<[string, object, press: string, opened: string]>([
  ['style4', { icon: 'https://a.example/i.png', title: '升职了' }, '升职了', 'FeedDetailPage'],
  ['style53', { title: '今天的电量' }, '今天的电量', 'FeedDetailPage'],
  ['style56', notice, '满五年了', 'ContactDetail'],
  ['style56', { title: '没有去处' }, '没有去处', 'FeedDetailPage'],
  ['style57', notice, '满五年了', 'ContactDetail'],
  ['style63', { header_field: { name: '新动向' } }, '新动向', 'FeedDetailPage'],
])('%s with %j tells once that it was seen and opened', async (key, block, press, opened) => {
  const { told, answer } = listen()
  const card = await openCard(talked({ [key]: block }), {}, { answer })
  // Three shows and two taps have to leave one entry each. The flags of useFriendFeedTrack live as
  // long as the mounted card, so all of this must happen on one card.
  for (let shows = 0; shows < 3; shows++) card.show()
  fireEvent.click(card.getByText(press))
  fireEvent.click(card.getByText(press))
  await expect.poll(() => told).toEqual(['show_feed 53001', 'click_feed 53001'])
  await expect.poll(() => card.host.pages.pages.map(({ target }) => target)).toEqual(['Test', opened])
})

test('without an id there is nothing to tell, but the caller hears of the card', async () => {
  const { told, answer } = listen()
  const pingCardShow = vi.fn()
  const item = talked({ style63: { avatar_field: { ...person, fuid: 1010 } } }, { id: undefined })
  const card = await openCard(item, { pingCardShow }, { answer })
  card.show()
  card.show()
  // The 1010 is the fuid of the avatar field. One call for two shows fits useFriendFeedTrack,
  // which sets its flag before it looks for an id and so answers true once even when nothing is
  // sent.
  expect(pingCardShow.mock.calls).toEqual([['', 1010]])
  expect(told).toEqual([])
})

test.each([
  [{}, ['早就该这样', '恭喜恭喜', '评论 1']],
  [{ show_quick_comment_without_list: true }, ['恭喜恭喜', '评论 1']],
  [{ hide_quick_comment: true }, ['评论 1']],
])('with %j the news of a contact shows %j', async (props, shown) => {
  const card = await openCard(talked({ style63: { avatar_field: person } }), props)
  // The filter keeps the order of this list, so `shown` must name the comment before the
  // ready-made answer, wherever they stand in the card.
  const found = ['早就该这样', '恭喜恭喜'].filter(text => card.container.textContent?.includes(text))
  expect([...found, card.getByLabelText(/^评论/).getAttribute('aria-label')]).toEqual(shown)
})

test('a button leads elsewhere than its notice, and nowhere opens nothing', async () => {
  const button = { text: '送祝福', target: route('CompanyCircle') }
  const card = await openCard(talked({ style64: { title: '满五年了', button } }))
  // This notice has no target, and its tap must not fall back to the post's page, although config
  // names one. Only the button may add a page.
  fireEvent.click(card.getByText('满五年了'))
  for (let taps = 0; taps < 2; taps++) fireEvent.click(card.getByText('送祝福'))
  await expect.poll(() => card.host.pages.pages.map(({ target }) => target)).toEqual(['Test', 'CompanyCircle'])
})

test('a ready-made comment stands first in the card, and goes out once', async () => {
  const card = await openCard(talked({ style53: { title: '累' } }), { isSocial: true })
  // Once sent, the same words stand in the comment list too. The ready-made answer comes after
  // that list, so the last match is the one to tap.
  const send = () => fireEvent.click(card.getAllByText('恭喜恭喜').at(-1) as Element)
  send()
  // The bar starts at 1 and the new comment makes it 2. Waiting for that puts the second tap after
  // the sending is done, so it tests that a sent text stays blocked, not merely one on its way.
  await expect.poll(() => card.getByLabelText(/^评论/).textContent).toBe('2')
  expect(card.container.textContent).toMatch(/恭喜恭喜.*早就该这样.*恭喜恭喜/)
  send()
  expect(card.host.log.entries.filter(({ title }) => title.endsWith('/addcmt'))).toHaveLength(1)
})

test('a like draws the action bar alone', async () => {
  const card = await openCard(talked({ style63: { header_field: { name: '新动向' }, avatar_field: person } }))
  const drawn = await countRenders(async () => {
    fireEvent.click(card.getByLabelText(/^点赞/))
    await expect.poll(() => card.getByLabelText(/^取消点赞/).textContent).toBe('4')
  })
  // The like takes the count from 3 to 4 with a single drawing of the bar. The parts named below
  // must be missing from the tally altogether.
  expect(drawn).toMatchObject({ FeedActionBar: 1 })
  for (const part of ['FriendFeedCard', 'ContactLine', 'CardComments']) expect(drawn).not.toHaveProperty(part)
})

const anniversary = { ...person, text: '十周年', company_name: '石墩子', company_target: route('CompanyCircle') }

test.each<[string, object, press: string | RegExp, opened: string]>([
  [
    'a person before a picture',
    { ...person, card_bg: 'https://a.example/b.png', target: route('ContactDetail') },
    '杜若',
    'ContactDetail',
  ],
  ['a person in a line', { ...person, target: route('ContactDetail') }, '杜若', 'ContactDetail'],
  ['years at a company', anniversary, '石墩子', 'CompanyCircle'],
])('the card of %s leads there once', async (_, style4, press, opened) => {
  const card = await openCard(talked({ style4 }))
  // A place with a button role is found by its accessible name, any other by its text.
  const place = () => card.queryByRole('button', { name: press }) ?? card.getByText(press)
  fireEvent.click(place())
  fireEvent.click(place())
  await expect.poll(() => card.host.pages.pages.map(({ target }) => target)).toEqual(['Test', opened])
})

test('the older card sends a ready-made comment at every tap, and tells each', async () => {
  const page = await openPage(<Style4CardV1 data={talked({ style4: person })} />)
  const passed = (title: string) => page.host.log.entries.filter(entry => entry.title.includes(title)).length
  // Round one expects one request and one broadcast, round two expects two of each. The wait at
  // the end of a round keeps its pair of taps apart from the next.
  for (const times of [1, 2]) {
    // A double tap is one.
    for (const _tap of [1, 2]) fireEvent.click(page.getByText('恭喜恭喜'))
    await expect.poll(() => [passed('/addcmt'), passed('feed_comment_add')]).toEqual([times, times])
  }
})

test.each([
  ['opens the post', [], 2],
  ['opens nothing on a host that cannot hand the post over', ['open_schema_v2'], 1],
])('a comment of the older card %s', async (_, without, pages) => {
  // `without` takes the named functions from the host. Without open_schema_v2 the card returns
  // before opening anything, which leaves just the first page.
  const page = await openPage(<Style4CardV1 data={talked({ style4: person })} />, { without })
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText(/早就该这样/))
  // A poll for one page would pass at once, before a late page could appear, so the test gives it
  // time first.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(page.host.pages.pages).toHaveLength(pages)
})

test.each([
  [undefined, '我添加了新的好友'],
  ['  ', ''],
  [' 飞机上认识的 ', '飞机上认识的'],
])('a member who writes %j about a new friend says "%s"', async (text, shown) => {
  const d1_card = { uid: 1039, name: '纪南星', trackable_token: 't1' }
  const card = await openCard(talked({ style80: { header: { title: '孔最' }, text, d1_card } }))
  // Compares the whole text of the card, so the comment and the answer from `talked` must not show
  // here either. A missing text gets the standard sentence, a blank one shows nothing, and others
  // lose their outer spaces.
  expect(card.container.textContent).toBe(`孔最${shown}纪南星`)
  for (let shows = 0; shows < 2; shows++) card.show()
  for (let taps = 0; taps < 2; taps++) fireEvent.click(card.getByText('纪南星'))
  await expect.poll(() => card.host.pages.front?.req.query).toMatchObject({ uid: '1039', trackable_token: 't1' })
  expect(card.host.pages.pages).toHaveLength(2)
  const tracked = card.host.log.entries.map(({ title }) => title).filter(title => title.startsWith('network'))
  expect(tracked).toEqual(['network.member_card_feed.show', 'network_member_feed_click'])
})
