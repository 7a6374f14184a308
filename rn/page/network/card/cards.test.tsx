/*
 * Opens the cards on a test page and checks what they draw, which pages they open, what the host
 * logs and what the server is asked. A test can choose the app version and answer requests itself.
 * Taps often lead to asynchronous work, so such results are polled or awaited, while plain drawing
 * is checked at once. Several tests tap twice on purpose, to prove that a request or a record
 * happens only once.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changeRecord } from '@/core/store/sharedRecord'
import { AddFriendCard } from '@/page/network/card/AddFriendCard'
import { AggregateContactCard } from '@/page/network/card/AggregateContactCard'
import { BaseContactCard } from '@/page/network/card/BaseContactCard'
import { ContactCard } from '@/page/network/card/ContactCard'
import { useCardActions, useCardConfig, useCardData, useCardDerived } from '@/page/network/card/context/CardContext'
import { FastContactItemCard } from '@/page/network/card/FastContactItemCard'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { PersonCard } from '@/page/network/card/PersonCard'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import { VerifyNewColleaguesRow } from '@/page/network/card/VerifyNewColleaguesRow'
import { addFriendRequestSent, fastContactSent } from '@/page/network/friendBroadcasts'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

/**
 * Fields given by a test win over these. With the default dist of 2 the friend button reads 好友,
 * which many tests tap; a dist of 1 turns it into 发消息.
 */
const person = (fields?: ContactCardData): ContactCardData => ({
  id: 1101,
  ktid: 'e-1101',
  name: '林晚',
  company: '云杉',
  dist: 2,
  ...fields,
})

type Page = Awaited<ReturnType<typeof openPage>>
/**
 * Details of the log entries with this title, in the order they were logged.
 */
const named = ({ host }: Page, name: string) =>
  host.log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)

// Each row holds a title, an app version, extra fields and the whole text of the card. The look
// changes between 5.98.9 and 5.99.0: only the newer one adds the relations and the field of work.
// With cmf 2 the count of common friends appears and the major does not. Somebody found by a
// search gets the short text in either look.
test.each<[string, string, ContactCardData, string]>([
  ['an older app', '5.98.9', {}, '林晚前云杉 ·供给方好友'],
  ['an older app, for who was found', '5.98.9', { is_search_contact: true }, '林晚前云杉 ·供给方好友'],
  ['a newer app', '5.99.0', { profession: '互联网', major: '产品' }, '林晚前云杉 ·供给方校友，互联网·产品好友'],
  [
    'a newer app, for a friend of friends',
    '5.99.0',
    { cmf: 2, major: '产品' },
    '林晚前云杉 ·供给方校友，2个共同好友好友',
  ],
  ['a newer app, for who was found', '6.0.0', { is_search_contact: true }, '林晚前云杉 ·供给方好友'],
])('%s has its own card', async (_which, version, fields, text) => {
  const card = person({ identity_type: 2, ai_tag_identity: 1, relations: '校友', ...fields })
  const page = await openPage(<ContactCard card={card} />, { version })
  // The text of all elements runs together here, so the closing 好友 is the button and not part of
  // the line before it.
  expect(page.container.textContent).toBe(text)
})

/**
 * Builds a new record on each call, so nothing done to a person in one test can reach the next.
 */
const locked = () => person({ lock: true })

// Beside each answer stand the page and the toast it should lead to. Only a token opens the
// profile; false and an object without one end quietly, and a rejected promise shows its message.
test.each<[string, () => unknown, string | undefined, string | undefined]>([
  ['a token', () => 'a-token', 'ContactDetail', undefined],
  ['no', () => false, undefined, undefined],
  ['something else', () => ({}), undefined, undefined],
  ['a failure', () => Promise.reject(new Error('服务开小差了')), undefined, '服务开小差了'],
])('a locked person is asked for once, and the server says %s', async (_what, answer, opened, toast) => {
  const unlockPress = vi.fn(async () => answer())
  const page = await openPage(<PersonCard card={locked()} needUnlock unlockPress={unlockPress} />)
  fireEvent.click(page.getByText('林晚'))
  // A second passes between the taps, so a short throttle alone would not explain the single call.
  // Nothing is awaited in between, which means the first request is still unanswered at the second
  // tap.
  passTime(1000)
  fireEvent.click(page.getByText('林晚'))
  // Index 0 is the tested page, so index 1 is whatever the tap opened on top of it.
  await expect.poll(() => [page.host.pages.pages[1]?.target, page.host.overlays.toast?.text]).toEqual([opened, toast])
  expect(unlockPress.mock.calls).toEqual([['visit_profile']])
  if (!opened) return
  // The token from the answer has to travel on to the profile in its query.
  expect(page.host.pages.front?.req.query).toMatchObject({ uid: '1101', trackable_token: 'a-token' })
  // Nobody pays twice.
  expect(page.getByText('好友')).toBeTruthy()
})

test('where nothing can be unlocked, a locked person leads to the member centre', async () => {
  // No needUnlock is passed, which is what separates this from the test above. The card's from
  // becomes fr in the address.
  const page = await openPage(<ContactCard card={locked()} from="nofr_major" />)
  fireEvent.click(page.getByText('林晚'))
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist?fr=nofr_major&is_mem_pop=1')
})

test('the lock of who was searched for says what the server wants', async () => {
  // The lock_style has a text but no type. The text must appear on the badge as given, and the
  // type must read default in the end.
  const card = contactCardData({ ...locked(), is_search_contact: true, lock_style: { text: '查看资料' } })
  const page = await openPage(<ContactCard card={card} />)
  fireEvent.click(page.getByText('查看资料'))
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist')
  expect(card?.lock_style?.type).toBe('default')
})

test('whom only verified members see leads to the verification', async () => {
  // The record has no name to tap, so the test goes through the button. The from of the card must
  // reach the address of the verification page.
  const page = await openPage(<ContactCard card={{ id: 1104, judge_work_lock: true }} needBlur from="new_explore" />)
  fireEvent.click(page.getByRole('button'))
  await expect.poll(() => page.host.pages.front?.target).toContain('profile/auth_detail?dstu=1001&from=new_explore')
  expect(page.host.log.entries).toContainEqual(
    expect.objectContaining({ title: 'network_card_track', detail: expect.objectContaining({ action: 7 }) }),
  )
})

test('a name that may not be seen is nowhere on the card', async () => {
  // The two versions draw different looks, and both must leave the name out of the text itself;
  // covering it on screen would not pass.
  for (const version of ['5.98.9', '6.8.0']) {
    const page = await openPage(<ContactCard card={locked()} needBlur />, { version })
    expect(page.container.textContent).not.toContain('林晚')
  }
})

test('who was found is asked once, however hastily one taps, and shows as asked', async () => {
  const asked: string[] = []
  const page = await openPage(<SearchPersonCard item={person()} sid="s1" searchFr="webview#/search/contacts" />, {
    // Requests for init_req are noted and answered with ok; every other path keeps the reply it
    // would have had.
    answer(path, reply) {
      if (path.includes('/init_req')) asked.push(path)
      return path.includes('init_req') ? { result: 'ok' } : reply
    },
  })
  // Two taps with no time between them: one request may go out, and the tap may be recorded once.
  fireEvent.click(page.getByText('好友'))
  fireEvent.click(page.getByText('好友'))
  expect(await page.findByText('已申请')).toBeTruthy()
  expect(asked).toHaveLength(1)
  // Matching a list also checks its length, so extra records from the second tap would fail here.
  // The first entry carries the encoded id and the other two the numeric one.
  expect(named(page, 'network_card_track')).toMatchObject([
    { action: 0, sid: 's1', contact_uid: 'e-1101' },
    { action: 2, sid: 's1', contact_uid: 1101 },
    { action: 3, sid: 's1', contact_uid: 1101 },
  ])
})

test('who was asked or written to elsewhere shows so', async () => {
  const page = await openPage(
    <>
      <AddFriendCard contact={person()} />
      <FastContactItemCard contact={{ contact: person({ id: 1102, ktid: 'e-1102', is_fc: 0 }) }} />
      <FastContactItemCard contact={person({ id: 1103, ktid: 'e-1103', is_fc: 0 })} />
    </>,
  )
  // The two broadcasts name people differently, the first by the encoded id and the second by the
  // numeric id as a string. The third card is named by neither and must keep 极速联系, hence the count
  // of one at the end. The second card also shows that a contact may come wrapped in another
  // contact.
  addFriendRequestSent.send('e-1101')
  fastContactSent.send({ u2: '1102' })
  expect(await page.findByText('已申请')).toBeTruthy()
  expect(await page.findByText('发消息')).toBeTruthy()
  expect(page.getAllByText('极速联系')).toHaveLength(1)
})

test('of several people, only the one whose record changes is drawn again; the others show on demand', async () => {
  const cards = [1101, 1102, 1103, 1104].map(id => person({ id, ktid: `e-${id}`, name: `人${id}` }))
  const page = await openPage(<AggregateContactCard header={{ title: '新工作' }} cards={cards} />)
  // The record is changed in place while renders are counted. A count of 1 means that the other
  // people on show were left alone.
  const drawn = await countRenders(() =>
    changeRecord(cards[0] as object, card => Object.assign(card, { name: '改名' })),
  )
  expect(page.getByText('改名')).toBeTruthy()
  expect(drawn.PersonCardBody).toBe(1)

  expect(page.queryByText('人1104')).toBeNull()
  // Three of the four people show at first, and the button names the remaining one.
  fireEvent.click(page.getByText('展开其余1人'))
  expect(page.getByText('人1104')).toBeTruthy()
  // Here the numeric id is sent, where the test above sends the encoded one; a card has to
  // recognise its person by either.
  addFriendRequestSent.send(1104)
  expect(await page.findByText('已申请')).toBeTruthy()
})

test('the tools of others see each tap once, and who comes back into view is recorded once', async () => {
  const card = { contact: person(), showPing: vi.fn(), clickPing: vi.fn(), onClickCard: vi.fn() }
  // Both cards get the same contact and the same callbacks, so the second counts as the same
  // person coming back into view: one showPing and one log entry for two cards.
  const page = await openPage([1, 2].map(key => <BaseContactCard key={key} {...card} useNewBaseContactCard />))
  await expect.poll(() => card.showPing.mock.calls.length).toBe(1)
  expect(named(page, 'network_card_track')).toHaveLength(1)
  const name = page.getAllByText('林晚')[0] as HTMLElement
  fireEvent.click(name)
  fireEvent.click(name)
  expect([card.clickPing, card.onClickCard].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  // A caller's onClickCard takes the tap over, so no profile opens and the tested page stays the
  // only one.
  expect(page.host.pages.pages).toHaveLength(1)
})

test.each([true, false])('whoever asks is recorded once, on the newer card with the press: %s', async isNew => {
  const tapped = vi.fn()
  const list = { pingback: { sid: 's1' }, addFriendClickPing: tapped, useNewBaseContactCard: isNew }
  const page = await openPage(<AddFriendCard contact={person()} {...list} />)
  fireEvent.click(page.getByText('好友'))
  await expect.poll(() => tapped.mock.calls).toHaveLength(1)
  // The third argument is the press event on the newer card; on the older one nothing with a
  // nativeEvent arrives, so callers cannot count on it.
  expect(Boolean(tapped.mock.calls[0]?.[2]?.nativeEvent)).toBe(isNew)
})

test('a tag that leads somewhere takes the tap from the card', async () => {
  // The heavier tag is given second but must be drawn first, so the text reads 重轻.
  const new_tags = [{ text: '轻' }, { text: '重', weight: 3, target: 'vornkelto://rct?component=NetworkTagDetail' }]
  const page = await openPage(<PersonCard card={person({ new_tags })} />)
  expect(page.container.textContent).toContain('重轻')
  fireEvent.click(page.getByText('重'))
  // Dropping the tested page leaves only what the tap opened. Had the tap reached the card as
  // well, its profile would stand in this list too.
  await expect.poll(() => page.host.pages.pages.map(({ target }) => target).slice(1)).toEqual(['NetworkTagDetail'])
})

test('the way to the verification is recorded only for who names an event', async () => {
  const row = { judge_work_show_cnt: 3, judge_work_url: 'vornkelto://rct?component=KitPage' }
  const page = await openPage(
    <>
      <VerifyNewColleaguesRow {...row} event_name="colleagues" ping_params={{ show_type: 'own' }} />
      <VerifyNewColleaguesRow {...row} />
    </>,
  )
  // The link is tapped twice, yet the list below allows only one click record.
  fireEvent.click(within(page.getAllByRole('link')[0] as HTMLElement).getByText('去认证'))
  fireEvent.click(within(page.getAllByRole('link')[0] as HTMLElement).getByText('去认证'))
  await expect.poll(() => page.host.pages.front?.target).toBe('KitPage')
  // The show_type from ping_params must replace the fixed one in both records, while click_type is
  // kept.
  expect(named(page, 'colleagues')).toMatchObject([
    { action: 'show', show_type: 'own' },
    { action: 'click', show_type: 'own', click_type: 'identify' },
  ])
})

/**
 * Calls the hook while drawing and turns a thrown error into text, so the test can read the
 * message from the page instead of seeing the render fail.
 */
function Piece({ read }: { read: () => object }) {
  try {
    return Object.keys(read())
  } catch (error) {
    return String(error)
  }
}

test.each([useCardData, useCardConfig, useCardDerived, useCardActions])('%o needs a card around it', async read => {
  const page = await openPage(<Piece read={read} />)
  expect(page.container.textContent).toContain('useCardContext must be used within a CardProvider')
})

test('who comes with the encoded id alone is written to by it, and what says nothing is not drawn', async () => {
  // The id is null, so everything that needs to name this person has to fall back on ktid.
  const card = contactCardData({
    id: null,
    ktid: 'e-1101',
    name: '林晚',
    dist: 1,
    login_time: 300,
    login_time_type: '',
    name_after_active_time: '昨天来过',
    highlight_info: {},
    new_tags: ['', {}, { text: '跑步' }],
    lightdata_v2: [{ lightid: 1 }],
  })
  // Entries that say nothing are dropped when the record is read: of three tags only the one with
  // a text stays, and a light with nothing but a lightid goes, leaving an empty list rather than
  // undefined.
  expect([card?.new_tags, card?.lightdata_v2]).toEqual([[{ text: '跑步' }], []])
  const page = await openPage(<BaseContactCard contact={card as ContactCardData} />)
  // The whole card in order: name, the words after it, the one tag and the button. Neither the
  // login time nor the empty highlight_info adds any text.
  expect(page.container.textContent).toBe('林晚昨天来过跑步发消息')
  fireEvent.click(page.getByText('发消息'))
  await expect.poll(() => page.host.pages.front?.target).toBe('vornkelto://messagebox?id=e-1101')
})

test('a card says whom somebody hires, in every look; of who is hidden it tells nothing', async () => {
  const showcase = { showcase_type: 'job_card', showcase_title: '后端工程师等3个职位' }
  const card = person({ showcase })
  // Hides the name through the record itself, where the fourth card below is hidden through the
  // needBlur prop.
  const hidden = { ...card, blur_name: true }
  const page = await openPage(
    <>
      <PersonCard card={card} />
      <NetworkAddFriendCard card={card} />
      <BaseContactCard contact={card} />
      <PersonCard card={card} needBlur />
      <BaseContactCard contact={hidden} />
    </>,
  )
  // Five cards are on the page and two of them hide their person. A count of 4 or 5 would mean
  // that a hidden one still tells of the hiring.
  expect(page.getAllByText('在招聘')).toHaveLength(3)
})
