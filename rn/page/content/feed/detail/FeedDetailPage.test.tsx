/*
 * Opens real pages against a simulated host and checks both what the reader sees and what the host
 * has logged. Most tests open the post by its route, while some come from the feed, so that the
 * copy handed over and the feed underneath can be checked too. An `answer` function replaces or
 * holds back replies by their path. Requests and tracking events share one log that is read by
 * title, and as replies come later, results are polled for.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { DeviceEventEmitter, Text } from 'react-native'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>
type Host = Page['host']

/** The post's own button: the comments below have theirs. */
const own = (page: Pick<Page, 'getAllByLabelText'>, name: string) =>
  page.getAllByLabelText(new RegExp(`^${name}`))[0] as HTMLElement

/**
 * In order of logging, with requests and events mixed. A fresh array each time, so polls have to
 * call it again.
 */
const titles = ({ log }: Host) => log.entries.map(({ title }) => title)

/** Chooses in the sheet or dialog that the host shows. */
async function choose(host: Host, text: string) {
  // Looks at the topmost overlay only. Sheets keep their choices in `options` and dialogs in
  // `buttons`; another kind, or none at all, gives an empty list and so no match.
  const find = () => {
    const shown = host.overlays.shown.at(-1)
    const options = shown?.kind === 'sheet' ? shown.options : shown?.kind === 'dialog' ? shown.buttons : []
    const option = options.find(option => option.text === text)
    // Both are handed back because closing needs the overlay as well as the handler of the chosen
    // option.
    return shown && option && { shown, option }
  }
  await expect.poll(find).toBeTruthy()
  // Found once more, since the poll only proves that there is a match and does not hand it over.
  const { shown, option } = find() as NonNullable<ReturnType<typeof find>>
  host.overlays.close(shown, option.onPress)
}

test('a like puts the member first among the likers; a second tap meanwhile does nothing', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=52101')
  const likers = await page.findByText(/^\d+人赞过$/)
  const before = likers.textContent

  fireEvent.click(own(page, '点赞'))
  // Works only because the label changes at once, before the server has answered. This tap
  // therefore falls into the time when the like is still on its way.
  fireEvent.click(own(page, '取消点赞'))
  await expect.poll(() => likers.textContent).toMatch(/^你和其他\d+人赞过$/)
  const likes = () => titles(host).filter(title => title.includes('/like'))
  // Exactly one entry: the tap in between sent no request of its own.
  await expect.poll(likes).toHaveLength(1)
  // The bar takes the next tap when the first is answered.
  await expect.poll(() => own(page, '取消点赞')).toBeTruthy()

  passTime(500)
  fireEvent.click(own(page, '取消点赞'))
  // The whole text has to return, so the number must neither drift nor keep the member in it.
  await expect.poll(() => likers.textContent).toBe(before)
})

test('who likes a post before their own card is here gets a face among the likers when it comes', async () => {
  // Does nothing until the card is requested; then it is replaced by the function that lets the
  // held reply through.
  let bringCard = () => {}
  const { host, ...page } = await openPage('FeedDetailPage?id=52101', {
    answer: (path, reply) =>
      path.includes('/mycard') ? new Promise(resolve => (bringCard = () => resolve(reply))) : reply,
  })
  const likers = await page.findByText(/^\d+人赞过$/)
  fireEvent.click(own(page, '点赞'))
  await expect.poll(() => likers.textContent).toMatch(/^你和其他/)
  const face = () => likers.parentElement?.querySelector('img')?.src
  // Checked before the card is released, so that the face found afterwards can only have come with
  // it.
  expect(face()).not.toContain(`avatar/${host.member.u}`)
  bringCard()
  await expect.poll(face).toContain(`avatar/${host.member.u}`)
})

test('a like that the server refuses is taken back: on the bar, among the likers and their kinds', async () => {
  const refusal = { result: 'error', error_msg: '操作太频繁' }
  const page = await openPage('FeedDetailPage?id=52101', {
    // Only the like is refused. The other requests keep their normal replies, or the page would
    // have no likers to compare.
    answer: (path, reply) => (path.includes('v5/like') ? refusal : reply),
  })
  const likers = await page.findByText(/^\d+人赞过$/)
  // The markup of the parent takes in faces and kinds beside the text. Looking for the button by
  // 点赞 also demands that its label has turned back.
  const shown = () => [likers.parentElement?.innerHTML, own(page, '点赞').textContent]
  const before = shown()

  fireEvent.click(own(page, '点赞'))
  await page.findByText(/^你和其他\d+人赞过$/)
  await expect.poll(() => page.host.overlays.toast?.text).toBe(refusal.error_msg)
  await expect.poll(shown).toEqual(before)
})

test('a like draws the action bar and the likers, and not the post', async () => {
  const page = await openPage('FeedDetailPage?id=52101')
  await page.findByText(/人赞过$/)
  const drawn = await countRenders(() => fireEvent.click(own(page, '点赞')))
  expect(Object.keys(drawn)).toEqual(expect.arrayContaining(['FeedActionBarClassic', 'LikeListBlock']))
  // The pattern picks out parts that would betray a redrawn post. Exactly one `Words` is expected
  // among them; a second name in the list means that more is drawn than the like needs.
  expect(Object.keys(drawn).filter(name => /Words$|Gift|Header|TitleBar|Media/.test(name))).toEqual(['Words'])
})

test('a deleted post says so, leaves the lists and closes its page', async () => {
  // A plain page lies underneath, so the detail page has something to close onto. One page left at
  // the end means that only this one remains.
  const { host, openTop } = await openPage(<Text>上一页</Text>)
  host.open('FeedDetailPage?id=1')
  const { findByText, queryByText } = await openTop()
  await findByText('该动态已被删除')
  // Asking again cannot bring back a deleted post, so no retry is offered.
  expect(queryByText('点击重试')).toBeNull()
  expect(host.overlays.toast?.text).toBe('该动态已被删除')
  expect(titles(host)).toContain('feed_deleted')
  await expect.poll(() => host.pages.pages).toHaveLength(1)
})

test('who has left a post before it turns out to be deleted hears nothing of it', async () => {
  let release = () => {}
  // Holds the header's reply until `release` is called, which here happens after the page has been
  // closed.
  const held = new Promise<void>(resolve => (release = resolve))
  const { host, openTop } = await openPage(<Text>上一页</Text>, {
    answer: (path, reply) => (path.includes('detail_header') ? held.then(() => reply) : reply),
  })
  host.open('FeedDetailPage?id=1')
  await openTop()
  act(() => host.pages.close())
  release()
  // The logged event proves that the late reply was dealt with. Only then, and once the host has
  // come to rest, does a missing toast mean anything.
  await expect.poll(() => titles(host)).toContain('feed_deleted')
  await hostRests()
  expect(titles(host)).not.toContain('toast')
})

test('what did not come can be asked for again: the post, its comments and the proposed ones', async () => {
  let fails = true
  const failure = { result: 'error', error_code: 500, error_msg: '服务开小差了' }
  const { host, ...page } = await openPage('FeedDetailPage?id=51301', {
    // `fails` is read at each request, so setting it to false lets the retry succeed without
    // opening the page anew.
    answer: (_, reply) => (fails ? failure : reply),
  })
  await page.findByText('服务开小差了')
  fails = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('从搬货到管十一个仓，我只学会了一件事')
  await page.findByText(/^评论 \d+$/)
  await page.findAllByText(/^@AI小栖 /)
  // The page said it, and nobody else.
  expect(titles(host)).not.toContain('toast')
})

test('a post that is shown from a copy is recorded with its list and its type, which comes with the reply', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText(/^评论/)
  fireEvent.click(comment as HTMLElement)
  await feed.openTop()
  const shown = () => feed.host.log.entries.filter(({ title }) => title === 'feed_refresh_feedshow')
  // An array in `toMatchObject` must also match in length, so this demands a single record: not
  // one for the copy and another for the reply.
  await expect
    .poll(() => shown().map(({ detail }) => detail))
    .toMatchObject([{ feed_type: 'feed', tab: 'feeddetail', fr_category: 'home', fr_tab: 'feed_main_list' }])
})

test('under the copy of a post, what did not come can be asked for again', async () => {
  let fails = true
  const feed = await openPage('MainFeedListV7', {
    // Limited to `feed_detail` paths: the feed itself has to load, or there would be no card to
    // open the post from.
    answer: (path, reply) => (fails && path.includes('feed_detail') ? { result: 'error', error_code: 500 } : reply),
  })
  const [comment] = await feed.findAllByLabelText(/^评论/)
  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  const retry = await post.findByText('加载失败，点击重试')
  fails = false
  fireEvent.click(retry)
  await post.findByText(/^评论 \d+$/)
  await post.findByText(/人赞过$/)
  await expect.poll(() => post.queryByText('加载失败，点击重试')).toBeNull()
})

test('the menu collects the post, and then offers the opposite', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51301')
  await page.findByText(/人赞过$/)
  // The second round finds its entry only if the menu is fetched again after the post was
  // collected.
  for (const [entry, toast] of [
    ['收藏', '收藏成功'],
    ['移除收藏', '已移除收藏'],
  ] as const) {
    fireEvent.click(page.getByLabelText('更多'))
    fireEvent.click(await page.findByText(entry))
    await expect.poll(() => host.overlays.toast?.text).toBe(toast)
    // Waits until the sheet has gone, so that the next round does not find an entry of the old
    // one.
    await expect.poll(() => page.queryByText(entry)).toBeNull()
  }
})

test('on a slow network the menu opens at once, and a share shows that it is on its way', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51301')
  await page.findByText(/人赞过$/)
  // Slowed down only after the page has loaded, so the delay meets just the menu and the share.
  host.switches.mood = 'late'
  fireEvent.click(page.getByLabelText('更多'))
  await page.findByText('更多')
  fireEvent.click(page.getByLabelText('分享给微信好友'))
  await expect.poll(() => host.overlays.progress).toBeTruthy()
})

test('a reason in the menu is thanked for in the words of its group, and a report is no reason', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51301')
  await page.findByText(/人赞过$/)
  const choose = async (entry: string) => {
    fireEvent.click(page.getByLabelText('更多'))
    fireEvent.click(await page.findByText(entry))
    await expect.poll(() => page.queryByText(entry)).toBeNull()
  }
  await choose('就是不感兴趣')
  await expect.poll(() => host.overlays.toast?.text).toBe('好的，以后少给你看')
  await choose('举报')
  await expect.poll(() => host.pages.pages).toHaveLength(2)
  const sent = host.log.entries.filter(({ title }) => title.endsWith('/unwill'))
  // The body is form-encoded, and its `reason` field holds JSON in turn, hence the two steps of
  // parsing.
  const reasons = sent.map(({ detail }) => new URLSearchParams((detail as { body: string }).body).get('reason') ?? '')
  // Compares the complete list: a report sent as a reason would add a second element and fail
  // here.
  expect(reasons.map(reason => JSON.parse(reason))).toEqual([[{ text: '就是不感兴趣', type: 50, extra: '' }]])
})

test('the share panel offers the circles that the post may go to, and counts a copied link', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51303')
  const share = await page.findByLabelText(/^分享( |$)/)
  fireEvent.click(share)
  await page.findByText('生成分享图')
  expect(page.queryByText('同事圈')).toBeNull()
  // The button's text is read as a number: from 4, one copied link must lead to 5.
  const before = Number(share.textContent)
  fireEvent.click(page.getByText('复制链接'))
  await expect.poll(() => Number(share.textContent)).toBe(before + 1)
  fireEvent.click(share)
  await page.findByText('复制链接')
})

test('the likers lead to all of them', async () => {
  const page = await openPage('FeedDetailPage?id=51301')
  fireEvent.click(await page.findByText(/人赞过$/))
  const likers = await page.openTop()
  await likers.findByText('彭子墨')
})

test('a vote shows its results', async () => {
  const page = await openPage('FeedDetailPage?id=51310')
  fireEvent.click(await page.findByText('做不了。'))
  await page.findAllByText(/%$/)
})

test('a gift names its giver', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51303')
  fireEvent.click(await page.findByText('送礼物'))
  await choose(host, '一杯咖啡，背包有 8 件')
  await page.findByText('1 份礼物')
})

// The third row shows that the value of `keyboard` counts and not its presence: 1 keeps the gifts
// shut, 0 does not.
test.each([
  ['gift_panel=hot&gift_id=3', true],
  ['gift_panel=hot&keyboard=1', false],
  ['gift_panel=hot&keyboard=0', true],
])('a route with %s opens the gifts: %s', async (query, opens) => {
  const { host, ...page } = await openPage(`FeedDetailPage?id=51303&${query}`)
  await page.findByText(/人赞过$/)
  // Waiting for this request gives the page time to act first; otherwise the row that expects no
  // gifts would pass too early.
  await expect.poll(() => titles(host)).toContain('POST /open/feed/v6/add_visitor')
  expect(titles(host).includes('feed_detail_autogift')).toBe(opens)
})

const unverified = '该内容由「未经身份认证」的用户发布，请谨慎参考'

test.each([
  ['51502', unverified],
  ['51402', '文中数据为作者个人统计，请谨慎参考'],
])('readers of the post %s are warned', async (id, notice) => {
  const page = await openPage(`FeedDetailPage?id=${id}`)
  await page.findByText(notice)
})

test('the author is followed from the post, and the button follows other pages', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=52004')
  fireEvent.click(await page.findByText('关注'))
  await page.findByText('已关注')
  act(() => {
    // Stands for another page that reports an unfollow. The message travels as a JSON string
    // inside `data`, and `followed: 0` must bring the button back to 关注.
    const data = { tag: 'cube_follow_status_change', cue_id: 1028, followed: 0 }
    DeviceEventEmitter.emit('action.to.webview', { data: JSON.stringify({ action: 'broadcast_to_content', data }) })
  })
  await page.findByText('关注')
})

test('a like in the picture viewer shows on the page', async () => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51303')
  fireEvent.click(await page.findByLabelText(/^图片1/))
  const viewer = () => host.overlays.shown.find(shown => shown.kind === 'images')
  // The viewer can be shown before its actions are there, so the poll waits for the actions and
  // not just for the viewer.
  await expect.poll(() => viewer()?.actions).toBeTruthy()
  await viewer()?.actions?.like()
  await page.findByLabelText(/^取消点赞/)
  await page.findByText(/^你和/)
})

test('what the member does not want to see leaves the feed below', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText(/^评论/)
  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  await post.findByText(/人赞过$/)
  const title = '从搬货到管十一个仓，我只学会了一件事'
  // Makes sure that the card was in the feed to begin with, as its absence is the proof later on.
  expect(feed.queryByText(title)).not.toBeNull()

  fireEvent.click(own(post, '不感兴趣'))
  fireEvent.click(await post.findByText('不想看这个话题'))
  fireEvent.click(await post.findByText('求职焦虑'))
  await expect.poll(() => feed.queryByText(title)).toBeNull()
  expect(feed.host.overlays.toast?.text).toBe('好的，少给你看这个话题')
})

// The second reply succeeds and holds a slot, but at position 1, while the header draws slots at
// position 0 only.
test.each([
  ['do not come', { result: 'error', error_code: 500, error_msg: '服务开小差了' }],
  ['stand elsewhere', { result: 'ok', resourceSlots: [{ styleName: 'hot_posts', bizData: {} }], pos: 1 }],
])('a post whose offers %s is as it is without them', async (_case, slots) => {
  const { host, ...page } = await openPage('FeedDetailPage?id=51302', {
    answer: (path, reply) => (path.includes('content_slots') ? slots : reply),
  })
  await page.findByText(/人赞过$/)
  await expect.poll(() => titles(host)).toContain('GET /open/resource/content_slots')
  // Checks the toast as well: offers that fail to load must not trouble the reader with a message.
  expect([page.queryByText('查看完整榜单'), host.overlays.toast?.text]).toEqual([null, undefined])
})

test('an own post is deleted from its page: page and cards go', async () => {
  // Laid over the header's reply below, so that the post counts as the member's own and offers 删除.
  const own = { config: { can_delete: 1, show_action_bar: 1 } }
  const feed = await openPage('MainFeedListV7', {
    answer: (path, reply) => {
      if (path.includes('v5/del')) return { result: 'ok' }
      // `Object` turns any reply, even null, into something that can be taken apart. Only the
      // header's reply is changed; the rest pass through.
      const { feed } = Object(reply)
      return path.includes('detail_header') ? { ...Object(reply), feed: { ...feed, ...own } } : reply
    },
  })
  const [comment] = await feed.findAllByLabelText(/^评论/)
  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  fireEvent.click(await post.findByLabelText('删除'))
  await choose(feed.host, '确定')
  await expect.poll(() => feed.queryByText('从搬货到管十一个仓，我只学会了一件事')).toBeNull()
  await expect.poll(() => feed.host.pages.pages).toHaveLength(1)
})
