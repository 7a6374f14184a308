/*
 * Drives the menu and the share button of a post against the test host and reads what came of it
 * there: the front page, the toast, the overlays and the log. Small readers take the page and
 * return one such value, so that a single table can pair a menu entry with its reader and the
 * value expected. Outcomes that follow a tap later are polled.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipDetailMenu } from '@/page/content/anonymous/detail/menu/GossipDetailMenu'
import { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import type { Gossip } from '@/page/record/gossip/Gossip'

type Page = Awaited<ReturnType<typeof openPage>>

const front = ({ host }: Page) => host.pages.front?.target
const toast = ({ host }: Page) => host.overlays.toast?.text
/**
 * Takes the path first, so that `asked('sendGift')` is itself a reader that fits the table. A log
 * title only has to contain the path.
 */
const asked = (path: string) => (page: Page) => page.host.log.entries.some(({ title }) => title.includes(path))

test.each<[string, (page: Page) => unknown, unknown]>([
  ['分享', page => page.queryByText('复制链接') !== null, true],
  ['关注该内容', page => page.queryByText('已关注') !== null, true],
  ['送礼物', asked('sendGift'), true],
  ['小纸条', front, 'NicknameChatRoom'],
  ['删帖公投', toast, '该帖已经发起过公投'],
  ['圈主推荐', toast, '设置成功'],
  ['内容质量差', toast, '好的，以后少给你看'],
  ['实名声明', page => page.host.pages.pages.length, 2],
  ['举报', page => page.host.pages.pages.length, 2],
])('%s, in the menu of a post', async (entry, read, outcome) => {
  // The tap on the menu waits until the referendum is on the page and the menu options have been
  // asked for. Both happen without a tap.
  const page = await openPage('GossipDetailPage?gid=71004&egid=e71004')
  await page.findByText('赞成删帖')
  await expect.poll(() => asked('circle_menu_options')(page)).toBe(true)
  fireEvent.click(page.getByLabelText('更多'))
  fireEvent.click(await page.findByText(entry))
  await expect.poll(() => read(page)).toBe(outcome)
})

test('who may see an own post is changed after a question, and the post stays in its lists', async () => {
  const page = await openPage('GossipDetailPage?gid=71002&egid=e71002')
  fireEvent.click(await page.findByLabelText('更多'))
  fireEvent.click(await page.findByText('仅圈内可见'))
  expect(await answerHost(page.host, '确认')).toMatchObject({ title: '仅圈内可见' })
  await expect.poll(() => toast(page)).toBe('设置成功')
  // The new visibility must not go out as an `unwill_gossip` request: the member has not turned
  // the post away.
  expect(asked('unwill_gossip')(page)).toBe(false)
})

const forColleagues = '仅在职状态确认员工可使用此功能'
const disputed = '该内容存在争议，暂时无法分享'

// The rows fix the order of the reasons as well. The first post is both forbidden and disputed and
// gets the words for colleagues; the second is disputed and answered and gets those of the
// dispute. The last has no `shareable` at all and may be sent.
test.each<[string, Gossip & { forbidShare?: boolean }, string | undefined]>([
  ['looked at from outside', { forbidShare: true, is_company_complaint: 1 }, forColleagues],
  ['that its company disputes and answers', { is_company_complaint: 1, is_company_clar: 1 }, disputed],
  ['that its company answers', { is_company_clar: 1 }, '岗谈已被实名声明，暂时无法分享'],
  ['that may not be shared', { shareable: 0 }, '该内容暂不支持分享'],
  ['of which nothing is said', {}, undefined],
])('a post %s, and the button that sends it to friends', async (_, { forbidShare, ...post }, refusal) => {
  const detailStore = new GossipDetailStore()
  detailStore.headerData = { gossip: { id: 51301, egid: 'e51301', ...post } }
  const menu = { detailStore, referendumStore: new ReferendumStore(), isCompanyCircle: false, openGifts() {} }
  const page = await openPage(<GossipDetailMenu {...menu} forbidShare={forbidShare} />)
  fireEvent.click(page.getByLabelText('分享给微信好友'))
  if (refusal) await expect.poll(() => toast(page)).toBe(refusal)
  else await expect.poll(() => page.host.overlays.shown.at(-1)).toMatchObject({ kind: 'share', channel: '2' })
  // This request may go out only where nothing refuses the share, while the click below is
  // recorded in either case.
  expect(asked('stext')(page)).toBe(!refusal)
  expect(asked('gossip_share_board_click')(page)).toBe(true)
})
