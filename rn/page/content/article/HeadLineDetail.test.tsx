/*
 * Tests the article page together with the pages around it: the page of all comments, lists with a
 * card of the article, and the page that lies beneath. News reach the page as host events, replies
 * are replaced by `answer`, and the host's log tells what was requested or recorded. Much of it
 * concerns counts that must stay right when news come twice, in reverse or late. The helpers on
 * top open a page, wait until it is usable and carry out whole gestures.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { openRNPage } from '@/core/navigation/openSchema'

const long = 'HeadLineDetail?fid=53901&fr=feed'
const column = 'HeadLineDetail?fid=53903'
const ownColumn = 53904

async function openArticle(route: string, switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  const page = await openPage(route, switches)
  // Waits for both the title of the comments and the identity label, so that tests do not tap a
  // page that is still loading.
  await page.findByText('全部评论')
  await page.findByLabelText(/^评论身份/)
  return page
}

/** A page that lies under the article takes the screen when that closes. */
async function openAbove(fid: number, switches?: TestSwitches) {
  const below = await openPage('ProfileFeedList?uid=1001', switches)
  // Opened through the app's own navigation and not directly, so the article has a page beneath it
  // to which it can return.
  openRNPage(null, 'HeadLineDetail', { fid })
  return below.openTop()
}

/**
 * Counts log entries whose title contains the text; this covers requests as well as tracking
 * events.
 */
const asked = ({ host }: OpenedPage, path: string) =>
  host.log.entries.filter(({ title }) => title.includes(path)).length
/**
 * The label can occur in several places on the page; the last one in the document is taken.
 */
const button = (page: OpenedPage, name: '赞' | '评论') =>
  page.getAllByLabelText(new RegExp(`^${name}`)).at(-1) as HTMLElement
/**
 * An empty label reads as 0, since Number('') is 0. Tests therefore poll for the expected number
 * and do not read it once.
 */
const countOf = (page: OpenedPage) => Number(button(page, '评论').textContent)

async function write(page: OpenedPage, text: string) {
  // The prompt of the input has several wordings, and any of them opens the keyboard board.
  fireEvent.click(await page.findByText(/友善发言|栖友一场|发言更安全/))
  fireEvent.change(await page.findByRole('textbox', { name: '评论' }), { target: { value: text } })
  fireEvent.click(page.getByRole('button', { name: '发送' }))
  // Returns once the text is on the page, so that a count read afterwards belongs to a comment
  // that has been sent.
  await page.findByText(text)
}

async function choose(page: OpenedPage, text: string, item: string) {
  const pressed = page.getByText(text)
  // A long press: the button stays down until the menu has opened and is released before the item
  // is chosen. Releasing at once would be a plain tap.
  fireEvent.mouseDown(pressed, { button: 0 })
  const chosen = await page.findByText(item)
  fireEvent.mouseUp(pressed)
  fireEvent.click(chosen)
}

test('an open article asks for each thing once', async () => {
  const page = await openArticle(long)
  await expect.poll(() => countOf(page)).toBe(61)
  // The comments are there by now, so a second request made by another part of the page would show
  // up as a 2.
  for (const path of ['article/detail', 'extra_info', 'feed_detail_comment', 'adshow'])
    expect(asked(page, path)).toBe(1)
})

test('a deleted article only leads back', async () => {
  const page = await openAbove(1)
  await page.findByText('非常抱歉，原文已被删除')
  expect(page.queryByText('点击重试')).toBeNull()
  fireEvent.click(page.getByText('返回'))
  await expect.poll(() => page.host.pages.front?.target).toBe('ProfileFeedList')
})

// Runs the same story with news delivered once, twice and in reverse; the numbers must come out
// the same each time.
test.each(['normal', 'twice', 'reversed'] as const)(
  'texts and count agree with the page of all comments: news travel %s',
  async broadcasts => {
    const page = await openArticle(long, { broadcasts })
    await expect.poll(() => countOf(page)).toBe(61)
    await write(page, '在文章里写的')
    await expect.poll(() => countOf(page)).toBe(62)

    // Both pages are open from here on. The count goes 61, 62 after writing on the article, 63
    // after writing on the other page, and back to 62 after the deletion, and each page has to
    // learn what the other did.
    fireEvent.click(page.getByText(/^查看全部\d*条评论/))
    const all = await page.openTop()
    await all.findByText('62条评论')
    await write(all, '在评论页写的')
    await all.findByText('63条评论')
    await page.findByText('在评论页写的')
    await expect.poll(() => countOf(page)).toBe(63)

    await choose(page, '在文章里写的', '删除')
    await answerHost(page.host, '确定')
    await all.findByText('62条评论')
    await expect.poll(() => countOf(page)).toBe(62)
    expect(page.queryByText('在文章里写的')).toBeNull()
  },
)

test('the count agrees with what others write, answer and delete, in whatever order one hears of it', async () => {
  const page = await openArticle(column)
  await expect.poll(() => countOf(page)).toBe(3)
  const fid = 53903
  // The count that the page should show, kept by the test itself. It starts at the 3 comments that
  // the column has.
  let n = 3
  let lastId = 900
  // Comments written during the test, each with its number of answers. Further answers and
  // deletions apply to the latest one.
  const written = new Map<number, number>()

  // Makes one event happen: it updates the expected count and returns the news of it. An answer or
  // a deletion has no target while nothing is written, and then counts as a new comment.
  const happen = (what: string): object => {
    const [id, answers] = [...written].at(-1) ?? []
    lastId += 1
    const comment = { id: lastId, t: '字', u: { id: 1004, name: '贺知遥' } }
    if (what === 'delete' && id !== undefined && answers !== undefined) {
      written.delete(id)
      // A comment takes its answers along: one with 2 answers lowers the count by 3.
      n -= 1 + answers
      return { tag: 'feed_comment_lv1_changed', fid, type: 2, cid: id, comment: { id, n: answers }, state: 1 }
    }
    n += 1
    if (what === 'answer' && id !== undefined && answers !== undefined) {
      // Setting a key that exists keeps its place in the Map, so this comment stays the latest.
      written.set(id, answers + 1)
      return { tag: 'feed_comment_lv2_changed', fid, type: 1, cid_lv1: id, comment }
    }
    written.set(lastId, 0)
    return { tag: 'feed_comment_add', fid, comment }
  }
  const events = fc.constantFrom('write', 'answer', 'delete')
  // Tells the page of one event in a random way: with or without the total, in either order, once
  // or twice. The count has to be right after every single event, not just at the end.
  const tell = async (what: string, [isCounted, isReversed, isTwice]: readonly boolean[]) => {
    const news = [happen(what)]
    // Some pages know how many there are, and say so.
    if (isCounted) news.push({ tag: 'feed_action_changed', fid, comment_count: n })
    if (isReversed) news.reverse()
    // The whole batch is repeated, not each item: a and b arrive as a, b, a, b, so old news come
    // after newer ones.
    for (const data of isTwice ? [...news, ...news] : news)
      page.host.raise('action.to.webview', { action: 'broadcast_to_content', data })
    await hostAnswers()
    expect(countOf(page)).toBe(n)
  }
  const ways = fc.tuple(fc.boolean(), fc.boolean(), fc.boolean())
  // Page, count and comments carry over from run to run. Stopping at the first failure avoids
  // shrinking, which would replay events on a state that has moved on.
  await fc.assert(fc.asyncProperty(events, ways, tell), { endOnFailure: true, numRuns: 40 })
})

test('a deleted comment counts with its answers, also where only the hot ones hold it', async () => {
  const comment = { id: 900, t: '字', n: 1 }
  // The comment is put among the hot ones alone, so its removal cannot be noticed from the
  // ordinary list.
  const answer = (path: string, reply: unknown) =>
    path.includes('feed_detail_comment') ? { ...(reply as object), hot_lst: [comment] } : reply
  const page = await openArticle(column, { answer })
  await expect.poll(() => countOf(page)).toBe(3)
  const data = { tag: 'feed_comment_lv2_exit', fid: 53903, comment, state: 1 }
  page.host.raise('action.to.webview', { action: 'broadcast_to_content', data })
  // The comment and its one answer go together: 3 - (1 + 1) = 1.
  await expect.poll(() => countOf(page)).toBe(1)
})

test('a like counts once, however quickly one taps, and not at all when it is refused', async () => {
  const page = await openArticle(column)
  const before = Number(button(page, '赞').textContent)
  // The test does not assume whether the article is liked at the start; the tap adds or takes away
  // accordingly.
  const wasLiked = button(page, '赞').getAttribute('aria-pressed') === 'true'
  const after = before + (wasLiked ? -1 : 1)
  fireEvent.click(button(page, '赞'))
  fireEvent.click(button(page, '赞'))
  await expect.poll(() => Number(button(page, '赞').textContent)).toBe(after)
  // A third tap right after the count has changed must not send a second request either.
  fireEvent.click(button(page, '赞'))
  expect(asked(page, 'like_article')).toBe(1)

  // Lets the pause between two taps go by; otherwise the next tap would be ignored and the refusal
  // not tested.
  passTime(500)
  page.host.switches.mood = 'failing'
  fireEvent.click(button(page, '赞'))
  await expect.poll(() => page.host.overlays.toast?.text).toMatch(/服务开小差/)
  // The refused tap must leave no trace in the count.
  expect(Number(button(page, '赞').textContent)).toBe(after)
})

test('a like and a comment show on the card of the article', async () => {
  await import('@/page/content/comment/input/KeyboardBoard')
  const list = await openPage('ProfileFeedList?uid=1023')
  openRNPage(null, 'HeadLineDetail', { fid: 53901 })
  const page = await list.openTop()
  await expect.poll(() => countOf(page)).toBe(61)
  await list.findByText('1280')
  fireEvent.click(button(page, '赞'))
  // The number goes down because the member already likes this article, so the tap takes the like
  // back.
  await list.findByText('1279')
  await write(page, '从卡片上来的')
  // The card in the list beneath learns of the comment too: 61 becomes 62.
  await list.findByText('62')
})

test('an article is collected once the server says so', async () => {
  const page = await openArticle(long)
  // Waits until the sheet of the previous round has gone and lets time pass before opening it
  // again, so that neither the old sheet nor a tap pause gets in the way.
  const collect = async (item: string) => {
    await expect.poll(() => page.queryByText('分享到')).toBeNull()
    passTime(1000)
    passTime(1000)
    fireEvent.click(page.getByLabelText('更多'))
    fireEvent.click(await page.findByText(item))
  }
  for (const mood of ['failing', 'expired'] as const) {
    page.host.switches.mood = mood
    const before = asked(page, 'collection/add')
    await collect('收藏')
    // Asks for more requests than before and not for an exact number, as the two moods need not
    // lead to the same number of tries.
    await expect.poll(() => asked(page, 'collection/add')).toBeGreaterThan(before)
    await hostAnswers()
    // Checked after the host has answered: a message shown before the server's word would be
    // caught here.
    expect(page.host.overlays.toast?.text).not.toBe('收藏成功')
    // Leftover overlays are closed, so that the next round finds the page free.
    for (const shown of page.host.overlays.shown) page.host.overlays.close(shown)
  }
  page.host.switches.mood = 'normal'
  await collect('收藏')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('收藏成功')
  await collect('移除收藏')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('移除成功')
})

test('what one says about an article is thanked for and counted, from wherever it was opened', async () => {
  let first: unknown
  // The server has it a while later.
  const answer = (path: string, reply: unknown) => {
    if (!path.includes('article/detail')) return reply
    // Keeps the first reply and repeats it for each later request. The server thus goes on saying
    // 3 opinions, and the page must still show 4.
    first ??= reply
    return first
  }
  const page = await openArticle(long, { answer })
  fireEvent.click(page.getByText('3条观点'))
  fireEvent.click(await page.findByText('发表观点'))
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'editor', title: '发表观点' }])
  const [editor] = page.host.overlays.shown
  // Narrows the type, so that onSend is known below, and fails with a clear message if something
  // else is open.
  if (editor?.kind !== 'editor') throw new Error('No editor')
  page.host.overlays.close(editor, () => editor.onSend('地垫最重要'))
  await page.findByText('4条观点')
  expect(page.host.overlays.toast?.text).toBe('发布成功')
  // The page has asked for the article anew, and does so with whatever else is published.
  const reloads = asked(page, 'article/detail')
  page.host.raise('action.to.webview', { action: 'native_publish_success', data: {} })
  await expect.poll(() => asked(page, 'article/detail')).toBeGreaterThan(reloads)
  await hostAnswers()
  // The repeated old reply has arrived by now; the opinion that the member wrote must not vanish
  // from the count or, below, from the list.
  page.getByText('4条观点')
  fireEvent.click(page.getByText('4条观点'))
  await page.findByText('地垫最重要')
})

test('whatever was published, the article is asked for anew, also where the news cannot be read', async () => {
  const page = await openArticle(column)
  const before = asked(page, 'article/detail')
  // The data is a text and not a record. The reload must not depend on reading it.
  page.host.raise('action.to.webview', { action: 'native_publish_success', data: 'no record' })
  await expect.poll(() => asked(page, 'article/detail')).toBe(before + 1)
})

test('of several reloads the latest counts, whichever answer comes first', async () => {
  // Holds back the replies to the reloads, so that the test decides in which order they arrive and
  // which total each one carries.
  const waiting: ((total: number) => void)[] = []
  let isOpen = false
  const answer = (path: string, reply: unknown) =>
    isOpen && path.includes('article/detail')
      ? new Promise(resolve => {
          const { feed, ...rest } = reply as { feed: object }
          waiting.push(total => resolve({ ...rest, feed: { ...feed, feeds: { total } } }))
        })
      : reply
  const page = await openArticle(long, { answer })
  // Set after the page has opened, so that the first load is answered at once and only the reloads
  // are held.
  isOpen = true
  for (const count of [1, 2]) {
    page.host.raise('action.to.webview', { action: 'native_publish_success', data: {} })
    // The second reload starts after the first has been asked for, which makes waiting[0] the
    // older one.
    await expect.poll(() => waiting.length).toBe(count)
  }
  waiting[1]?.(5)
  await page.findByText('5条观点')
  // The older reply comes last with 4. Taking it over would undo the newer 5.
  waiting[0]?.(4)
  await hostAnswers()
  page.getByText('5条观点')
})

test('a comment tells from where the member came to the article', async () => {
  const page = await openAbove(53901)
  await page.findByText('全部评论')
  await write(page, '搬得好')
  // Turns the matching records into text, so the origin can be looked for wherever it is nested.
  const recorded = () => JSON.stringify(page.host.log.entries.filter(({ title }) => title === 'feed_comment_success'))
  await expect.poll(recorded).toContain('"pre_src_page":"profile_feed_list"')
})

test('a double tap on what leads away is recorded once', async () => {
  const page = await openArticle(long)
  const tapTwice = async (button: HTMLElement, event: string) => {
    const before = asked(page, event)
    fireEvent.click(button)
    fireEvent.click(button)
    await expect.poll(() => asked(page, event)).toBeGreaterThan(before)
    // Lets time pass before counting, so that a second record that comes late is seen as well; it
    // also separates this pair of taps from the next.
    passTime(1000)
    expect(asked(page, event)).toBe(before + 1)
  }
  await tapTwice(page.getAllByLabelText('曹小溪头像')[0] as HTMLElement, 'open_schema_v2')
  await tapTwice(page.getAllByLabelText('回复')[0] as HTMLElement, 'feed_feeddetails_comments_click')
  await tapTwice(page.getByText(/^查看全部\d*条评论/), 'headline_header_comment_area_click')
  await tapTwice(button(page, '评论'), 'headline_article_detail_btn_click')
  await tapTwice(page.getByLabelText(/^分享/), 'headline_article_detail_btn_click')
})

async function removeColumn(page: OpenedPage) {
  // The sheet from an earlier try has to be gone, or its entries would be found in place of the
  // new ones.
  await expect.poll(() => page.queryByText('分享到')).toBeNull()
  fireEvent.click(page.getByLabelText('更多'))
  fireEvent.click(await page.findByText('删除'))
  await answerHost(page.host, '确定')
}

test('a deleted column closes, and a refusal keeps it', async () => {
  const page = await openAbove(ownColumn)
  await page.findByText('全部评论')
  page.host.switches.mood = 'failing'
  await removeColumn(page)
  // After the refusal the article stays open, which the second removal below depends on.
  await expect.poll(() => page.host.overlays.toast?.text).toMatch(/服务开小差/)
  page.host.switches.mood = 'normal'
  passTime(1000)
  passTime(1000)
  await removeColumn(page)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('专栏删除成功')
  await expect.poll(() => page.host.pages.front?.target).toBe('ProfileFeedList')
})

test.each(['code', 'error_code'])('a column that is gone already closes too: the server says so as %s', async field => {
  // The field name is computed, so the same refusal comes once with `code` and once with
  // `error_code`.
  const gone = { result: 'error', [field]: 404, error_msg: '专栏不存在' }
  const page = await openAbove(ownColumn, { answer: (path, reply) => (path.includes('feed/v5/del') ? gone : reply) })
  await page.findByText('全部评论')
  await removeColumn(page)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('专栏不存在')
  // The column no longer exists, so the page closes as after a successful deletion, though the
  // reply was an error.
  await expect.poll(() => page.host.pages.front?.target).toBe('ProfileFeedList')
})

test('a like among the comments draws its row and its copy on top, and no text', async () => {
  const page = await openArticle(long)
  const rows = await page.findAllByText('上线那天我接了三百个电话。')
  // The comment appears twice: in the list and in its copy among the top comments.
  expect(rows).toHaveLength(2)
  const drawn = await countRenders(async () => {
    fireEvent.click(page.getAllByText('26')[0] as HTMLElement)
    // Both copies must go from 26 to 27, though just one of them was tapped.
    await expect.poll(() => page.getAllByText('27')).toHaveLength(2)
  })
  // Two draws of ArticleComment are the row and its copy. More would mean that a like redraws
  // other comments; the text and the head must not be drawn at all.
  expect(drawn).toMatchObject({ ArticleComment: 2 })
  expect(drawn).not.toHaveProperty('ArticleWebBody')
  expect(drawn).not.toHaveProperty('ArticleHead')
})

// Passes an opener that takes the replies from the helper, so the page can be opened with damaged
// forms of the article reply.
testDamagedReplies('article/detail', answer => openPage(long, { answer }))
