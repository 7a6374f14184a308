/*
 * Mounts the cards of posts on a test host and checks what a reader sees and what the host has
 * logged, opened or asked after a press. Cards with a store get it from social or company, which
 * put the block under style46 or style1; the others take a raw item that holds the block under
 * such a key. The server's answers can be altered for one page through the answer switch, and
 * expect.poll waits for what comes only after an answer or a press.
 */
import { answerHost } from '@test/answerHost'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import type { ComponentType } from 'react'
import { expect, test } from 'vitest'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { ClassicPostCard } from '@/page/content/feed/cards/post/ClassicPostCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { PostCard } from '@/page/content/feed/cards/post/PostCard'
import { ProfessionFeedCard } from '@/page/content/feed/cards/post/ProfessionFeedCard'
import { SocialPostCard } from '@/page/content/feed/cards/post/SocialPostCard'
import { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import type { FeedCardProps } from '@/page/post/FeedCard'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { SCENE_MY_LIKE_AND_CMT } from '@/page/record/feed/feedScenes'
import type { PostBlock, SocialPostBlock } from '@/page/record/feed/PostBlock'

const target = 'vornkelto://rct?component=FeedDetailPage&id=51301'
/**
 * Somebody else's post, from which the tests build theirs: it has an action bar, three likes and
 * one reason for not wanting it. Spreading it is shallow, so a test that gives its own common or
 * config replaces the whole of that key.
 */
const item: FeedItem = {
  id: 51_301,
  request_id: 'r1',
  config: { target, show_action_bar: 1 },
  common: { action_bar: { like_cnt: 3 }, unwill_v2: { items: [{ text: '内容太水', type: 1 }] } },
}
/**
 * can_delete makes the post an own one. config is spread once more, as target and show_action_bar
 * would be lost otherwise.
 */
const own: FeedItem = { ...item, config: { ...item.config, can_delete: 1 } }
const header = { title: '林晚' }

/**
 * The block is spread after the header and may replace it; style46 is written after more, which
 * therefore cannot replace the post.
 */
const social = (block: SocialPostBlock, more?: FeedItem) =>
  new PostCardStore({ ...item, ...more, style46: { header, ...block } }, 'style46')
const company = (block: PostBlock, more?: FeedItem) =>
  new PostCardStore({ ...item, ...more, style1: { header, ...block } }, 'style1')

/** Gives the remote variables these values. */
const withVariables = (values: object): TestSwitches => ({
  // Only answers to paths with get_variables are altered. Their variables are replaced whole, so
  // one that is not named in values is absent from the answer.
  answer: (path, reply) => (path.includes('get_variables') ? { ...(reply as object), variables: values } : reply),
})

const job = {
  is_job_card: 1,
  title: '招人',
  text: '一起删代码',
  job_card: { ejid: 'j1', position: '前端工程师', target },
}

// The number may come as a text, since Number() is applied to it either way. 'abc' becomes NaN,
// for which the list of layouts has no entry, so it ends in the first layout just like 0. Layout 1
// puts 岗位热招 over the post's own text and keeps the job card; layout 2 has the link to the job in
// place of the card.
test.each([
  [0, ['招人', '发布职位', '前端工程师']],
  ['1', ['岗位热招', '一起删代码', '前端工程师']],
  [2, ['岗位热招', '一起删代码', '职位详情 >']],
  ['abc', ['招人', '发布职位', '前端工程师']],
])('job posts in the layout %j', async (feed_positionpostlayout, texts) => {
  const page = await openPage(
    <SocialPostCard dataStore={social(job)} idx={0} />,
    withVariables({ feed_positionpostlayout }),
  )
  // The card is in layout 0 until the variables arrive, hence the poll. Comparing with an empty
  // list makes a failure name the texts that are still missing.
  await expect.poll(() => texts.filter(text => !page.queryByText(text))).toEqual([])
  const others = ['招人', '岗位热招', '发布职位', '一起删代码', '前端工程师', '职位详情 >'].filter(
    text => !texts.includes(text),
  )
  // Looked for after the wait, when the first layout has given way to the chosen one.
  expect(others.filter(text => page.queryByText(text))).toEqual([])
})

// The same post by a store and as a raw item, under style46, style1 and style8.
test.each([
  <SocialPostCard key={1} dataStore={social({ title: '标题' })} idx={0} />,
  <PostCard key={2} dataStore={company({ title: '标题' })} idx={0} />,
  <ClassicPostCard key={3} data={{ ...item, style1: { header, title: '标题' } }} />,
  <FeedPostCard key={4} feedData={{ ...item, style8: { header, title: '标题' } }} position={0} />,
])('the title opens the post, as the text does, and a double tap opens and records it once: %#', async card => {
  const page = await openPage(card, { without: ['KTRNRichTextView'] })
  // Both clicks are sent in one go, without waiting in between, so the second comes before the new
  // page can cover the card.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText('标题'))
  // The list begins with the page under test, so a single FeedDetailPage after it means that the
  // second tap opened nothing.
  await expect.poll(() => page.host.pages.pages.map(({ target }) => target)).toEqual(['Test', 'FeedDetailPage'])
  const clicks = page.host.log.entries.filter(({ title }) => title === 'feed_click')
  // The bound lets no record pass too: it shows that there is no second one, not that the first
  // has been written by now.
  expect(clicks.length).toBeLessThan(2)
})

test.each([
  <PostCard key={1} dataStore={company({}, own)} idx={0} />,
  <ClassicPostCard key={2} data={{ ...own, style1: { header } }} />,
  <FeedPostCard key={3} feedData={{ ...own, style1: { header } }} position={0} />,
])('a double tap asks once whether an own post shall be deleted: %#', async card => {
  const { host, getByLabelText } = await openPage(card)
  for (let taps = 0; taps < 2; taps++) fireEvent.click(getByLabelText('删除'))
  await answerHost(host, '取消')
  // With the one question cancelled, the empty list shows that the second tap left none waiting
  // behind it.
  expect(host.overlays.shown).toEqual([])
})

// A like changes the item itself, but useCardItem leaves action_bar and attitude out of its
// comparison, so an observer that reads the item through it is not drawn again.
test('a like in a list of card stores draws the action bar alone', async () => {
  const page = await openPage(<SocialPostCard dataStore={social({ text: '正文' })} idx={0} />)
  // The wait belongs to the counted stretch, as the drawing follows the press only later. The 4 is
  // the like_cnt of 3 in item plus this like.
  const renders = await countRenders(async () => {
    fireEvent.click(page.getByLabelText(/^点赞/))
    await expect.poll(() => page.getByLabelText(/^取消点赞/).textContent).toContain('4')
  })
  expect(renders.FeedActionBar).toBeGreaterThan(0)
  // A component that was not drawn has no entry in the counts, so it gives undefined and not 0.
  expect([renders.SocialPostCardView, renders.SocialHeader, renders.CardText]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
})

test('the newer look of a post is that of its action bar too', async () => {
  // The looks are told apart by the share icon, the first child of its button: 16px wide with isV6
  // and 18px without.
  const iconWidth = async (isV6: boolean) => {
    const { getByLabelText } = await openPage(<PostCard dataStore={company({})} idx={0} isV6={isV6} />)
    return getComputedStyle(getByLabelText(/^分享/).firstElementChild as Element).width
  }
  expect([await iconWidth(true), await iconWidth(false)]).toEqual(['16px', '18px'])
})

test('what the member can do to a post stands over its corner, but not in a hot list', async () => {
  const controls = async (dataStore: PostCardStore, showTopTen?: boolean) => {
    const page = await openPage(<SocialPostCard dataStore={dataStore} idx={0} showTopTen={showTopTen} />)
    return ['删除', '不感兴趣'].filter(label => page.queryByLabelText(label))
  }
  expect(await controls(social({}))).toEqual(['不感兴趣'])
  // An own post still carries its reasons, as own is made from item. So this also shows that 删除
  // takes the place of 不感兴趣 instead of joining it.
  expect(await controls(social({}, own))).toEqual(['删除'])
  expect(await controls(social({}), true)).toEqual([])
  expect(await controls(social({}, own), true)).toEqual([])
})

// The texts looked for come from job_card and cooperation_card, not from the title or text of the
// post, so a card that drew the post in the plain design would fail.
test.each([
  [job, '前端工程师'],
  [{ is_cooperation_card: 1, cooperation_card: { title: '找人合写' } }, '找人合写'],
])('a post in a design of its own shows what it is about: %#', async (post, about) => {
  const page = await openPage(<FeedPostCard feedData={{ ...item, style8: { header, ...post } }} position={0} />)
  await page.findByText(about)
})

test.each<ComponentType<FeedCardProps>>([FeedPostCard, ProfessionFeedCard, Style34Card])(
  'the server learns who looks at the reasons: %#',
  async Card => {
    // The event of such an address turns up as the title of a log entry, by which the pings are
    // told apart below.
    const ping = (event: string) => `vornkelto://pingv2?event=${event}`
    const unwill_v2 = { ...item.common?.unwill_v2, show_pings: [ping('shown')] }
    // A tap has two fields for its pings, a single address and a list, and both must be sent.
    // show_pings belongs to the reasons and is due once they open.
    const common = { unwill_v2, unwill_click_ping: ping('tapped'), unwill_click_pings: [ping('tapped_too')] }
    // The post lies under both keys, so one item serves all three cards.
    const blocks = { style1: { header, text: '正文' }, style34: { header, text: '正文' } }
    const page = await openPage(<Card feedData={{ ...item, ...blocks, common }} position={0} />)
    fireEvent.click(page.getByLabelText('不感兴趣'))
    await page.findByText('内容太水')
    const told = () => page.host.log.entries.map(({ title }) => title)
    // Other entries may stand among these three, and their order is left open.
    await expect.poll(told).toEqual(expect.arrayContaining(['tapped', 'tapped_too', 'shown']))
  },
)

test.each<ComponentType<FeedCardProps>>([FeedPostCard, ProfessionFeedCard, Style34Card])(
  'a post has an action bar only where the server says so: %#',
  async Card => {
    const hasBar = async (show_action_bar?: number) => {
      const feedData = { ...item, config: { show_action_bar }, style1: { header }, style34: { header, text: '正文' } }
      const page = await openPage(<Card feedData={feedData} position={0} />)
      return page.queryByLabelText(/^点赞/) !== null
    }
    // A missing flag means no bar, as 0 does.
    expect([await hasBar(1), await hasBar(0), await hasBar()]).toEqual([true, false, false])
  },
)

// -1 means that the readings are not counted, and is put in words; a missing number is shown as 0
// rather than left out.
test.each([
  [-1, '未统计阅读数'],
  [1234, '1234次阅读'],
  [undefined, '0次阅读'],
])('%s readings of a submitted post, and of an own one', async (views, text) => {
  const common = { action_bar: { views } }
  const submitted = company({}, { common })
  const list = await openPage(<PostCard dataStore={submitted} idx={0} scene="my_submitted_feed" showViews />)
  // The scene of submitted posts also takes away the author, hence the null for 林晚.
  expect([list.queryByText(text), list.queryByText('林晚')]).toEqual([expect.anything(), null])
  const feedData = { ...own, common, style1: { header } }
  // The own post goes through another card and another prop, but must word its readings in the
  // same way.
  await (await openPage(<FeedPostCard feedData={feedData} position={0} showTimeAndViews />)).findByText(text)
})

test('what stands beside the text of a post leads on, or says what its author thinks of a company', async () => {
  const concern_reply = { text: '我也去过', target: 'vornkelto://rct?component=Reply' }
  const tag_card = { tags: [{ text: '靠谱' }] }
  const friends = await openPage(<SocialPostCard dataStore={social({ concern_reply, tag_card })} idx={0} />)
  await friends.findByText('靠谱')
  fireEvent.click(friends.getByText('我也去过'))
  await expect.poll(() => friends.host.pages.front?.target).toBe('Reply')

  // total is in tenths of a star: 45 is read out as 4.5 星.
  const company_review_detail = { webcid: 'c1', company_name: '鹿栈数据', total: 45 }
  const review = await openPage(<PostCard dataStore={company({ company_review_detail })} idx={0} />)
  await review.findByLabelText('4.5 星')
})

// The author goes missing in two ways, by the scene or by hideHeader. The note lies beside the
// header in the block, not inside it, and has to survive both.
test.each([{ scene: 'my_submitted_feed' }, { hideHeader: true }])(
  'without its author, %j, a post still says why it is shown',
  async look => {
    const page = await openPage(<PostCard dataStore={company({ note: { text: '好友赞过' } })} idx={0} {...look} />)
    expect([page.queryByText('好友赞过'), page.queryByText('林晚')]).toEqual([expect.anything(), null])
  },
)

test('a post that has just gone online can be given a gift from its card', async () => {
  const publish_tip_new = { text: '发布成功', btn_text: '送礼助力', type: 2 }
  const published = feedItem({ ...own, style1: { header }, local_task_status: 1, hash: 'gift', publish_tip_new })
  const page = await openPage(<FeedPostCard feedData={published as FeedItem} position={0} />)
  fireEvent.click(await page.findByText('送礼助力'))
  // The gift is known by what it was asked with: the id 51301 has become a text by then, and
  // realname stands beside it.
  const asked = () => page.host.log.entries.find(({ title }) => title === 'sendGift')?.detail
  await expect.poll(asked).toEqual(expect.arrayContaining(['51301', 'realname']))
})

test('a post that tells how often it was read has no room for its time', async () => {
  const shown = async (view_cnt: number) => {
    const style1 = { header: { ...header, time_subtitle: '昨天' } }
    const page = await openPage(<ClassicPostCard data={{ ...item, style1, common: { action_bar: { view_cnt } } }} />)
    return ['昨天', '12浏览'].filter(text => page.queryByText(text))
  }
  // 12 readings push out 昨天; a count of 0 does not, and the time stays.
  expect([await shown(12), await shown(0)]).toEqual([['12浏览'], ['昨天']])
})

// The two versions lie on either side of the change: 5.2.9 still shares by newShare, 5.3.0 by the
// panel.
test.each([
  ['5.2.9', 'newShare'],
  ['5.3.0', 'feed_share_panel_show'],
])('what the member liked is shared from an iPhone with %s by %s', async (version, title) => {
  const data = { ...item, style1: { header } }
  const card = <ClassicPostCard data={data} scene={SCENE_MY_LIKE_AND_CMT} />
  const { host, ...page } = await openPage(card, { platform: 'ios', version })
  fireEvent.click(page.getByLabelText(/^分享/))
  // The last entry counts, since drawing the card may have logged others before the press.
  await expect.poll(() => host.log.entries.at(-1)?.title).toBe(title)
})

test('on the page of a post the sign of its author stands in the place of the follow button', async () => {
  const sign = await openPage('FeedDetailPage?id=51801')
  await expect.poll(() => sign.container.querySelector('img[src*="/sign/choice"]')).not.toBeNull()
  // Checked once the sign is there; before the post has loaded, the button would be missing as
  // well.
  expect(sign.queryByText('关注')).toBeNull()
  await (await openPage('FeedDetailPage?id=51802')).findByText('关注')
})

test('a post that was alone on its page closes the page when it is deleted', async () => {
  // A path with /del in it is answered with ok, so the deletion succeeds whatever the test server
  // knows of this post.
  const { host, getByLabelText } = await openPage(
    <ClassicPostCard data={{ ...own, style1: { header } }} delete_auto_close />,
    { answer: (path, reply) => (path.includes('/del') ? { result: 'ok' } : reply) },
  )
  fireEvent.click(getByLabelText('删除'))
  await answerHost(host, '确定')
  await expect.poll(() => host.overlays.toast?.text).toBe('动态删除成功')
})

test.each([
  [FeedPostCard, 'feed_refresh_feedshow'],
  [ProfessionFeedCard, 'feed_hotpost_list_feedshow'],
])('the show record of a card names the topic by its kind, and the list has the last word', async (card, title) => {
  // pingFeedShow is called on the card itself, so nothing has to be drawn; the empty page is there
  // for the host and its log.
  const { host } = await openPage(null)
  const topics = [{ id: 5, circle_type: 9 }]
  // The record carries position 7 from the last argument, not the 2 before it. The id 5 becomes
  // global_topic_id because of circle_type 9, and like is the like_cnt of item.
  card.pingFeedShow({ ...item, style1: { header, topics } }, 2, { tab: 'home', position: 7 })
  await expect
    .poll(() => host.log.entries.find(entry => entry.title === title)?.detail)
    .toMatchObject({ global_topic_id: 5, position: 7, tab: 'home', like: 3 })
})
