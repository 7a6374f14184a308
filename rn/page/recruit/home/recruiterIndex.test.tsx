/*
 * Tests the recruiter page at three levels: whole pages opened on a simulated host, the list store
 * and the team on their own, and a few plain functions. Most cases pass an answer function that
 * gets the path and the prepared reply, and returns that reply, a changed one or an error.
 * Variables outside such a function let a test change the server's mind halfway or count requests.
 * Texts are looked up as members read them, so a changed wording breaks these tests too.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { JdListStore } from '@/page/recruit/home/JdListStore'
import { joblistChanged } from '@/page/recruit/home/jdListRequests'
import { badgeSize } from '@/page/recruit/home/LargeBadge'
import { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { RecruiterTeam } from '@/page/recruit/home/RecruiterTeam'
import { chooseKeyword } from '@/page/recruit/home/talentSearch'
import { readLicInfo } from '@/page/recruit/readLicInfo'

const older = 'olderRecruiter'
const listPath = 'match_jid_or_tsid_list'
type Reply = Record<string, unknown>

/**
 * Gives the team spies for its callbacks, so a test can see whether a choice was offered without
 * drawing a dialog.
 */
const makeTeam = () => {
  const offerChoice = vi.fn()
  return {
    offerChoice,
    team: new RecruiterTeam({ page: currentPage as never, offerChoice, reloadSubscriptions: vi.fn() }),
  }
}

// Loading without an argument must not offer the choice of a team, even with two teams to choose
// from; loading with 1 must.
test('the host keeps the seat for the records of this member alone', async () => {
  startHost({ account: 'recruiter' })
  const { team, offerChoice } = makeTeam()
  await team.getWorkbenchData()
  expect(await readLicInfo()).toEqual({ license: { id: 8802, role_id: [4] }, data_version: '4.1', co_id: 301 })
  expect([team.selectTeams.length, team.showChangeTeamTips]).toEqual([2, true])
  expect(offerChoice).not.toHaveBeenCalled()
  await team.getWorkbenchData(1)
  await vi.waitFor(() => expect(offerChoice).toHaveBeenCalled())
  team.close()

  // Written straight into the host's cache under another member's u. The seat in it must not be
  // handed out, so the result is empty.
  KeltoNative.putCache?.('workbench_team_data', JSON.stringify({ u: '9', currentTeam: { co_id: 5 } }))
  expect(await readLicInfo()).toEqual({})
})

// Each request for the project list notes which co_id the host knows at that moment. The last one
// must be 307: had the request gone out before the new seat was stored, the old co_id would be
// noted.
test('another team is in force for all pages, once the host knows the seat', async () => {
  const seats: unknown[] = []
  const answer = async (path: string, reply: unknown) => {
    if (path.includes('project/list')) seats.push((await readLicInfo()).co_id)
    return path.includes('change_tab_tip') ? { result: 'ok' } : reply
  }
  const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
  fireEvent.click(await page.findByText(/点击切换/))
  fireEvent.click(await page.findByText('共享招聘中心'))
  const confirm = page.getByText('确定')
  fireEvent.click(confirm)
  // The second tap follows at once, as with an impatient finger, and must not change the outcome.
  fireEvent.click(confirm)
  await expect.poll(() => seats.at(-1)).toBe(307)
  await vi.waitFor(() => expect(page.queryByText('选择招聘团队')).toBeNull())
  await hostRests()
  expect(page.queryByText(/点击切换/)).toBeNull()
})

test('a seat that was taken back leaves no list behind', async () => {
  const page = await openPage('RecruiterIndex', { account: 'recruiter' })
  // The list has to be on the screen first; otherwise its absence later would prove nothing.
  await page.findByText('投递 35')
  page.host.raise('action.to.webview', { action: 'job_rn_reload_workbench_data', data: 1 })
  await page.findByText('席位已被回收')
  expect(page.queryByText('投递 35')).toBeNull()
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('投递 35')
})

// The same notice arrives in two shapes: inside job_hold_notice, or as the whole reply. Both must
// lead to a single overlay and to its being marked as shown.
test.each([
  ['recruiter', 'in the reply'],
  [older, 'as the reply'],
] as const)(
  '%s learns once, at the start, that open positions will be taken down, with the notice %s',
  async (account, place) => {
    let marked = 0
    const notice = { result: 'ok', limited: 1, show_popup: 1, frequency_key: 'hold' }
    const state = place === 'as the reply' ? notice : { result: 'ok', job_hold_notice: notice }
    const answer = (path: string, reply: unknown) => {
      if (path.includes('mark_notice_shown')) marked += 1
      return path.includes('notice_state') ? state : withoutMoving(path, reply)
    }
    const { host } = await openPage('RecruiterIndex', { account, answer })
    await expect.poll(() => host.overlays.shown).toMatchObject([{ title: '职位下线提醒' }])
    await expect.poll(() => marked).toBe(1)
  },
)

// Entries are compared by key and title after sorting, so a swap is no change and a new title is
// one. An unknown list differs even from an empty one, because undefined is not the length 0.
test('the order alone is no change of the list', () => {
  const [one, other] = [
    { ejid: 'a', title: 'A' },
    { tsid: 2, title: 'B' },
  ]
  expect(joblistChanged([one, other], [other, one])).toBe(false)
  expect(joblistChanged([one, other], [one, { ...other, title: 'C' }])).toBe(true)
  expect(joblistChanged(undefined, [])).toBe(true)
})

/**
 * The store is started before it is handed out, so its list is there already. Options come after
 * the account and can therefore replace it.
 */
async function openJds(options: object = {}) {
  const host = startHost({ account: older, ...options })
  const jds = new JdListStore(() => {})
  await jds.start()
  return { host, jds }
}

test('who works with subscriptions alone begins with the first of them', async () => {
  const answer = (path: string, reply: Reply) => {
    // can_show leaves just the subscription in the list, although the server's index still says 2.
    // That is beyond a list of one, so the first entry is taken.
    if (path.includes('talent_subscribe/list')) return { ...reply, data: { ...(reply.data as Reply), can_show: 1 } }
    return path.includes(listPath) ? { ...reply, index: 2 } : reply
  }
  const { jds } = await openJds({ answer })
  expect(jds.jobList?.map(({ tsid }) => tsid)).toEqual([71101])
  expect(jds.currentJdInfo?.tsid).toBe(71101)
})

// Three ways to a name: a blank title becomes the general word for a position, 71101 is found
// among the subscriptions and gets its positions and companies joined by a slash, and 9 is not
// found there and gets the general word for a subscription.
test('what has no title has a name all the same', async () => {
  const data = [{ ejid: 'job-1', title: ' ' }, { tsid: 71101 }, { tsid: 9 }]
  const answer = (path: string, reply: Reply) =>
    path.includes('talent_subscribe/list')
      ? { ...reply, data: { list: [{ id: 71101, positions: '测试', companys: '青瓦软件' }] } }
      : path.includes(listPath)
        ? { ...reply, data }
        : reply
  const { jds } = await openJds({ answer })
  expect(jds.jobList?.map(({ title }) => title)).toEqual(['职位', '测试/青瓦软件', '人才订阅'])
})

test('without a network the last list stands there, and only that of this member', async () => {
  let isLost = false
  const answer = (path: string, reply: unknown) => {
    // It has to be a TypeError, since isUnanswered goes by that class and not by the message.
    if (isLost && path.includes(listPath)) throw new TypeError('Network request failed')
    return reply
  }
  const { jds } = await openJds({ answer })
  const known = jds.jobList?.map(({ title }) => title)
  isLost = true
  // A second store on the same host has nothing in memory, so what it shows must come from the
  // list that was kept in the host's storage.
  const later = new JdListStore(() => {})
  await later.start()
  expect(later.jobList?.map(({ title }) => title)).toEqual(known)
  expect(later.currentJdInfo?.title).toBe(known?.[0])
})

test('moves that are looked at are new no longer, and filters come back with their position', async () => {
  const { jds } = await openJds()
  expect(jds.currentJdInfo?.unread_system_recommend_num).toBe(5)
  jds.changeListType(1)
  // The count falls from 5 to 0 in the current entry and in the list alike; otherwise the two
  // would disagree.
  expect([jds.currentJdInfo, jds.jobList?.[0]].map(entry => entry?.unread_system_recommend_num)).toEqual([0, 0])
  const [first, second] = jds.jobList ?? []
  // The filter is set while the first position is current. The second one starts with is_fans 0,
  // and going back to the first brings the 1 again.
  jds.setSubscripeFilterSearch(['企业粉丝'])
  jds.onJdItemClick(second)
  expect(jds.subscripeFilter.is_fans).toBe(0)
  jds.onJdItemClick(first)
  expect(jds.subscripeFilter.is_fans).toBe(1)
})

test('a subscription from the drop-down is shown with its filters', async () => {
  const { jds } = await openJds()
  const [subscription] = jds.subscriptions.list ?? []
  if (!subscription) throw new Error('no subscription')
  jds.setSubscripeSearch(subscription, ['近期有动向'], 'talentTrend', true)
  expect(jds.currentJdInfo?.title).toBe('测试负责人')
  expect([jds.currentListType, jds.subscripeFilter.is_has_dynamic]).toEqual([1, 1])
  // Looking at the subscription also clears the count of new moves on the very object that was
  // passed in.
  expect(subscription.statistics_new_add?.has_dynamic_cnt).toBe(0)
})

test('an edited subscription has its new title in the older face', async () => {
  let title = '测试负责人'
  // The title is read at each request, so the reply changes as soon as the variable does.
  // Replacing by a string touches the first occurrence in the JSON alone.
  const answer = (path: string, reply: unknown) =>
    path.includes(listPath) ? JSON.parse(JSON.stringify(reply).replace('测试负责人', title)) : reply
  const { host, jds } = await openJds({ answer })
  // The store is opened before the event is raised, and what open returns is called at the end to
  // stop it again.
  const stop = jds.open()
  title = '质量负责人'
  host.raise('action.to.webview', { action: 'edit_subscribe_success', data: {} })
  await vi.waitFor(() => expect(jds.jobList?.at(-1)?.title).toBe('质量负责人'))
  stop()
})

test('the older face shows the talents of another position once that is chosen', async () => {
  const page = await openPage('RecruiterIndex', { account: older, answer: withoutMoving })
  fireEvent.click(await page.findByText('晚班伙伴（玉林店）'))
  fireEvent.click(await page.findByText('储备店长'))
  await vi.waitFor(() => expect(page.queryByText('晚班伙伴（玉林店）')).toBeNull())
  await page.findAllByText(/沟通|联系|发消息/)
})

/**
 * Answers the request for moves with a bare result. Tests further up can use this constant because
 * their bodies run after the whole module has been read.
 */
const withoutMoving = (path: string, reply: unknown) => (path.includes('jd_increase') ? { result: 'ok' } : reply)

// The status reply forces the older face on an account that would not have it by itself. In the
// second row both lists are empty, so the large button of the empty subscription section must
// appear.
test.each([
  [4, '资深前端', 'list'],
  [3, '立即添加', 'no list'],
])('who works with subscriptions in the older face, workbench %i, finds %s with %s', async (version, words, kind) => {
  const answer = (path: string, reply: unknown) => {
    if (path.includes('recruiter/status')) return { result: 'ok', data: { newRecruitorStyle: false } }
    if (path.includes('version_check')) return { result: 'ok', data: { version } }
    if (kind === 'list') return withoutMoving(path, reply)
    if (path.includes('talent_subscribe/list')) return { result: 'ok', data: { list: [], can_show: 1 } }
    return path.includes(listPath) ? { ...(reply as Reply), data: [] } : withoutMoving(path, reply)
  }
  const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
  await page.findByText(words)
})

// Three replies work together: the switch '2' and the button type 5 give the fast contact button,
// and to_member_center turns the tap into an opening of the membership page.
test('in the paid mode, who has no free contact left is led to the membership', async () => {
  const answer = (path: string, reply: unknown) => {
    if (path.includes('get_variables'))
      return { result: 'ok', variables: { communicate_now_commercialize_switch: '2' } }
    if (path.includes('workbench/applicants'))
      return { result: 'ok', data: { list: [{ uid: 1501, contact_btn_type: 5 }], total: 1 } }
    return path.includes('can_free_fc') ? { result: 'ok', to_member_center: 1 } : reply
  }
  const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
  const contact = await page.findByText('极速联系')
  await hostRests()
  fireEvent.click(contact)
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist')
})

test('switches that are known after the talents show on their cards', async () => {
  let tell = () => {}
  // Holds back the reply with the switches until tell is called. The talent is then already on the
  // screen, so the tags can appear only if the card is drawn again.
  const late = new Promise<void>(resolve => {
    tell = resolve
  })
  const variables = { jobs_talent_list_show_match_tags: 'a' }
  const talent = { uid: 1501, name: '林亦舒', jd_match_tags: ['懂招聘', '会带人'] }
  const answer = (path: string, reply: unknown) => {
    if (path.includes('get_variables')) return late.then(() => ({ result: 'ok', variables }))
    if (path.includes('talent_subscribe/talents')) return { result: 'ok', data: { list: [talent], total: 1 } }
    return withoutMoving(path, reply)
  }
  const page = await openPage('RecruiterIndex', { account: older, answer })
  await page.findByText('林亦舒')
  await hostRests()
  tell()
  await page.findByText('懂招聘、会带人')
})

test('a tap on the icon of the tab loads the talents anew, and the host learns when it is done', async () => {
  const asked: string[] = []
  const answer = (path: string, reply: unknown) => {
    asked.push(path)
    return withoutMoving(path, reply)
  }
  const page = await openPage('vornkelto://home?hosttype=402', { account: older, answer })
  await page.findByText('晚班伙伴（玉林店）')
  await page.findAllByText(/沟通|联系|发消息/)
  const before = asked.length
  page.host.refresh.ask()
  // Only requests after the tap count, and the list must be asked for before the talents. The
  // paths are joined to one string so that one pattern can check their order.
  await vi.waitFor(() => expect(asked.slice(before).join()).toMatch(/match_jid_or_tsid_list.*talents/s))
  await vi.waitFor(() => expect(page.host.refresh.running).toBeUndefined())
})

test('a failed list can be asked for again', async () => {
  let isBroken = true
  const answer = (path: string, reply: unknown) =>
    isBroken && path.includes(listPath) ? { result: 'error', error_msg: '服务繁忙' } : withoutMoving(path, reply)
  const page = await openPage('RecruiterIndex', { account: older, answer })
  await page.findByText('服务繁忙')
  isBroken = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('晚班伙伴（玉林店）')
})

test('talent search is for recruiting members: others are told so, and led there once', async () => {
  const page = await openPage('RecruiterIndex', { account: older, answer: withoutMoving })
  fireEvent.click(await page.findByText('搜人才'))
  fireEvent.click(await page.findByText('升级会员'))
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist')
  // Waits until the host is quiet, so that a second opening would have happened by now. Two pages
  // are this one and the membership.
  await hostRests()
  expect(page.host.pages.pages).toHaveLength(2)
})

test('a word that was tapped tells its record, by its place', () => {
  startHost({ account: older })
  const tab = new RecruiterTab({ react_id: '1', auth_info: { u: '1', version: '6.8.0' } })
  const words = [
    { show_text: 'A', id: 1 },
    { show_text: 'B', id: 2 },
  ]
  Object.assign(tab, { searchBarKeyWordsData: words, status: { newRecruitorStyle: false } })
  // Without the switch there is neither a word nor a text. With it, places count from 1: place 2
  // gives words[1], while place 0 keeps the text 'B' but names no word.
  expect(chooseKeyword(tab, 'B', 2)).toMatchObject({ keyword: {}, text: '' })
  tab.variables = { KT_41513_recruiter_search_key_words_list: '1' }
  expect(chooseKeyword(tab, 'B', 2)).toEqual({ keyword: words[1], text: 'B', hint: 'B' })
  expect(chooseKeyword(tab, 'B', 0)).toMatchObject({ keyword: {}, text: 'B' })
})

// The width follows the length of what is shown: 16, 22 or 28. Numbers such as 120 are cut to
// '99+', while words stay as they are.
test.each([
  [7, '7', 16, -12],
  [42, '42', 22, -19],
  [120, '99+', 28, -24],
  ['99+', '99+', 28, -24],
  ['new', 'new', 28, -24],
])('the badge of %s', (number, words, width, right) => expect(badgeSize(number)).toEqual({ words, width, right }))

// The page is passed as a function, so that the helper can open it with replies of its own.
testDamagedReplies(answer => openPage('RecruiterIndex', { account: older, answer }))
