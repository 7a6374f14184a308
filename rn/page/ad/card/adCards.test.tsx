/*
 * Mounts ad cards inside a simulated host page and checks what leaves them: requests to ad
 * servers, calls and broadcasts logged by the host, and what stays on screen. Newer ads are built
 * by `tea` and mounted through `openCard`, older ones by `post` and mounted directly. Requests are
 * read from a spy on `fetch`, host calls from the host's log, so a test acts first and then
 * compares the lists in full, which also catches anything told twice. Cards mark their ad record
 * as shown or closed, so a test that needs a fresh ad must build a new one, and one about
 * returning rows must reuse the old.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import AdCardRouter, { canDrawAd, validTemplateId } from '@/page/ad/AdCardRouter'
import { AdFeedCard } from '@/page/ad/AdFeedCard'
import type { AdCardHandle, AdCardProps } from '@/page/ad/AdItem'
import { getCouponDisplayData } from '@/page/ad/card/getCouponDisplayData'
import PressableTitleText from '@/page/ad/card/PressableTitleText'
import { ShakeListener } from '@/page/ad/card/ShakeListener'
import { Style1AdCard } from '@/page/ad/Style1AdCard'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'
import { style1Ad } from '@/page/record/ad/Style1Ad'

/**
 * Tracking addresses start with this, so that `watchStrangers` can cut it off and leave just the
 * short rest to compare.
 */
const site = 'https://ads.example.com/'
/**
 * The event number doubles as the end of the address: `track(4, 5)` is later seen as '4' and '5'.
 * In these tests 4 is a show, 5 a click and 15 a close.
 */
const track = (...events: number[]) => events.map(event => ({ event, urls: [site + event] }))

/**
 * Fields are spread last and replace whole values. A test that passes its own `extra` therefore
 * loses the reasons under `unwill`, and a field given as undefined removes the default.
 */
const tea = (fields: object = {}) =>
  adRecord({
    id: 'a1',
    ad_id: 77,
    template_id: 33,
    title: '第二杯半价',
    brand: '茶馆',
    icon: 'icon.png',
    landing_url: `${site}landing`,
    img_list: [{ url: 'picture.png' }],
    track_list: track(4, 5, 15),
    extra: { unwill: { unwill_click_ping: `${site}unwill?ad=1`, items: [{ text: '看腻了', type: 3 }] } },
    ...fields,
  }) as AdRecord

type Host = Awaited<ReturnType<typeof openPage>>['host']

const logged = ({ log }: Host, kind: string) => log.entries.filter(entry => entry.kind === kind)
/** The records of this event, without what names it. */
const tracked = (host: Host, event: string) =>
  logged(host, 'host').flatMap(({ detail }) => {
    // The part behind the event's name is read as a query: `position=3&type=style_ad` becomes {
    // position: '3', type: 'style_ad' }, with numbers as text. An entry of another event does not
    // split, leaves the empty default and is dropped by `flatMap`.
    const [, record = ''] = String(detail).split(`pingv2?event=${event}&`)
    return record ? [Object.fromEntries(new URLSearchParams(record))] : []
  })

/** Answers what strangers were asked for. */
function watchStrangers() {
  // Spying again on a `fetch` that is already spied on gives back the same spy with its old calls,
  // so these are cleared. Requests made before this point do not count.
  const asked = vi.spyOn(globalThis, 'fetch').mockClear()
  // The list is read anew at each call, which lets `expect.poll` wait for requests that come late.
  return () => asked.mock.calls.map(([url]) => String(url).replace(site, ''))
}

/**
 * The spy is set after the page has opened, so `told` leaves out what was fetched while mounting.
 */
async function openCard(props: AdCardProps) {
  const card = createRef<AdCardHandle>()
  const page = await openPage(<AdCardRouter ref={card} {...props} />)
  // The inner `act` is the one imported from the testing library, as a property's name hides
  // nothing. `void` keeps the callback from returning a value, so that `act` stays synchronous.
  return { ...page, told: watchStrangers(), act: (call: keyof AdCardHandle) => act(() => void card.current?.[call]()) }
}

// A number at the start of the text is enough: '26a' is drawn, 'a26' is not. The second column
// matters just as defined or undefined.
test.each<[unknown, string | undefined]>([
  ...validTemplateId.map((id): [unknown, string] => [id, String(id)]),
  ['26', '26'],
  ['26a', '26a'],
  [41, undefined],
  [0, undefined],
  ['a26', undefined],
  [undefined, undefined],
])('template %o', async (template_id, drawn) => {
  const { container } = await openCard({ data: { newAdStyle: tea({ template_id }) } })
  expect(container.querySelector('[aria-label]') === null).toBe(drawn === undefined)
  // `Number('26a')` is NaN, so that row expects no such button, like the other rows except
  // template 11.
  expect(container.querySelector('[aria-label="关闭广告"]') !== null).toBe(Number(template_id) === 11)
})

test('an ad that has nothing to show takes no place', async () => {
  const bare = { img_list: undefined, title: '', brand: '' }
  const coupon = { name: '茶馆', amount: 10 }
  // The bare ad still has its icon, which does not count as content. Template 11 needs a picture
  // even though it has a title; for template 33 a picture, a title or a coupon will do.
  const ads = [bare, { template_id: 11, img_list: [] }, { title: '' }, { img_list: undefined }, { ...bare, coupon }]
  expect(ads.map(ad => canDrawAd(tea(ad)))).toEqual([false, false, true, true, true])
  const { container } = await openCard({ data: { newAdStyle: tea(bare) } })
  expect(container.querySelector('[aria-label]')).toBeNull()
})

// The mark must stand there exactly once, whether the icon, the picture, both or neither are there
// to carry it.
test.each([{}, { icon: '' }, { img_list: [] }, { img_list: [], icon: '' }])(
  'an ad with %o says that it is one',
  async fields => {
    const page = await openCard({ data: { newAdStyle: tea({ ad_mark: true, ...fields }) } })
    expect(page.getAllByText('广告')).toHaveLength(1)
  },
)

test('an ad of a slot is drawn as one of a list, whose own comes first', async () => {
  const resourceData = { styleName: 'ad', data: tea({ title: '卡槽里的' }) }
  const slot = await openCard({ resourceData })
  expect(slot.getByText('卡槽里的')).toBeTruthy()
  const both = await openCard({ data: { newAdStyle: tea() }, resourceData })
  expect(both.getByText('第二杯半价')).toBeTruthy()
})

// The last column lists the broadcasts expected. An empty one means that the card closes itself by
// marking its record. The gossip row names the ad's own 77 instead of the post's 5, and a circle
// wins over the gossip type.
test.each<[string, AdCardProps, object[]]>([
  ['a feed', {}, [{ tag: 'feed_unwill_pannel', fid: 5 }]],
  ['a list of anonymous posts', { type: 'gossip_ad' }, [{ tag: 'Notification_GossipDeleted', id: 77 }]],
  ['a circle', { isCircle: true, type: 'gossip_ad' }, []],
  ['a slot', { resourceData: { styleName: 'ad' } }, []],
  ['a list of comments', { leavesAlone: true }, []],
  ['a list that knows no id of it', { data: {} }, []],
])('not wanted in %s', async (_, props, broadcasts) => {
  const changeCardStatus = vi.fn()
  for (const template_id of [33, 2]) {
    // `{}` in the last row is kept by `??`, so that ad has no id, while the other rows get 5.
    const data = { ...(props.data ?? { id: 5 }), newAdStyle: tea({ template_id }) }
    const page = await openCard({ ...props, data, changeCardStatus })
    fireEvent.click(page.getByLabelText('不感兴趣'))
    fireEvent.click(await page.findByText('看腻了'))
    // The address for the reason comes first, with the reason's type appended, then the close
    // event. Neither 4 nor 5 may appear, as the ad was neither shown nor tapped.
    await expect.poll(page.told).toEqual(['unwill?ad=1&item_type=3', '15'])
    // `toMatchObject` compares the length of arrays too, so an empty list demands that no
    // broadcast went out.
    expect(logged(page.host, 'broadcast').map(({ detail }) => detail)).toMatchObject(broadcasts.map(data => ({ data })))
    // Drawn anew, as a list does with a row that comes back.
    const again = await openCard({ ...props, data })
    // The same `data` is reused on purpose. A card that closed itself left `isClosed` on the
    // shared record and stays empty; after a broadcast removal is up to the list, so the card
    // draws again.
    expect(again.container.textContent === '').toBe(broadcasts.length === 0)
  }
  // Two templates are run but one call is expected in a circle, because just one of the two hands
  // this callback on.
  expect(changeCardStatus.mock.calls).toEqual(props.isCircle ? [[false]] : [])
})

test('the first show after a load is told, by whatever the list calls; a double tap once, with its place', async () => {
  const data = { id: 5, newAdStyle: tea({ template_id: 2 }) }
  const page = await openCard({ data, pageName: 'home', idx: 3 })
  // The first call sets `isShown` on the record. The later ones, and `pingFeedShow` after them,
  // find it set and tell nothing more, even though the card was hidden in between.
  for (const call of ['onWillShowCard', 'onShowPing', 'onDidHideCard', 'onWillShowCard'] as const) page.act(call)
  AdFeedCard.pingFeedShow(data)
  expect(page.told()).toEqual(['4'])
  expect(tracked(page.host, 'home.feed_list.banner.show')).toEqual([{ position: '3', type: 'style1_ad_card' }])
  const preloaded = logged(page.host, 'host').filter(({ title }) => title === 'preloadAdCard')
  expect(preloaded.map(({ detail }) => detail)).toEqual([[tea({ template_id: 2 })]])
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText('第二杯半价'))
  // Waiting for the page to open makes sure that the tap has been carried out before the requests
  // are counted.
  await expect.poll(() => logged(page.host, 'host').map(({ title }) => title)).toContain('open_web')
  expect(page.told()).toEqual(['4', '5'])
})

// The columns are the template, what the card tells by itself, the events handed to the list, and
// the taps handed to it. With template 33 the list's `onPressCard` replaces the card's own, which
// would have told event 5, so the list hears just 4 through `handlePing`.
test.each([
  [33, [], [4], 1],
  [2, ['4', '5'], [], 0],
  [11, ['4', '5'], [], 0],
])('an ad of template %i in a list that would speak for it', async (template_id, own, byList, taps) => {
  const [handlePing, onPressCard] = [vi.fn(), vi.fn()]
  const page = await openCard({ data: { newAdStyle: tea({ template_id }) }, handlePing, onPressCard })
  page.act('onWillShowCard')
  fireEvent.click(page.getByLabelText('第二杯半价'))
  await expect.poll(page.told).toEqual(own)
  expect(handlePing.mock.calls.map(([event]) => event)).toEqual(byList)
  expect(onPressCard).toHaveBeenCalledTimes(taps)
})

test('the button of a banner leaves a record each time, and closes an ad that wants to hear nothing', async () => {
  const page = await openCard({
    data: { newAdStyle: tea({ template_id: 11, track_list: null }) },
    pageName: 'home',
    idx: 3,
  })
  fireEvent.click(page.getByLabelText('关闭广告'))
  // With `track_list` null there is no address to tell, yet closing still works. The data has no
  // id, so the card marks itself closed and empties.
  expect([page.container.textContent, page.told()]).toEqual(['', []])
  expect(tracked(page.host, 'home.feed_banner.close.click')).toEqual([{ position: '3', type: 'style_ad' }])
})

test('without a tap the addresses of an ad open nothing, and strangers get no credentials', async () => {
  const routes = ['vornkelto://logout', 'javascript:alert(1)', 'vornkelto://rct?component=FeedDetailPage']
  const reason = { text: '看腻了', type: 3, click_pings: routes, sub_items: null }
  // Each event mixes app routes and a script with one web address. Just the web address may be
  // fetched, and without its `access_token`: event 4 arrives as '?e=4'. The empty and null fields
  // must not stop the ad from being drawn.
  const ad = tea({
    track_list: [4, 5, 15].map(event => ({ event, urls: [...routes, `${site}?access_token=secret&e=${event}`] })),
    extra: { unwill: { unwill_click_ping: routes[0], items: [reason] }, click_area: 'x' },
    video: { url: routes[2] },
    coupon: [],
    download: null,
  })
  const page = await openCard({ data: { id: 5, newAdStyle: ad } })
  page.act('onWillShowCard')
  fireEvent.click(page.getByLabelText('不感兴趣'))
  fireEvent.click(await page.findByText('看腻了'))
  // The broadcast is sent after the close event has been handled, so once it is logged the list of
  // requests can be compared.
  await expect.poll(() => logged(page.host, 'broadcast')).toHaveLength(1)
  expect(page.told()).toEqual(['?e=4', '?e=15'])
  const calls = logged(page.host, 'host').map(({ title }) => title)
  expect(calls.filter(name => /open|dialog|toast/.test(name))).toEqual([])
})

/**
 * It has no `react_id`, because that differs with each opened page and a shake is matched by both
 * ids.
 */
const shake = { adId: 'a1', x: 1.5, y: 0, z: 0 }

test('the host listens for an ad in view; a shake opens its page, once', async () => {
  // The placeholder stands for the shake along x: 1.5 is told as 150.
  const click = { event: 5, urls: [`${site}__X_MAX_ACC__`] }
  const ad = tea({ extra: { click_area: { sensitivity: 0 } }, track_list: [click] })
  const page = await openCard({ data: { newAdStyle: ad } })
  const opened = () => logged(page.host, 'host').filter(({ title }) => title === 'open_web')
  const shaken = { ...shake, react_id: page.react_id }

  // Nobody has joined for shakes before the card is in view, so this one must be lost. Otherwise
  // the click would be told twice.
  page.host.raise('app_shake_triggered', shaken)
  page.act('onWillShowCard')
  // The hint appears when the host has confirmed that it listens, not when it is asked.
  await page.findByText('摇一摇，查看详情')
  const starts = logged(page.host, 'host').filter(({ title }) => title === 'startShakeListener')
  expect(starts.map(({ detail }) => detail)).toEqual([[page.react_id, 'a1', 70]])
  const records = tracked(page.host, 'adcard_change_shake_listener')
  expect(records).toMatchObject([
    { reactId: page.react_id, adId: 'a1', res: '1', status: '1', isFirst: 'true' },
    { status: '1' },
  ])
  // The end of another ad's listening and a shake of another page must both pass by. If the first
  // were taken for this ad, its hint would go.
  page.host.raise('app_shake_auto_stopped', { adId: 'another' })
  page.host.raise('app_shake_triggered', { ...shake, react_id: 'another' })
  page.host.raise('app_shake_triggered', shaken)
  // `ShakenAd.take` empties its cards and stops hearing before it tells of the shake, so a second
  // one right after finds nobody.
  page.host.raise('app_shake_triggered', shaken)
  await expect.poll(opened).toHaveLength(1)
  expect(page.told()).toEqual(['150'])
})

test('an ad without an id can be shaken too', async () => {
  // A missing id is treated as an empty text on both sides, in the ad and in the host's event, so
  // the two still match.
  const page = await openCard({ data: { newAdStyle: tea({ id: undefined, extra: { click_area: {} } }) } })
  page.act('onWillShowCard')
  await page.findByText('摇一摇，查看详情')
  page.host.sensors.shake()
  await expect.poll(() => page.host.pages.front?.target).toBe(tea().landing_url)
})

test('an ad that stands twice on a page is waited for until the last one has gone, and tells of a shake once', async () => {
  // A function, so that each card has a record of its own. The two are joined by page and ad id,
  // not by being the same object.
  const data = () => ({ newAdStyle: tea({ extra: { click_area: {} }, track_list: track(5) }) })
  const [upper, lower] = [createRef<AdCardHandle>(), createRef<AdCardHandle>()]
  const page = await openPage(
    <>
      <AdCardRouter ref={upper} data={data()} />
      <AdCardRouter ref={lower} data={data()} />
    </>,
  )
  const told = watchStrangers()
  const asked = () =>
    logged(page.host, 'host').flatMap(({ title }) => title.match(/^(start|stop)ShakeListener/)?.[1] ?? [])
  const hints = () => page.queryAllByText('摇一摇，查看详情')

  act(() => upper.current?.onWillShowCard())
  await expect.poll(hints).toHaveLength(1)
  act(() => lower.current?.onWillShowCard())
  act(() => upper.current?.onDidHideCard())
  // The lower card joined before the upper one left, so the host was asked to start once and not
  // to stop.
  expect([hints().length, asked()]).toEqual([1, ['start']])
  // A card that joins a running ad is told the present state at once, so its hint appears without
  // another call to the host.
  act(() => upper.current?.onWillShowCard())
  expect(hints()).toHaveLength(2)
  act(() => page.host.raise('app_shake_triggered', { ...shake, react_id: page.react_id }))
  // One card gets the shake and tells the click; the other is merely released. Both hints go, and
  // the host is asked to stop once.
  expect([told(), hints().length, asked()]).toEqual([['5'], 0, ['start', 'stop']])
})

// The columns are the statuses wanted, 1 for start and 0 for stop, and those that reach the host.
// In the last row the failed start is not repeated, since a stop has followed it; the stop is,
// giving 1, 0, 0.
test.each([
  ['a start', [1], [1, 1]],
  ['a stop', [0], [0, 0]],
  ['a start that is no longer wanted', [1, 0], [1, 0, 0]],
])('%s that fails is repeated once', (_, wanted, asked) => {
  // The repeat waits on a timer. With fake time, the wanted statuses are all handed over before a
  // repeat can run.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const calls: number[] = []
  const fail =
    (status: number) =>
    (react_id: string, adId: string, ...rest: unknown[]) => {
      calls.push(status)
      ;(rest.at(-1) as (...answer: unknown[]) => void)(react_id, adId, 0)
    }
  vi.spyOn(KeltoNative, 'startShakeListener').mockImplementation(fail(1))
  vi.spyOn(KeltoNative, 'stopShakeListener').mockImplementation(fail(0))
  // A failed call changes nothing, so a report of a change makes the test fail.
  const listener = new ShakeListener({ react_id: '1', ad: tea(), onChange: () => expect.unreachable() })
  for (const status of wanted) listener.handleChangeShakeListener(status)
  vi.advanceTimersByTime(2000)
  expect(calls).toEqual(asked)
})

// Blank or unusable fields give way to the next name: ' ' to `merchant_name`, an array to `price`.
// A zero is an amount like others. Sign, spaces and unit are cut before reading the number, so '¥
// 10.00元' is 10, and '￥' alone leaves an empty text, which `Number` reads as 0. What is no finite
// number stays as it is. A type other than 1 hides the coupon, as does a missing issuer or amount.
test.each<[unknown, object | undefined]>([
  [
    { platform_name: ' ', merchant_name: '茶馆', amount: '¥ 10.00元' },
    { platformName: '茶馆', amount: '10' },
  ],
  [
    { type: '1', name: '茶馆', price: 0, desc: ' 限今天 ' },
    { amount: '0', subtitle: '限今天', buttonText: '立即抢' },
  ],
  [
    { name: '茶馆', amount: '9.90' },
    { amount: '9.9', title: '无门槛立减券', subtitle: '金额以APP内实际领取为准' },
  ],
  [{ name: '茶馆', amount: '满100减20' }, { amount: '满100减20' }],
  [{ name: '茶馆', amount: '￥' }, { amount: '0' }],
  [{ name: '茶馆', amount: '￥ 1 000 元' }, { amount: '1000' }],
  [{ name: '茶馆', amount: 'Infinity' }, { amount: 'Infinity' }],
  [{ type: 2, name: '茶馆', amount: 1 }, undefined],
  [{ name: '茶馆', amount: ' ' }, undefined],
  [{ amount: 1 }, undefined],
  [
    { name: { toString: 1 }, shop_name: '茶馆', amount: [10], price: 5 },
    { platformName: '茶馆', amount: '5' },
  ],
  [[], undefined],
  ['10', undefined],
])('the coupon %j', (coupon, shown) => {
  // Just the fields named in the row are compared; the others may hold their default texts.
  if (shown) expect(getCouponDisplayData(coupon)).toMatchObject(shown)
  else expect(getCouponDisplayData(coupon)).toBeUndefined()
})

test('an ad whose fields are no texts at all breaks no list', () => {
  // Turning such an object into text throws, because neither of its methods can be called. It
  // shows that fields are checked before they are converted.
  const wrong = JSON.parse('{ "toString": 1, "valueOf": 1 }')
  const fields = { template_id: wrong, coupon: { type: wrong }, title: wrong, brand: wrong, img_list: wrong }
  expect(canDrawAd(tea(fields))).toBe(false)
  // With a valid template the check goes on to the contents, where none of the fields is usable.
  expect(canDrawAd(tea({ ...fields, template_id: 33 }))).toBe(false)
})

test('a title with a link of its own is pressed beside it alone', async () => {
  const onPressCard = vi.fn()
  const page = await openPage(<PressableTitleText title="看看url=这里" onPressCard={onPressCard} />)
  const words = page.getByText(/看看/)
  expect(page.container.querySelectorAll('[tabindex="0"]')).toHaveLength(1)
  fireEvent.click(words)
  expect(onPressCard).toHaveBeenCalledTimes(1)
})

/**
 * `ad_card` is merged into the ad, while `fields` replaces whole parts of the post. The route
 * among the show addresses must never turn up among the requests.
 */
const post = (ad_card: object = {}, fields: object = {}) => ({
  id: 7,
  common: { unwill_v2: { items: [{ text: '看腻了', type: 3 }] } },
  style1: {
    text: '第一节免费',
    ad_card: style1Ad({ show_pings: [`${site}show`, 'vornkelto://logout'], close_pings: [`${site}close`], ...ad_card }),
  },
  ...fields,
})

test('an older ad tells of itself by its own addresses, and leaves as a post does', async () => {
  const card = createRef<Partial<AdCardHandle>>()
  // The first address also stands in the ad's `show_pings`. It is told once, followed by the one
  // that is new.
  const config = { is_ad: 1, ad_track_list: [{ event: 4, urls: [`${site}show`, `${site}shown`] }] }
  // Older ads may write the event as text and name its addresses `track_urls`.
  const ad = { creative_id: 'c1', ad_type: 2, track_list: [{ event: '5', track_urls: [`${site}click`] }] }
  const data = post(ad, { config })
  const page = await openPage(<Style1AdCard ref={card} data={data} />)
  const told = watchStrangers()
  card.current?.onWillShowCard?.()
  card.current?.onShowPing?.()
  const words = await page.findByText('第一节免费')
  for (let taps = 0; taps < 2; taps++) fireEvent.click(words)
  expect(told()).toEqual(['show', 'shown', 'click'])

  fireEvent.click(page.getByLabelText('不感兴趣'))
  fireEvent.click(await page.findByText('看腻了'))
  await expect.poll(() => page.host.overlays.toast).toMatchObject({ text: '感谢反馈，将减少推荐类似内容' })
  expect(told()).toContain('close')
  const sent = page.host.log.entries.find(({ title }) => title.includes('feed/v5/unwill'))
  const { body = '' } = (sent?.detail ?? {}) as { body?: string }
  // `extra` is JSON inside JSON and is compared as text, so the order of its keys matters.
  expect(JSON.parse(new URLSearchParams(body).get('reason') ?? '')).toMatchObject([
    { type: 3, extra: '{"creative_id":"c1","ad_type":2,"ad_flow_feedback_close":1}' },
  ])
})

test('a link in the words of an older ad counts as a click on it, the mark for colleagues does not', async () => {
  const data = post({ track_list: [{ event: 5, track_urls: [`${site}click`] }] })
  // The link's address is percent-encoded and reaches `onPressUrl` decoded. Both parts are handed
  // to it, but just the link tells a click.
  data.style1.text = '<dref t=15 v=3>同事优先</dref><dref t=14 v=vornkelto%3A%2F%2Ffriends>好友</dref>'
  const onPressUrl = vi.fn()
  const page = await openPage(<Style1AdCard data={data} onPressUrl={onPressUrl} />)
  const told = watchStrangers()
  fireEvent.click(await page.findByText('同事优先'))
  expect(told()).toEqual([])
  fireEvent.click(page.getByText('好友'))
  expect(told()).toEqual(['click'])
  expect(onPressUrl.mock.calls).toEqual([['company'], ['vornkelto://friends']])
})

test('a tap on the words of an older ad with a video is told with its place; a report names the post', async () => {
  const common = { unwill_v2: { items: [{ text: '举报', type: -1 }] } }
  // The events below carry no coordinates, so the placeholder for the place becomes 0.
  const ad = { video: { url: 'tea.mp4' }, track_list: [{ event: 5, track_urls: [`${site}click?x=__KT_DX__`] }] }
  const page = await openPage(<Style1AdCard data={post(ad, { common })} />)
  const told = watchStrangers()
  const words = await page.findByText('第一节免费')
  fireEvent.mouseDown(words)
  fireEvent.click(words)
  await expect.poll(told).toEqual(['click?x=0'])
  fireEvent.click(page.getByLabelText('不感兴趣'))
  fireEvent.click(await page.findByText('举报'))
  const opened = () => logged(page.host, 'host').flatMap(({ detail }) => detail)
  await expect.poll(opened).toContain('vornkelto://complain?complain_id=7&type=3')
})

// Without an id there is no post to name to a list, so the card has to empty itself.
test('an older ad without an id closes itself, and thanks all the same', async () => {
  const page = await openPage(<Style1AdCard data={post({}, { id: undefined })} />)
  fireEvent.click(page.getByLabelText('不感兴趣'))
  fireEvent.click(await page.findByText('看腻了'))
  await expect.poll(() => page.host.overlays.toast).toMatchObject({ text: '感谢反馈，将减少推荐类似内容' })
  expect(page.container.textContent).toBe('')
})

test('the own ad of a member has no button that closes it', async () => {
  const page = await openPage(<Style1AdCard data={post({}, { config: { can_delete: 1 } })} />)
  expect(page.queryByLabelText('不感兴趣')).toBeNull()
})

test('an older ad knows its app by the address, whatever id the host names', async () => {
  const url = `${site}app`
  const page = await openPage(<Style1AdCard data={post({ download: { url, app_name: '点单' } })} />)
  // The id 'x' belongs to nothing in the ad, so just `fileUrl` can tell whether the finished
  // download is its app.
  const tell = (fileUrl: string) =>
    act(() => page.host.raise('action.update.download_file.status', { id: 'x', fileUrl, fileStatus: 'DOWNLOAD_DONE' }))
  tell(`${site}another`)
  expect(page.queryByText('安装')).toBeNull()
  tell(url)
  expect(page.getByText('安装')).toBeTruthy()
})
