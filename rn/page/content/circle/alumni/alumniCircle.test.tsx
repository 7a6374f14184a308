/*
 * Drives the whole page against a simulated host: what the member sees, which pages and overlays
 * open, and which requests and events are recorded. Tests of the page open their own, some with an
 * answer function that replaces chosen replies; one test works on AlumniPosts alone. Much of the
 * waiting goes through find and poll, because replies and state arrive later than the tap.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { AlumniPosts } from '@/page/content/circle/alumni/AlumniPosts'
import { broadcastExpChange } from '@/page/person/editExperience'

const open = (switches?: Parameters<typeof openPage>[1]) => openPage('AlumniCirclePage', switches)
/**
 * Waits for the text and taps its first occurrence, as a name may stand in more than one place.
 */
const tap = async (page: OpenedPage, name: string) => fireEvent.click((await page.findAllByText(name))[0] as Element)
const toastOf = ({ host }: OpenedPage) => host.overlays.toast?.text
const recorded = ({ host }: OpenedPage, event: string) => host.log.entries.filter(({ title }) => title.includes(event))
const failure = { result: 'error', error_code: 5, error_msg: '校友会正在开会' }

/**
 * Waits until the editor is the one overlay, then closes it and sends the text as its answer.
 */
async function write({ host: { overlays } }: OpenedPage, text: string) {
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = overlays.shown
  if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend(text))
}

test('each school has its own posts and companies, and the tab stays', async () => {
  const page = await open()
  await page.findByText(/^东门那家豆浆店/)
  await page.findByText('远岫医疗')
  await tap(page, '东滩大学')
  await page.findByText(/^东滩的人都会看潮汐表/)
  await page.findByText('鹿栈数据')
  expect(page.queryByText(/^东门那家豆浆店/)).toBeNull()

  page.getByLabelText('发布')
  await tap(page, '找校友')
  await page.findByText('设计')
  // It would lie over the buttons by which people are asked.
  expect(page.queryByLabelText('发布')).toBeNull()
  // Back at the first school, its companies return while the tab with the people is still the open
  // one.
  fireEvent.click(page.getByText('临江理工大学'))
  await page.findByText('远岫医疗')
  expect(page.getByText('设计')).toBeTruthy()
  // One that has not opened yet takes no posts.
  await tap(page, '中欧国际工商管理与公共政策联合研究院')
  await tap(page, '校友说')
  await page.findByText('这所学校的校友圈还没有开张')
  expect(page.queryByLabelText('发布')).toBeNull()
})

test('the one credit unlocks a company, from the popup too; for the next one the member has to invite', async () => {
  const page = await open()
  await page.findByLabelText('远岫医疗，未解锁')
  await tap(page, '全部公司')
  // Two are expected: one on the page and one in the popup. The second in document order is tapped
  // below.
  const all = await waitFor(() => {
    const found = page.getAllByLabelText('远岫医疗，未解锁')
    expect(found).toHaveLength(2)
    return found
  })
  fireEvent.click(all[1] as Element)
  fireEvent.click(all[1] as Element)
  const yes = await page.findByText('确认解锁')
  // Both the company and the confirmation are tapped twice; the single recorded unlock shows that
  // the credit is spent once.
  fireEvent.click(yes)
  fireEvent.click(yes)
  await expect.poll(() => toastOf(page)).toBe('解锁成功')
  expect(recorded(page, 'alumnus-fission/unlock')).toHaveLength(1)
  expect(recorded(page, 'fission_gossip')).toMatchObject([{ detail: { type: 'company_lockfission' } }])
  fireEvent.click(await page.findByLabelText('远岫医疗'))
  await expect.poll(() => page.host.pages.front?.req).toMatchObject({ component: 'GossipCircle' })

  passTime(1000)
  await tap(page, '芦灯科技')
  await expect.poll(() => page.host.pages.front?.target).toContain('alumnus-fission/invite')
  const [, query = ''] = page.host.pages.front?.target.split('?') ?? []
  // Just the first four parameters are compared, in their order; what follows them is left open.
  expect(Object.entries(fromQuery(query)).slice(0, 4)).toEqual([
    ['sid', '701'],
    ['webcid', expect.any(String)],
    ['cid', expect.any(String)],
    ['exp_id', 'a'],
  ])
})

test.each([
  ['alumnus-fission/unlock', '解锁失败', '檐下三杯，未解锁'],
  // It is unlocked all the same: another tap would take a second credit.
  ['alumnus-fission/home', '解锁成功', '檐下三杯'],
])('where %s fails, the member reads %s', async (path, words, label) => {
  // Failures start after the confirmation has been asked for, so the page itself loads well. In
  // the second row the unlock succeeds and the reload of home fails, yet the label loses its
  // locked ending.
  let isDown = false
  const page = await open({ answer: (asked, reply) => (isDown && asked.includes(path) ? failure : reply) })
  await tap(page, '檐下三杯')
  isDown = true
  await tap(page, '确认解锁')
  await expect.poll(() => toastOf(page)).toBe(words)
  await page.findByLabelText(label)
})

test('who need not unlock anything enters a locked company at once', async () => {
  const home = {
    is_skip_lock: 1,
    is_cert_complete: 1,
    locked_companies: [{ cid: 303, web_cid: 303, name: '檐下三杯' }],
  }
  const page = await open({
    answer: (path, reply) => (path.includes('alumnus-fission/home') ? { result: 'ok', data: home } : reply),
  })
  // The company is still in the locked list; is_skip_lock is what opens it without a confirmation.
  fireEvent.click(await page.findByLabelText('檐下三杯，未解锁'))
  await expect.poll(() => page.host.pages.front?.req).toMatchObject({ component: 'GossipCircle' })
  expect(recorded(page, 'fission_gossip')).toMatchObject([{ detail: { type: 'company_lockfission' } }])
})

test('a post goes to the selected school: it shows at once, may fail, and then stands in the circle', async () => {
  const page = await open()
  await page.findByText(/^东门那家豆浆店/)
  await tap(page, '聊公司')
  await tap(page, '东滩大学')
  // Set after the page has loaded, so that the failure meets the post.
  page.host.switches.mood = 'failing'
  page.host.raise('rn_launch_circle_pub', {})
  await write(page, '哨子还在吗？')
  // Whatever tab was open, the post shows.
  await page.findByText('哨子还在吗？')
  await page.findByText('重新发布')

  page.host.switches.mood = 'normal'
  fireEvent.click(page.getByText('重新发布'))
  await waitFor(() => expect(page.queryByText('重新发布')).toBeNull())
  await page.findByText(/^东滩的人都会看潮汐表/)
  // The post has moved from the pending list to the feed; a single match shows that it isn't in
  // both.
  expect(page.getAllByText('哨子还在吗？')).toHaveLength(1)
  await tap(page, '临江理工大学')
  await page.findByText(/^东门那家豆浆店/)
  expect(page.queryByText('哨子还在吗？')).toBeNull()
})

test('a post of which the host tells everything twice comes and goes once', () => {
  const posts = new AlumniPosts()
  const told: string[] = []
  posts.addPublishListener('success', (_school, { hash }) => told.push(String(hash)))
  // With 7, the first add stores the post and the second finds it; the first end removes it, notes
  // '7' as online and tells the listener, the second finds nothing. With '7', both adds are
  // refused because '7' is online, so neither end has a post to tell of.
  for (const hash of [7, '7']) {
    posts.add('701', { hash })
    posts.add('701', { hash })
    posts.end('success', { hash })
    posts.end('success', { hash })
    expect(posts.of('701')).toEqual([])
  }
  expect(told).toEqual(['7'])
})

test('the publish button of the host writes for the alumni only while their page is in front', async () => {
  const page = await open()
  await page.findByText(/^东门那家豆浆店/)
  page.host.open('FeedDetailPage?id=51301')
  page.host.raise('rn_launch_circle_pub', {})
  // Time passes so that a late editor would have shown itself before the check for none.
  passTime(1000)
  expect(page.host.overlays.shown).toEqual([])
  page.host.back()
  page.host.raise('rn_launch_circle_pub', {})
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'editor' }])
})

test('the campaign floats over the page while it has a picture, and is recorded without one too', async () => {
  const page = await open()
  const entry = await page.findByLabelText('校友活动')
  fireEvent.click(entry)
  fireEvent.click(entry)
  await expect.poll(() => page.host.pages.front?.target).toContain('activity/student')
  expect(recorded(page, 'alumni_new_rn.main.float.click')).toHaveLength(1)

  // An answer without data leaves the entry without an icon, so nothing is drawn, while the show
  // event is sent on mount regardless.
  const without = await open({ answer: (path, reply) => (path.includes('float_window') ? { result: 'ok' } : reply) })
  await without.findByText(/^东门那家豆浆店/)
  expect(without.queryByLabelText('校友活动')).toBeNull()
  expect(recorded(without, 'alumni_new_rn.main.float.show')).toHaveLength(1)
})

test('the page says why it has no schools', async () => {
  let isDown = true
  const page = await open({
    answer: (path, reply) => (isDown && path.includes('get_alumni_circle_header') ? failure : reply),
  })
  // The reason shown is the error_msg of the failed reply.
  await page.findByText('校友会正在开会')
  isDown = false
  await tap(page, '点击重试')
  await page.findByText('临江理工大学')
  // An answer that succeeds without data counts as a member with no schools, not as a failure.
  const nobody = await open({
    answer: (path, reply) => (path.includes('get_alumni_circle_header') ? { result: 'ok' } : reply),
  })
  await nobody.findByText('还没有加入校友圈')
})

test('a first load that another one has overtaken does not last when that fails', async () => {
  const asked: string[] = []
  const page = await open({
    answer(path, reply) {
      if (!path.includes('get_alumni_circle_header')) return reply
      // The push returns the new length: 1 for the first request, which then never settles; later
      // ones fail at once.
      return asked.push(path) === 1 ? new Promise(() => {}) : failure
    },
  })
  await expect.poll(() => asked).toHaveLength(1)
  // A changed experience makes the page ask again while the first request is still open.
  await act(async () => broadcastExpChange({ id: 7, isWork: false }))
  await page.findByText('校友会正在开会')
})

testDamagedReplies('get_alumni_circle_header', answer => open({ answer }))
