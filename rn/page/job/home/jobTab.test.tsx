/*
 * Drives the whole job tab on a test host and checks what a member would see. `openPage` takes an
 * `answer` that can hold back, replace or rewrite a reply by its path; many tests change a
 * variable that this function reads, so that the server says something else later. Events such as
 * `job_hunt_state_update` are raised on the host to make the tab react. Two tests open the tab
 * more than once, and there the later openings start from what the first one kept.
 */
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'

const isList = (path: string) => path.includes('recommend_list')
/**
 * A page with a single job. A `remain` above 0 says that another page can be asked for.
 */
const pageOf = (id: number, position: string, remain: number) => ({
  result: 'ok',
  data: [{ id, ejid: `job-${id}`, position }],
  remain,
})
/** The text as a part of something that is tapped: jobs name the same places. */
const tap = (tab: OpenedPage, text: string, role: string) =>
  fireEvent.click(tab.getAllByText(text).find(found => found.closest(`[role=${role}]`)) as HTMLElement)

/**
 * Unlike a failure, this leaves every request open, so whatever shows up must have been kept from
 * before.
 */
const never = () => new Promise(() => {})

test("yesterday's jobs stand there before anything has answered, and stay without a network", async () => {
  // This visit is there to leave jobs and the state of the search behind for the two openings
  // below.
  const before = await openPage('SeekerJobIndex')
  await before.findByText('后端工程师')

  const waiting = await openPage('SeekerJobIndex', { answer: never })
  await waiting.findByText('后端工程师')
  await waiting.findByText('可以聊聊机会')

  const tab = await openPage('SeekerJobIndex', { mood: 'offline' })
  await tab.findByText('后端工程师')
  await tab.findByText(/点击重试/)
  tab.host.switches.mood = 'normal'
  fireEvent.click(tab.getByText(/点击重试/))
  await expect.poll(() => tab.queryByText(/点击重试/)).toBeNull()
})

test('after a start without a network one tap brings the jobs and all that stands above them', async () => {
  const tab = await openPage('SeekerJobIndex', { mood: 'offline' })
  const retry = await tab.findByText('点击重试')
  tab.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await tab.findByText('后端工程师')
  // This text comes with the entrances and not with the jobs, so it shows that the one tap asked
  // for the header too.
  await tab.findByText('待上传')
})

test('the jobs are asked for at once, and anew for each position that the member turns out to look for', async () => {
  let tell = () => {}
  const isAsked = new Promise<void>(resolve => (tell = resolve))
  const tab = await openPage('SeekerJobIndex', {
    account: 'paying',
    // The positions are held back until a list has been asked for. If the tab waited for the
    // positions first, neither would ever come and the test would time out.
    answer: (path, reply) => {
      if (isList(path)) tell()
      return path.includes('dream_positions') ? isAsked.then(() => reply) : reply
    },
  })
  await tab.findByText('数据产品经理')
  await expect.poll(() => tab.getAllByRole('tab').map(({ textContent }) => textContent)).toContain('算法工程师')
})

test('the jobs are those of the shown filters, whatever order the answers come in', async () => {
  let release = () => {}
  const tab = await openPage('SeekerJobIndex', {
    // Only the newest jobs are held back, so that their answer can arrive after the member has
    // returned to the recommended ones.
    answer: (path, reply) =>
      path.includes('is_new_job_list=true')
        ? new Promise(answer => {
            release = () => answer(reply)
          })
        : reply,
  })
  await tab.findByText('后端工程师')
  fireEvent.click(tab.getByText('最新'))
  await expect.poll(() => tab.queryByText('后端工程师')).toBeNull()
  fireEvent.click(tab.getByText('推荐'))
  await tab.findByText('后端工程师')

  // The late answer comes now. Counting the renders is stricter than looking for the text: the
  // cards must not even be drawn again.
  expect(await countRenders(release)).not.toHaveProperty('BigJobCard')
  tab.getByText('后端工程师')
})

test('filters are counted; where they leave nothing, one is taken away and jobs are back', async () => {
  const asked: string[] = []
  const tab = await openPage('SeekerJobIndex', {
    answer: (path, reply) => {
      if (isList(path)) asked.push(decodeURIComponent(path))
      return reply
    },
  })
  fireEvent.click(await tab.findByText('城市'))
  await tab.findByText('推荐城市')
  for (const city of ['北京', '深圳']) tap(tab, city, 'checkbox')
  fireEvent.click(tab.getByText('确定'))
  // The sheet is still there right after the first tap, so a second one can hit the same button.
  // It must not count as another choice, hence the single record expected below.
  fireEvent.click(tab.getByText('确定'))
  await tab.findByText('城市·2')
  // Each place is written as two parts with a bar between them: 北京 stands for all of itself, 深圳
  // for one city of 广东.
  await expect.poll(() => asked.at(-1)).toContain('cities=北京|全部,广东|深圳')
  const taken = tab.host.log.entries.filter(({ title }) => title.endsWith('filter_content.click'))
  expect(taken).toHaveLength(1)

  // The old sheet has to be gone first, or its button could be mistaken for that of the next one.
  await expect.poll(() => tab.queryByText('确定')).toBeNull()
  fireEvent.click(tab.getAllByText('更多').at(-1) as HTMLElement)
  await tab.findByText('200k~260k')
  // The salary is a single choice and the degree one of several, yet both add to the same count,
  // 更多·2.
  tap(tab, '200k~260k', 'radio')
  tap(tab, '本科', 'checkbox')
  fireEvent.click(tab.getByText('确定'))
  await tab.findByText('更多·2')
  await tab.findByText('符合的职位较少，修改筛选条件试试')

  // The third button takes away one of the two choices under 更多, as its count falls from 2 to 1.
  fireEvent.click(tab.getAllByLabelText('删除')[2] as HTMLElement)
  await tab.findByText('更多·1')
  expect((await tab.findAllByText('感兴趣')).length).toBeGreaterThan(0)
})

test('where the server names no places, none can be chosen', async () => {
  const tab = await openPage('SeekerJobIndex', {
    // The reply stays a success and only its data is empty, so this is the case of no places and
    // not that of a failure.
    answer: (path, reply) => (path.includes('job_filter') ? { ...Object(reply), data: {} } : reply),
  })
  fireEvent.click(await tab.findByText('城市'))
  await tab.findByText('暂无可选城市')
  expect(tab.queryByRole('checkbox')).toBeNull()
})

test('each expected position has filters of its own, and no jobs of another', async () => {
  const tab = await openPage('SeekerJobIndex', { account: 'paying' })
  await tab.findByText('数据产品经理')
  tap(tab, '算法工程师', 'tab')
  // The name stands on the tab as well, so only a higher count tells that jobs of this position
  // have come.
  await expect.poll(() => tab.getAllByText('算法工程师').length).toBeGreaterThan(2)
  expect(tab.queryByText('数据产品经理')).toBeNull()

  fireEvent.click(tab.getByText('职类'))
  fireEvent.click(await tab.findByText('图像识别'))
  fireEvent.click(tab.getByText('确定'))
  await tab.findByText('职类·1')
  // The other position shows 职类 without a count, and on the way back the one choice is still
  // there.
  tap(tab, '前端工程师', 'tab')
  await tab.findByText('职类')
  tap(tab, '算法工程师', 'tab')
  await tab.findByText('职类·1')
})

test('who looks for several positions from now on gets a list for each', async () => {
  // Empty at first, so the tab starts without lists by position. The function below reads the
  // variable at each request, and the event makes the tab ask again.
  let lv3Position = {}
  const asked: string[] = []
  const tab = await openPage('SeekerJobIndex', {
    answer: (path, reply) => {
      if (isList(path)) asked.push(decodeURIComponent(path))
      return path.includes('dream_positions') ? { result: 'ok', lv3Position } : reply
    },
  })
  await tab.findByText('后端工程师')
  lv3Position = { 前端工程师: [], 算法工程师: [] }
  tab.host.raise('action.to.webview', { action: 'job_hunt_state_update' })
  await tab.findAllByText('算法工程师')
  // The list that opens is that of the first position in the server's answer.
  await expect.poll(() => asked.at(-1)).toContain('level_three_position=前端工程师')
  await expect.poll(() => tab.queryByText('后端工程师')).toBeNull()
})

test('how open the search is shows as it was saved, also where nothing else comes', async () => {
  let isDown = false
  const tab = await openPage('SeekerJobIndex', {
    // The tab's own data fails from here on, so the new state can only come from the saving
    // itself.
    answer: (path, reply) => (isDown && path.includes('job_tab/') ? { result: 'error' } : reply),
  })
  await tab.findByText('可以聊聊机会')
  isDown = true
  await saveHuntState({ id: 4, value: '半年内不看机会' })
  await tab.findByText('半年内不看机会')
})

test('a banner and positions of the last start do not come back once the server has none', async () => {
  let beside: object = { banner: { title: '秋季招聘周' }, lv3Position: { 前端工程师: [], 算法工程师: [] } }
  const answer = (path: string, reply: unknown) =>
    path.includes('job_tab/banner') || path.includes('dream_positions') ? { result: 'ok', ...beside } : reply
  const before = await openPage('SeekerJobIndex', { answer })
  await before.findByText('秋季招聘周')
  await before.findAllByText('算法工程师')

  // `null` is an answer too: the server has none. It has to replace what was kept, and the two
  // tabs left at the end are those that need no position.
  beside = { banner: null, lv3Position: null }
  const tab = await openPage('SeekerJobIndex', { answer })
  await tab.findByText('后端工程师')
  await expect.poll(() => tab.queryByText('秋季招聘周')).toBeNull()
  await expect.poll(() => tab.queryAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['推荐', '最新'])
})

test('what the profile lacked is offered no more once it is there', async () => {
  // 1 stands for a missing job and 0 for nothing missing. The event about the new job makes the
  // tab ask once more.
  let show_banner = 1
  const tab = await openPage('SeekerJobIndex?completeBannerAb=1', {
    answer: (path, reply) => (path.includes('complete_add_banner') ? { result: 'ok', data: { show_banner } } : reply),
  })
  await tab.findByText('补充工作经历')
  show_banner = 0
  tab.host.raise('action.to.webview', { action: 'user_exp_changed', data: { id: 7, isWork: true, isNew: true } })
  await expect.poll(() => tab.queryByText('补充工作经历')).toBeNull()
})

test("another tap on the tab's icon loads it anew", async () => {
  let name = '第一次'
  const tab = await openPage('SeekerJobIndex', {
    answer: (path, reply) => (isList(path) ? pageOf(1, name, 0) : reply),
  })
  await tab.findByText('第一次')
  // The server's text changes before the event, so the second name can only come from a new
  // request.
  name = '第二次'
  tab.host.raise('refresh_page', { hosttype: 401, react_id: tab.react_id })
  await tab.findByText('第二次')
})

test('when the last job that is shown is not wanted, the next page follows', async () => {
  const tab = await openPage('SeekerJobIndex', {
    answer(path, reply) {
      if (!isList(path)) return reply
      // The next page is asked for from the last job, whose id is 1. `remain: 1` on the first page
      // says that it exists; after the second, with 0, the hint about too few jobs follows.
      const isNext = path.includes('start_id=1')
      return isNext ? pageOf(2, '第二页', 0) : pageOf(1, '第一页', 1)
    },
  })
  await tab.findByText('第一页')
  tab.host.raise('action.to.webview', { action: 'job_feedback', data: ['job-1'] })
  await tab.findByText('第二页')
  expect(tab.queryByText('第一页')).toBeNull()
  tab.host.raise('action.to.webview', { action: 'job_feedback', data: ['job-2'] })
  await tab.findByText(/职位不足或暂无职位/)
})

test('however many jobs there are, few are drawn, and one that gets a resume is drawn alone', async () => {
  const data = Array.from({ length: 2000 }, (_, id) => ({ id, ejid: `job-${id}`, position: `第${id}个` }))
  const tab = await openPage('SeekerJobIndex', {
    answer: (path, reply) => (isList(path) ? { result: 'ok', data, remain: 0 } : reply),
  })
  await tab.findByText('第0个')
  // All 2000 jobs come in one reply, so this low number shows that only the cards near the view
  // are drawn.
  expect(tab.getAllByText('感兴趣').length).toBeLessThan(12)

  const drawn = await countRenders(async () => {
    tab.host.raise('action.to.webview', { action: 'delivered_resume', data: ['job-1'] })
    await tab.findByText('已表达')
  })
  // Exactly one render means that the card of `job-1` changed alone and its neighbours were left
  // as they were.
  expect(drawn.BigJobCard).toBe(1)
})

test('what the server answered to an earlier visit does not undo what it says now', async () => {
  const late: (() => void)[] = []
  let visit = 0
  const tab = await openPage('SeekerJobIndex', {
    answer(path, reply) {
      // Visit 0 is the opening itself and gets the usual replies. Later the two watched answers
      // carry the number of their visit, written in when the request arrives, so a late one still
      // says 状态1.
      if (visit === 0 || !/job_tab\/data|mc_entrance/.test(path)) return reply
      const told = JSON.stringify(reply)
        .replace('可以聊聊机会', `状态${visit}`)
        .replace(/"describe":"[^"]*"/, `"describe":"机会${visit}"`)
      // The first visit is held back and the second answered at once, which turns the order of the
      // answers round.
      return visit === 1 ? new Promise(answer => late.push(() => answer(JSON.parse(told)))) : JSON.parse(told)
    },
  })
  await tab.findByText('待上传')
  // The loop sets the outer `visit`, which `answer` reads; it stays at 2 afterwards.
  for (visit of [1, 2]) {
    const to_page = { kt_page_name: 'job_index' }
    tab.host.raise('action.to.webview', { action: 'global_info_changed', data: { to_page } })
    tab.host.raise('action.to.webview', { action: 'job_hunt_state_update' })
    // Both requests of the first visit must have arrived before the number goes up, or they would
    // be answered as the second.
    if (visit === 1) await expect.poll(() => late).toHaveLength(2)
  }
  await tab.findByText('状态2')
  await tab.findByText('机会2')
  for (const answer of late) answer()
  // Without this wait the checks below could pass before the old answers had a chance to overwrite
  // anything.
  await hostAnswers()
  tab.getByText('状态2')
  tab.getByText('机会2')
})

test('the records tell from where the tab was opened', async () => {
  const { host } = await openPage('SeekerJobIndex?from=push')
  await expect
    .poll(() => host.log.entries.find(({ title }) => title === 'jobs_list_show')?.detail)
    .toMatchObject({
      from: 'push',
      type: 'tab1',
    })
})

testDamagedReplies('recommend_list', answer => openPage('SeekerJobIndex', { answer }))
// This account has tabs by position, so damaged positions matter most here.
testDamagedReplies('dream_positions', answer => openPage('SeekerJobIndex', { account: 'paying', answer }))
