/*
 * Tests the campus page against a simulated host. Most tests open the whole page with `open`,
 * click by visible text or label, and check texts, toasts and the host's log. Three build a
 * `CampusRecruitStore` directly, where the order of replies matters more than the screen. Replies
 * are steered while a test runs, through the host's `mood` or through variables that the `answer`
 * function reads at each request.
 */
import { answerHost } from '@test/answerHost'
import { holdTime, passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import {
  buildCampusBroadcastMessage,
  CAMPUS_PREFERENCE_UPDATED_EVENT,
  CAMPUS_SAVED_UPDATED_EVENT,
} from '@/page/job/campus/campusEvents'

const open = async (switches: Parameters<typeof openPage>[1] = {}) => {
  const page = await openPage('CampusRecruitPage', switches)
  // Taps one after another, waiting for each text to appear. The last match is taken because a
  // text may stand twice: 产品经理 is a job in the list and also a direction in the filter opened over
  // it.
  const tap = async (...names: string[]) => {
    for (const name of names) fireEvent.click((await page.findAllByText(name)).at(-1) as Element)
  }
  // Lets a second pass first, so that the tap is not dropped as the second half of a double tap.
  const submit = async (name: string) => {
    passTime(1000)
    await tap(name)
  }
  return { page, tap, submit }
}

/**
 * Waits, since a toast may follow only after a reply.
 */
const told = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))

/**
 * The details of all logged events of that name, so the length tells how often it happened.
 */
const tracked = ({ host }: OpenedPage, name: string) =>
  host.log.entries.filter(({ title }) => title === `campus_recruit.${name}`).map(({ detail }) => detail)

test('a new student says what is looked for and who asks; a refused save loses nothing', async () => {
  const { page, tap, submit } = await open({ account: 'newcomer' })
  // Nothing is chosen yet, so the form must refuse to go on.
  await submit('下一步')
  await told(page, '请选择意向城市')
  // Five cities pass, and so do three industries and two positions. 商务服务业 comes last as a fourth
  // industry and brings the toast.
  await tap(
    '北京',
    '上海',
    '深圳',
    '杭州',
    '成都',
    'IT/互联网',
    '金融业',
    '制造业',
    '技术研发',
    '产品策划',
    '商务服务业',
  )
  await told(page, '最多选择3项')
  await submit('下一步')
  await tap('毕业届别', '往届', '确定', '最高学历')
  // The degree dialog is open now, and 不限 must not be among what it offers.
  expect(page.queryByText('不限')).toBeNull()
  await tap('硕士', '确定', '学校')
  // Plays the part of the school picker, which answers through a host event. The name comes as
  // `text` here, and as `data` for a department further down.
  page.host.raise('action.to.webview', {
    action: 'ProfileSearchSugChoose',
    data: { sug_type: 'school', text: '江南大学', sid: 7 },
  })
  await page.findByText('江南大学')
  await submit('完成')
  await told(page, '请填写专业')
  await tap('专业')
  page.host.raise('action.to.webview', {
    action: 'ProfileSearchSugChoose',
    data: { sug_type: 'department', data: '统计学' },
  })
  await page.findByText('统计学')

  page.host.switches.mood = 'failing'
  await submit('完成')
  // The words of the failure are left open: it is enough that another toast has replaced the
  // earlier one.
  await vi.waitFor(() => expect(page.host.overlays.toast?.text).not.toBe('请填写专业'))
  expect(page.getByText('统计学')).toBeTruthy()
  page.host.switches.mood = 'normal'
  await submit('完成')
  await page.findByText('产品经理')
})

test('jobs are saved, narrowed to five directions, and applied for on the site of the employer', async () => {
  const { page, tap } = await open()
  await page.findByText('产品经理')
  // Stars are found by label and the tab below by text, though both say 收藏.
  fireEvent.click(page.getAllByLabelText('收藏').at(1) as Element)
  await page.findByLabelText('取消收藏')
  await tap('收藏')
  await vi.waitFor(() => expect(page.queryByText('前端开发')).toBeNull())
  await page.findByText('产品经理')

  // Five directions are taken and the sixth, 翻译, is refused. The next tap takes 法务 off again,
  // which leaves the four that the button counts.
  await tap('推荐', '更多', '前端开发', '产品经理', '算法工程师', '测试开发', '法务', '翻译')
  await told(page, '最多选择5个岗位方向')
  await tap('法务', '确定')
  await page.findByText('更多·4')
  await page.findByText('已选：前端开发、产品经理、算法工程师、测试开发')
  // The filter must be gone first, or the tap on 前端开发 would hit its option instead of the job.
  await vi.waitFor(() => expect(page.queryByText('重置')).toBeNull())

  const opened = () => page.host.log.entries.filter(({ title }) => title === 'open_web')
  await tap('前端开发')
  await page.findByText('任职要求')
  await tap('去官网投递')
  await told(page, '官网投递链接暂不可用')
  expect(tracked(page, 'apply.fail')).toMatchObject([{ apply_url_status: 'empty', fail_reason: 'empty_url' }])
  fireEvent.click(page.getByLabelText('关闭'))
  await vi.waitFor(() => expect(page.queryByText('任职要求')).toBeNull())
  await tap('测试开发')
  await page.findByText('任职要求')
  await tap('去官网投递')
  // The list must match in length too, so this also shows that the job without a link opened
  // nothing.
  const site = [expect.stringMatching(/^https:.*apply/), '测试开发', false, '']
  await vi.waitFor(() => expect(opened()).toMatchObject([{ detail: site }]))
})

test('a double tap opens a job once, and sends no second form after the first', async () => {
  const { page } = await open()
  const job = await page.findByText('产品经理')
  fireEvent.click(job)
  fireEvent.click(job)
  await vi.waitFor(() => expect(tracked(page, 'detail.show')).toHaveLength(1))
  expect(tracked(page, 'list.click')).toHaveLength(1)

  const { page: first, tap } = await open({ account: 'newcomer' })
  await tap('北京', '金融业', '技术研发', '下一步')
  // Clicked directly, not through `submit`: without time passing it counts as the second tap after
  // 下一步, and nothing may be logged.
  fireEvent.click(first.getByText('完成'))
  expect(tracked(first, 'profile_done.click')).toHaveLength(0)
})

test('what is saved while older answers are on their way stays so', async () => {
  // Holds back the replies for job details until the test lets them go.
  const late: (() => void)[] = []
  const { page, tap } = await open({
    answer: (path, reply) =>
      path.includes('job/detail') ? new Promise(answer => late.push(() => answer(reply))) : reply,
  })
  await tap('产品经理')
  await vi.waitFor(() => expect(late).toHaveLength(1))
  // The last star is the one in the sheet; afterwards both it and the one in the row must read
  // 取消收藏.
  fireEvent.click(page.getAllByLabelText('收藏').at(-1) as Element)
  await vi.waitFor(() => expect(page.getAllByLabelText('取消收藏')).toHaveLength(2))
  // This reply was made before the save and still has the job as unsaved. It must not undo the two
  // stars.
  late[0]?.()
  await page.findByText('任职要求')
  expect(page.getAllByLabelText('取消收藏')).toHaveLength(2)
})

test('what does not load can be asked for again, and never reads as no jobs', async () => {
  // The part of a path whose requests are refused. It is read at each request, so a new value acts
  // from the next one on; 'nothing' lets all pass.
  let refused = 'bootstrap'
  const { page, tap } = await open({
    answer: (path, reply) => (path.includes(refused) ? { result: 'error', error_msg: '服务繁忙' } : reply),
  })
  await page.findByText('校招信息加载失败，请稍后重试')
  refused = 'recruit/jobs'
  await tap('点击重试')
  await page.findByText('加载失败')
  expect(page.queryByText('暂无匹配职位')).toBeNull()
  refused = 'nothing'
  await tap('点击重试')
  await page.findByText('产品经理')

  refused = 'recruit/jobs'
  // The new list is refused while rows were standing, so the old rows return together with their
  // tab.
  await tap('最新')
  await page.findByText('产品经理')
  expect(page.getByRole('tab', { name: '推荐' }).getAttribute('aria-selected')).toBe('true')

  // Jobs of another filter are not those that were asked for.
  refused = 'nothing'
  await tap('更多', '翻译', '确定')
  await page.findByText('已选：翻译')
  await vi.waitFor(() => expect(page.queryByText('产品经理')).toBeNull())
  refused = 'recruit/jobs'
  await tap('清除')
  await page.findByText('加载失败')
})

test('a search is among all jobs, and leaves the list as it was', async () => {
  const { page, tap } = await open()
  await tap('收藏')
  await page.findByText('用户运营')
  fireEvent.click(page.getByLabelText('搜索'))
  fireEvent.change(await page.findByLabelText('搜索职位或公司'), { target: { value: '产品助理' } })
  // Waits for the saved job to go, which shows that the search has replaced the list.
  await vi.waitFor(() => expect(page.queryByText('用户运营')).toBeNull())
  await page.findAllByText('产品助理')

  // With every request failing, the list can only come back from what was kept before the search.
  page.host.switches.mood = 'failing'
  holdTime()
  // The second tap of a double tap does not leave the page.
  fireEvent.click(page.getByLabelText('返回'))
  // Time is held, so both taps fall into the same moment.
  fireEvent.click(page.getByLabelText('返回'))
  await page.findByText('用户运营')
  expect(page.getByRole('tab', { name: '收藏' }).getAttribute('aria-selected')).toBe('true')
  expect(page.queryByText('产品助理')).toBeNull()
  expect(page.host.log.entries.some(({ title }) => title === 'close_self')).toBe(false)
})

test('an edit can be given up, which asks first, or saved', async () => {
  const { page, tap } = await open()
  // 成都 must be followed directly by the bar, so the pattern fails if 合肥 was kept after giving up
  // the edit.
  const wishes = /^北京、上海、杭州、深圳、成都 \| 技术研发、产品策划/
  await tap('修改', '合肥')
  fireEvent.click(page.getByLabelText('返回'))
  await answerHost(page.host, '放弃')
  await page.findByText(wishes)
  await tap('修改', '合肥', '保存')
  await told(page, '已保存')
  await page.findByText(/成都、合肥/)
})

test('other pages tell what was saved, and what the student looks for now', async () => {
  const { page } = await open()
  await page.findByText('产品经理')
  const tell = (action: string, data: object) =>
    page.host.raise('action.to.webview', JSON.parse(buildCampusBroadcastMessage(action, data)))

  // The id is a number here, while jobs in the list carry it as text.
  tell(CAMPUS_SAVED_UPDATED_EVENT, { jid: 85002, saved: true })
  await page.findByLabelText('取消收藏')
  // The text '0' must count as not saved, though it is truthy in JavaScript.
  tell(CAMPUS_SAVED_UPDATED_EVENT, { jid: 85002, saved: '0' })
  await vi.waitFor(() => expect(page.queryByLabelText('取消收藏')).toBeNull())
  const preference = { cities: ['合肥'], industries: ['金融业'], positions: ['翻译'] }
  tell(CAMPUS_PREFERENCE_UPDATED_EVENT, { preference, profile: { school: '江南大学' } })
  await page.findByText('合肥 | 翻译 | 金融业')
  // Without a profile the told wishes are not shown, and the page returns to the earlier ones.
  tell(CAMPUS_PREFERENCE_UPDATED_EVENT, { preference })
  await page.findByText(/北京、上海/)
})

test('what another page tells while the first answer is on its way is newer', async () => {
  let reply = () => {}
  const wished = (city: string) => ({ cities: [city], industries: ['金融业'], positions: ['翻译'] })
  const options = { cities: ['北京', '合肥'] }
  const bootstrap = new Promise(answer => {
    reply = () => answer({ result: 'ok', data: { preference: wished('北京'), options } })
  })
  startHost({ answer: path => (path.includes('bootstrap') ? bootstrap : { result: 'ok', data: [{ jid: 1 }] }) })
  const store = new CampusRecruitStore()
  const begun = store.init()
  // Arrives while `init` still waits for its answer, which names 北京 and is let go only afterwards.
  await store.applyExternalPreference(wished('合肥'), {})
  reply()
  await begun
  // The wishes are the told ones, but the options still come from the late answer, which alone has
  // them.
  expect(store).toMatchObject({ stage: 'list', preference: wished('合肥'), listState: { data: [{ jid: '1' }] } })
  expect(store.options.cities).toHaveLength(2)
})

test('a job that others have pushed onto the next page stands in the list once', async () => {
  const pages = [
    { data: [{ jid: 1 }, { jid: 2 }], remain: 1 },
    { data: [{ jid: 2 }, { jid: 3 }], remain: 2 },
  ]
  // Each request takes the next page off the list, so one request too many would get a reply
  // without jobs.
  startHost({ answer: () => ({ result: 'ok', ...pages.shift() }) })
  const store = new CampusRecruitStore()
  await store.refreshList()
  await store.loadMore()
  // Only 1 says that another page follows.
  await store.loadMore()
  expect(store.listState.data.map(({ jid }) => jid)).toEqual(['1', '2', '3'])
  // The replies name no page, so the number asked for counts: 0 for the first and 1 for the
  // second. A third request would have moved it on.
  expect(store.listState.page).toBe(1)
})

test('what was saved stays so in a list that comes back', async () => {
  let refuse = () => {}
  let jobs: unknown = { result: 'ok', data: [{ jid: 1 }, { jid: 2 }] }
  startHost({ answer: path => (path.includes('recruit/jobs') ? jobs : { result: 'ok' }) })
  const store = new CampusRecruitStore()
  await store.refreshList()
  // The next list hangs until `refuse` is called. `setMode` has emptied the rows by then, so the
  // save below can only be marked in the kept list.
  jobs = new Promise(answer => (refuse = () => answer({ result: 'error' })))
  const latest = store.setMode('latest')
  await store.toggleSaved({ jid: '2' })
  refuse()
  // False, since the list asked for does not stand there; the earlier one has come back, with the
  // save in it.
  expect(await latest).toBe(false)
  expect(store.listState.data).toMatchObject([{ jid: '1' }, { jid: '2', is_saved: true }])
})

// Hands over a way to open the page with any replies, so the shared test can damage them.
testDamagedReplies('campus_recruit', answer => openPage('CampusRecruitPage', { answer }))
