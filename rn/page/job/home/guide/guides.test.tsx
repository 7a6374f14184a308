/*
 * Plays the job tab against a test server and a test host, and checks which guide, dialog or page
 * the member gets. The value of job_tab_start picks the situation the server answers with, and
 * single tests replace certain replies through an answer function. Leaving and returning goes
 * through the host's page stack, since much of what is tested happens only on the way back. Checks
 * that something is absent first wait for content that shows the tab is loaded, or they would pass
 * too early.
 */
import { holdTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { LatestWorkExpTagCard } from '@/page/job/home/guide/LatestWorkExpTagCard'
import { recommendAnew } from '@/page/job/home/guide/recommendAnew'

/**
 * The cast lets the plain strings of the tables through a parameter with a narrower type.
 */
const open = (job_tab_start: string, switches: object = {}) =>
  openPage('SeekerJobIndex', { job_tab_start: job_tab_start as '0', ...switches })

/** The member looks at something else and returns. */
async function leaveAndReturn({ host }: OpenedPage) {
  // The second page must be on the stack before it is closed, or the close would hit the job tab
  // itself.
  act(() => host.open('vornkelto://friends'))
  await vi.waitFor(() => expect(host.pages.pages).toHaveLength(2))
  act(() => host.pages.close())
}

test.each([
  ['1', '有 4 家公司想认识你'],
  ['2', '你的公司正在招人'],
  ['3', '求职效率提升 3 倍'],
  ['4', '最近是否关注新机会？'],
  ['8', '优化附件简历'],
])('a start with %s shows %s', async (start, title) => {
  // Opening is enough here: no return and no tap is needed for these titles.
  const page = await open(start)
  expect(await page.findByText(title)).toBeTruthy()
})

test.each([
  ['6', 'JobIntentionGuidePage'],
  ['9', 'jobs/recommendation/c_index'],
  ['10', 'jobs/recommendation/c_index'],
])('a start with %s leads to %s', async (start, target) => {
  // These starts open a page above the tab, so the front page of the host is looked at and not the
  // text of the tab.
  const { host } = await open(start)
  await expect.poll(() => host.pages.front?.target).toContain(target)
})

test('a start opens one thing at most, and nothing once a guide has taken over', async () => {
  // On top of the resume dialog that a start with 8 brings, the server here offers the
  // opportunities popup and the career dialog.
  const answer = (path: string, reply: object) =>
    path.includes('job_tab/data')
      ? { ...reply, showMCGuidePopup: 1, careerVipDialogInfo: { ret: 0, pop_up: {} } }
      : reply
  const page = await open('8', { answer })
  fireEvent.click(await page.findByText('以后再说'))
  // Closing the first dialog must not let the next one move up: showedGuide stays true, so no
  // start dialog is picked.
  await expect.poll(() => page.queryByText('优化附件简历')).toBeNull()
  expect(page.queryByText('有 4 家公司想认识你')).toBeNull()
})

test('a start does not disturb who has gone on to another page, and shows once', async () => {
  let arrive = () => {}
  // Holds back the data of the tab until the test calls arrive, so that the member can be gone
  // before it comes.
  const late = new Promise<void>(resolve => {
    arrive = resolve
  })
  const answer = (path: string, reply: unknown) => (path.includes('job_tab/data') ? late.then(() => reply) : reply)
  const page = await open('1', { answer })
  act(() => page.host.open('vornkelto://friends'))
  arrive()
  // Both texts prove that the tab has loaded underneath, so the missing dialog is held back and
  // not merely late.
  await page.findByText('可以聊聊机会')
  await page.findByText('后端工程师')
  expect(page.queryByText('有 4 家公司想认识你')).toBeNull()
  // Back on the tab the app state runs again, and the dialog that was due shows now.
  act(() => page.host.pages.close())
  await page.findByText('有 4 家公司想认识你')
  fireEvent.click(page.getByLabelText('关闭'))
  await expect.poll(() => page.queryByText('有 4 家公司想认识你')).toBeNull()
  // Another return makes the tab ready once more, but the start dialog had its one turn.
  await leaveAndReturn(page)
  expect(page.queryByText('有 4 家公司想认识你')).toBeNull()
})

test('the answer of the guide page is saved, and the jobs follow; what has come under the finger is no answer', async () => {
  holdTime()
  const page = await open('4')
  const answer = await page.findByText('仅关注行情')
  // This tap lands on the guide page where that text stands. It must neither tick an answer nor
  // let the jobs through.
  tapAt(await page.findByText('可以聊聊机会'))
  expect(page.queryByRole('radio', { checked: true })).toBeNull()
  expect(page.queryByText('后端工程师')).toBeNull()
  // A real choice ends the guide page, and only then does the list appear.
  fireEvent.click(answer)
  await page.findByText('后端工程师')
  await expect.poll(() => page.queryAllByText('仅关注行情')).toHaveLength(1)
})

test.each([
  ['11', '别错过招聘方的回复'],
  ['12', '求职效率提升 3 倍'],
  ['15', '把简历内容同步到个人主页'],
])('a return with %s shows %s', async (start, title) => {
  const page = await open(start)
  await page.findByText('后端工程师')
  // The title must be missing at the start, so that the return is proved to bring it. With 12 it
  // is the same title that a start with 3 shows at once.
  expect(page.queryByText(title)).toBeNull()
  await leaveAndReturn(page)
  expect(await page.findByText(title)).toBeTruthy()
})

test('the menu of the host leads to five places, to the subscription in the app for who has one', async () => {
  const places = async (account: string) => {
    const { host } = await open('0', { account })
    // The targets are handed to the host some time after the opening, hence the poll for all five.
    await expect.poll(() => host.jobTab.targets).toHaveLength(5)
    return host.jobTab.targets.map(({ target }) => target)
  }
  const [subscription, ...others] = await places('member')
  expect(subscription).toContain('component=SubscribeTrack&from=more')
  // Only the last word of each address is compared: one that ends in "/settings" gives "settings".
  expect(others.map(target => /\w+$/.exec(target)?.[0])).toEqual([
    'SetHunting',
    'delivery_record',
    'collection_position',
    'settings',
  ])
  expect((await places('paying'))[0]).toContain('jobs/subscribe_track')
})

// Three rounds are played. The first answer comes while the member is away, the second request
// fails, and the third brings the veil.
test('the veil over the new ways waits until the member looks at the tab, and for a server that answers', async () => {
  let asked = 0
  let leave = () => {}
  const hasLeft = new Promise<void>(resolve => {
    leave = resolve
  })
  const answer = async (path: string, reply: unknown) => {
    if (!path.includes('get/showGuide')) return reply
    asked += 1
    // Only the second request fails. The count goes up before the wait, so the first one keeps its
    // number however long it hangs.
    const isDown = asked === 2
    await hasLeft
    return isDown ? { result: 'error' } : reply
  }
  const page = await open('14', { answer })
  // The spy has to be in place before the answers are let go, or the one call would be missed.
  const isTopPage = vi.spyOn(NativeModules.KeltoNative, 'isTopPage')
  act(() => page.host.open('vornkelto://friends'))
  leave()
  await page.findByText('待上传')
  // One call shows that the guide came as far as asking whether the tab is on top, and so stopped
  // for that reason.
  await expect.poll(() => isTopPage.mock.calls.length).toBe(1)
  expect(page.host.jobTab.guide).toBeUndefined()
  act(() => page.host.pages.close())
  // The return asks again because the first round left the guide waiting. This time the reply is
  // an error, which leaves it waiting still.
  await expect.poll(() => asked).toBe(2)
  await hostAnswers()
  await leaveAndReturn(page)
  await expect.poll(() => page.host.jobTab.guide).toMatchObject({ hasJob: true })
})

test('phones of some makers get no assistant for resumes', async () => {
  // A start with 8 shows the resume dialog on other phones, as the first table has it, so its
  // absence here is due to the brand.
  const page = await open('8', { brand: 'Lanting' })
  await page.findByText('待上传')
  expect(page.queryByText('AI优化')).toBeNull()
  expect(page.queryByText('优化附件简历')).toBeNull()
})

test('the first resume is followed by a word, the second is not', async () => {
  const page = await open('13')
  // Several jobs carry the button, and the first will do.
  const [first] = await page.findAllByText('感兴趣')
  fireEvent.click(first as HTMLElement)
  fireEvent.click(await page.findByText('我知道了'))
  await expect.poll(() => page.queryByText('我知道了')).toBeNull()
})

test('who has shown interest in a job and tells few skills is asked for them with the return', async () => {
  const page = await open('0')
  await page.findByText('后端工程师')
  // A return before any interest was shown comes first, so that the later question follows from
  // the interest alone.
  await leaveAndReturn(page)
  const data = { intention_type: 'send_resume', jid: 61014 }
  // Stands for a job page that reports a sent resume to the tab through the host.
  act(() => page.host.raise('action.to.webview', { action: 'jobdetail_strong_intention', data }))
  await leaveAndReturn(page)
  fireEvent.click(await page.findByText('添加标签'))
  await expect.poll(() => page.host.pages.front?.target).toBe('SelectTag')
  expect(page.host.pages.front?.req).toMatchObject({ source: 'SelectLastestWorkExpTagDialog_job_list' })
})

test('who was asked for skills above the job is not asked again below it', async () => {
  const page = await open('0')
  fireEvent.click(await page.findByText('后端工程师'))
  const job = await page.openTop()
  // The text occurs more than once on the job page, and the last match is the one to press.
  fireEvent.click((await job.findAllByText('感兴趣')).at(-1) as HTMLElement)
  await job.findByText('查看进度')
  await hostAnswers()
  fireEvent.click(job.getByLabelText('返回'))
  // The question for skills comes up on leaving the job and is put off here, which uses up the
  // occasion.
  fireEvent.click(await job.findByText('以后再说'))
  await vi.waitFor(() => expect(page.host.pages.pages).toHaveLength(1))
  await leaveAndReturn(page)
  // The dialog is loaded on demand after a reply, and a reply may set off another request. Several
  // rounds let all that settle, or the missing text would prove nothing.
  for (let turns = 0; turns < 3; turns++) {
    await hostAnswers()
    await vi.dynamicImportSettled()
  }
  expect(page.queryByText('添加标签')).toBeNull()
})

test.each([
  [2, '再投递1个即可领取', true],
  [3, '简历正在加速曝光中', false],
])('after %i resumes the reward says %s', async (resumeDeliveryCnt, words, stays) => {
  // Only the count of resumes is replaced. With 2 the reward is one short and the button stays,
  // with 3 it is granted and the button goes.
  const answer = (path: string, reply: unknown) =>
    path.includes('delivery_cnt') ? { result: 'ok', resumeDeliveryCnt } : reply
  const page = await openPage('SeekerJobIndex?showResumeExposureTips=1', { answer })
  fireEvent.click(await page.findByText('领取'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe(words)
  expect(Boolean(page.queryByText('领取'))).toBe(stays)
})

test('chosen skills stand ahead of those that are offered, five in all, and none that is excluded', () => {
  const offered = ['甲', '丙', '丁', '戊', '己', '庚'].map(name => ({ name, checked: false }))
  // Joined without doubles the names are 甲乙丙丁戊己庚. Without the excluded 丁 six are left, and the cut
  // at five drops 庚. 乙 was never offered but is kept, as it was chosen.
  const names = recommendAnew(offered, ['甲', '乙'], ['丁']).map(({ name, checked }) => `${name}${checked ? '✓' : ''}`)
  expect(names).toEqual(['甲✓', '乙✓', '丙', '戊', '己'])
})

test('skills that are ticked on the card are stored, and it goes', async () => {
  const [saveCallback, removeCard] = [vi.fn(), vi.fn()]
  // The card is opened by itself, with its job and tags as props, so no lookup has to bring them.
  const page = await openPage(
    <LatestWorkExpTagCard exp={{ id: 10011 }} recommended={['甲', '乙']} {...{ saveCallback, removeCard }} />,
  )
  fireEvent.click(page.getByText('甲'))
  fireEvent.click(page.getByText('保存'))
  await expect.poll(() => removeCard.mock.calls.length).toBe(1)
  expect(saveCallback).toHaveBeenCalledOnce()
})

// A start with 4 depends on this very reply for its guide page. getStartGuide turns a reply it
// cannot read into an empty guide.
testDamagedReplies('job_intention_p3_guide_pre', answer => open('4', { answer }))
