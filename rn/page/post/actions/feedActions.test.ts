/*
 * Checks what reaches the host when a card, a tag or a ping is acted on, by comparing the routes
 * and data it was asked to open with written-out lists. Both tables run alike: a fresh host is
 * started, the case acts on a made-up page, and the host's log is then boiled down by `openedIn`.
 * The first table covers opening pages, the second the pings, which land in the same log and so
 * are read the same way.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { FeedActions } from '@/page/post/actions/FeedActions'
import { openFeedDetail } from '@/page/post/actions/openFeedDetail'
import { openTagLink } from '@/page/post/actions/openTagLink'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const read = (item: object) => feedItem(item) as FeedItem

/**
 * `req` is spread last, so its fields win over `component`. `auth_info` is read at the call, which
 * the tests make after the host has started.
 */
const page = (component = 'Some', req: object = {}) =>
  ({ auth_info: currentPage.auth_info, req: { component, ...req }, react_id: '7' }) as PageContextValue

/** What the host was asked to open, with the data that went along. */
async function openedIn({ log }: ReturnType<typeof startHost>) {
  // Gives sends that finish asynchronously time to reach the log. Without it, a case that expects
  // nothing could pass too early.
  await new Promise(resolve => setTimeout(resolve, 5))
  // The first argument and every null are dropped, while an empty string and false stay, as in
  // `['', false, '']`.
  return log.entries
    .filter(({ title }) => title.startsWith('open_'))
    .map(({ detail }) => (detail as unknown[]).filter((value, index) => index > 0 && value !== null))
}

const rct = 'vornkelto://rct?component=Post'
const click_ping = 'vornkelto://pingv2?event=click'

test.each<[string, (context: PageContextValue) => void, unknown[][]]>([
  [
    'a target without a query gets one, even an empty one',
    context => FeedActions.clickCard({ context, feed: read({ id: 7, config: { target: 'vornkelto://a' } }) }),
    [['vornkelto://a?', {}]],
  ],
  [
    'the scene, the source and the wish to comment travel along, in this order',
    ({ auth_info }) =>
      FeedActions.clickCard({
        context: { ...page('FeedTopTen'), auth_info },
        feed: read({ id: 7, config: { target: rct, click_ping } }),
        keyboard: 1,
        position: 0,
        frm: 'list',
      }),
    [[`${click_ping}&position=0`], [`${rct}&comment_if_need=1&src_biz_scene=hot_posts&frm=list`, {}]],
  ],
  [
    'the page that shows its post at once gets it with the whole text',
    context =>
      FeedActions.clickCard({
        context,
        feed: read({ id: 7, config: { target: `${rct}&use_cache=1` }, style1: { text: '短', ori_text: '长长长' } }),
        abandonPing: true,
      }),
    [[`${rct}&use_cache=1&`, { feed: expect.objectContaining({ style1: { text: '长长长', ori_text: '长长长' } }) }]],
  ],
  [
    'without a target the detail page opens',
    () => FeedActions.clickCard({ context: page('Some', { tab: 'hot' }), feed: read({ id: 7 }), keyboard: 1 }),
    [['vornkelto://feeddetail?id=7&use_rn=1&comment_if_need=1&frm=&extra_tab=hot', { feed: { id: 7 } }]],
  ],
  [
    'but not for an item without one, nor for a pending post',
    context => {
      FeedActions.clickCard({ context, feed: read({ id: 7, config: { exclude_detail: 1 } }) })
      // With a hash but no id there is no detail page to name, so nothing may open.
      FeedActions.clickCard({ context, feed: read({ hash: 9 }) })
    },
    [],
  ],
  [
    'the older opener needs to be told that there is a page',
    context => {
      FeedActions.click({ context, feed: read({ id: 7, config: { click_ping } }) })
      // The string '0' is truthy in JavaScript, yet here it must count as not excluded. The item
      // above, which lacks the field, sends its ping and opens no page.
      FeedActions.click({
        context,
        feed: read({ id: 8, config: { exclude_detail: '0' }, extra: { specified_theme_id: 3 } }),
      })
    },
    [[click_ping], ['vornkelto://feeddetail?id=8&specified_theme_id=3&theme_id=3']],
  ],
  [
    'a card that holds an anonymous post hands that over',
    context =>
      openFeedDetail({
        context,
        feedData: read({ id: 'gossip_7', config: { target: rct }, style44: { id: 7 } }),
        queryParams: { fr: 'a', fr_tab: null },
      }),
    [[`${rct}&fr=a&rn_src_page=Some`, { gossip: { id: 7 } }]],
  ],
  [
    'a tag opens a page of the network in the web view, and anything else as a route',
    () => {
      openTagLink({ url: 'https://web.kelto.example/n/tag', tag_text: 'a' })
      openTagLink({ url: 'vornkelto://tag?id=1', tag_type: 2, tag_text: 'a' })
      // Without a url nothing opens, hence two entries for three calls.
      openTagLink({})
    },
    [['', false, ''], ['vornkelto://tag?id=1&tag_type=2&tag_text=a&from=network_common_card']],
  ],
])('%s', async (_, open, opened) => {
  const host = startHost()
  open(page())
  // The order of openings counts, but `toEqual` overlooks keys whose value is undefined.
  expect(await openedIn(host)).toEqual(opened)
})

const ping = (name: string, query = '') => `vornkelto://pingv2?event=${name}${query}`
/**
 * The empty entry in `show_pings` must never be sent. There is deliberately no comment ping, and
 * the like ping has no query, so its action follows a `?`.
 */
const pinged = read({
  id: 7,
  config: { show_ping: ping('s', '&tab=general_circle&a=1'), show_pings: [ping('s2'), ''] },
  common: {
    action_bar: { like_pings: ['vornkelto://like'], share_ping: ping('f') },
    quick_comment: { ping: ping('q') },
  },
})

// The component matters because on GeneralCircle a positioned ping has `tab=general_circle` turned
// into `tab=general_circle_tab`. Without a position the url stays untouched and `extra` is left
// out.
test.each<[string, string, (context: PageContextValue) => void, string[]]>([
  [
    'each ping of a place learns it',
    'GeneralCircle',
    context => FeedActions.showPing({ context, feed: pinged, scene: 'a', position: 3, extra: { b: 'ü' } }),
    [ping('s', '&tab=general_circle_tab&a=1&position=3&b=%C3%BC'), ping('s2', '&position=3&b=%C3%BC')],
  ],
  [
    'without a place they go as they came',
    'GeneralCircle',
    context => FeedActions.showPing({ context, feed: pinged, extra: { b: 1 } }),
    [ping('s', '&tab=general_circle&a=1'), ping('s2')],
  ],
  [
    'a like says which',
    'Some',
    context => {
      // The state indexes the words: 1 gives like, 0 gives unlike, and -1, the default, finds none
      // and leaves the action empty.
      for (const liked of [1, 0, -1]) FeedActions.pingLike({ context, feed: pinged, liked })
    },
    ['vornkelto://like?action=like', 'vornkelto://like?action=unlike', 'vornkelto://like?action='],
  ],
  [
    'a quick comment brings its text',
    'Some',
    context => {
      // The `&` in the text must arrive as `%26`, or it would split the query.
      FeedActions.pingQuickComment({ context, feed: pinged, text: '顶&赞' })
      FeedActions.pingQuickComment({ context, feed: read({ id: 1 }) })
      FeedActions.pingShare({ context, feed: pinged })
      // No comment ping was given, so this adds no url.
      FeedActions.pingComment({ context, feed: pinged })
    },
    [ping('q', '&quick_text=%E9%A1%B6%26%E8%B5%9E'), ping('f')],
  ],
])('%s', async (_, component, send, urls) => {
  const host = startHost()
  send(page(component))
  expect((await openedIn(host)).map(([url]) => url)).toEqual(urls)
})
