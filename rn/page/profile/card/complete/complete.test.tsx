/*
 * Opens the pages that complete a card in a simulated host and goes through them as a member does:
 * press, choose, save, close. `openPage` starts a page and `openTop` hands over the one opened
 * from it. The checks read the host's stack of pages, its overlays and its log besides the
 * rendered rows. Where something must not happen, or only once, `hostRests` comes before the
 * check, so that late work can still show itself.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { CardRoot } from '@/page/profile/card/CardRoot'
import { getProfileGuideCompletePage } from '@/page/profile/card/complete/getProfileGuideCompletePage'

const press = async (page: OpenedPage, name: string | RegExp) => {
  // Several buttons may bear the name, as the one in the bar and the one at the foot can both say
  // 保存. The first is pressed.
  const [button] = await page.findAllByRole('button', { name })
  // The clock moves on before the click, so presses made through this helper are never close
  // together.
  passTime(1000)
  fireEvent.click(button as HTMLElement)
}
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const closes = (page: OpenedPage) => waitFor(() => expect(isOpen(page)).toBe(false))
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

/** Notes what is sent, and may change the answer. */
const noting = (change: (path: string, reply: unknown) => unknown = (_path, reply) => reply) => {
  // A path is noted when the request arrives, before its answer is changed or held back. A save
  // that is still waiting therefore counts already.
  const saves: string[] = []
  return {
    saves,
    answer(path: string, reply: unknown) {
      if (path.includes('update_business_card')) saves.push(path)
      return change(path, reply)
    },
  }
}

test('a changed industry is confirmed, and leads to the schoolmates', async () => {
  const { saves, answer } = noting()
  const below = await openPage('AccountSettings', { answer })
  // The parameter for the next page travels as JSON inside the query. Its `exp_id` of 8 must turn
  // up in the address of the page that opens last.
  const people = 'isOpenRecommendPage=1&openRecommendPageType=edu&openRecommendPageParam={"exp_id":8,"school":"甲"}'
  below.host.open(`ProfileGuideProfession?${people}`)
  const page = await below.openTop()
  expect(page.queryByText('地区')).toBeNull()
  await press(page, /行业/)
  const industries = await page.openTop()
  fireEvent.click(await industries.findByText('金融'))
  fireEvent.click(await industries.findByText('银行'))
  await closes(industries)
  await page.findByRole('button', { name: '行业 银行' })

  // The direction belonged to the other industry.
  await press(page, '保存')
  // Nothing sent and the page still open: the missing direction has stopped the save.
  await hostRests()
  expect(saves).toHaveLength(0)
  expect(isOpen(page)).toBe(true)

  await press(page, /职业方向/)
  const directions = await page.openTop()
  fireEvent.click(await directions.findByText('产品'))
  fireEvent.click(await directions.findByText('产品经理'))
  await closes(directions)
  await press(page, '保存')
  await closes(page)
  expect(saves).toHaveLength(1)
  // The list of schoolmates lies in front once the saved page is gone.
  expect(page.host.pages.front?.target).toContain('value_recommend_list?exp_id=8')
})

test('who closes the page while it saves is led on once', async () => {
  // Does nothing until the save has been requested; then it becomes the function that releases the
  // reply. So `finish()` has to come after the press on 保存.
  let finish = () => {}
  const { answer } = noting((path, reply) =>
    path.includes('update_business_card') ? new Promise(resolve => (finish = () => resolve(reply))) : reply,
  )
  const below = await openPage('AccountSettings', { answer, account: 'newcomer' })
  below.host.open('ProfileGuideProfession?isOpenRecommendPage=1&openRecommendPageType=edu')
  const page = await below.openTop()
  await press(page, '保存')
  // The save is still pending here. Closing and the late reply both try to lead on, and one list
  // may come of it.
  await press(page, '关闭')
  finish()
  await closes(page)
  await hostRests()
  expect(page.host.pages.pages.filter(({ target }) => target.includes('value_recommend_list'))).toHaveLength(1)
})

test('a picture is all that lacks: it is chosen, and nothing is sent afterwards', async () => {
  const { saves, answer } = noting()
  const below = await openPage('AccountSettings', { answer, account: 'newcomer' })
  // The people to show are passed in the query, so 周明 appears on the page without being looked up
  // in the account.
  below.host.open('AvatarStep?relatedUinfosForOnlyNoAvatar=[{"id":1003,"realname":"周明"}]')
  const page = await below.openTop()
  await page.findByText('周明')
  await press(page, '上传头像 提升访客量')
  await answerHost(page.host, '从相册中选择新头像')
  // `waitFor` tries again as long as its callback throws. The error thus means "not yet", and only
  // the last one is reported.
  const gallery = await waitFor(() => {
    const shown = page.host.overlays.shown.at(-1)
    if (shown?.kind !== 'gallery') throw new Error('No gallery')
    return shown
  })
  page.host.overlays.close(gallery, () => gallery.onPick([gallery.urls[3] ?? '']))
  await press(page, '完成')
  await closes(page)
  // Completing the page afterwards adds no save of the card.
  expect(saves).toHaveLength(0)
})

test('a card asks for one gap after the other, and keeps what was entered on the other side', async () => {
  const { saves, answer } = noting()
  const below = await openPage('AccountSettings', { answer })
  below.host.open('CompleteBusinessCard?onlyBusinessCard=1')
  const page = await below.openTop()
  // Picks by place in the wheel: 1 leads to the studies, 0 back to work.
  const chooseKind = async (place: number) => {
    await press(page, /身份状态/)
    const picker = await waitFor(() => {
      const shown = page.host.overlays.shown.at(-1)
      if (shown?.kind !== 'picker') throw new Error(`No picker, but ${shown?.kind}`)
      return shown
    })
    page.host.overlays.close(picker, () => picker.onPick([place], []))
  }
  await page.findByRole('button', { name: /公司 盐粒音画/ })
  await chooseKind(1)
  // The company does not pass over as a school: the row starts out empty.
  await page.findByRole('button', { name: '学校 请选择' })
  expect(page.queryByText('行业')).toBeNull()
  await press(page, '保存')
  // The save stops at the first gap and names it.
  await waitFor(() => expect(toast(page)).toBe('请选择学校'))
  await chooseKind(0)
  await page.findByRole('button', { name: /公司 盐粒音画/ })
  // Company and industry are back without being entered again, and the one save counted below is
  // that of the complete card.
  await page.findByRole('button', { name: /行业 工具软件/ })
  await press(page, '保存')
  await closes(page)
  expect(saves).toHaveLength(1)
})

// Each call gives the helper a way to open one page with the replies that it supplies.
testDamagedReplies(answer => openPage('CreateCardStep', { answer }))
testDamagedReplies(answer => openPage('AvatarStep', { answer }))
testDamagedReplies(answer => openPage('ProfileGuideProfession', { answer }))

test('who leaves the first step is asked for the rest, once', async () => {
  const below = await openPage('AccountSettings')
  below.host.open('CreateCardStep')
  const page = await below.openTop()
  // The news comes from outside the page, as an event. It fills in the region and leaves
  // `education` empty.
  const data = { id: 1001, province: '江苏', city: '南京', education: [] }
  page.host.raise('action.to.webview', { action: 'User_Info_Changed', data })
  await page.findByRole('button', { name: /地区 江苏/ })
  const close = await page.findByRole('button', { name: '关闭' })
  // Two clicks directly, not through `press`, so that no time passes between them. A close that
  // ran twice would open the next page twice.
  fireEvent.click(close)
  fireEvent.click(close)
  await closes(page)
  await hostRests()
  // `slice(1)` leaves out AccountSettings, which lies at the bottom.
  expect(page.host.pages.pages.slice(1).map(({ req }) => req.component)).toEqual(['EditEduExp'])
})

test('a guess can be left at once, a choice only after a question', async () => {
  // A guess has the form of a choice from the wheels: a list of paths, each a list of levels with
  // code and name.
  const predict = [{ profession: [[{ code: '05', name: '餐饮' }]], major: [] }]
  const below = await openPage('AccountSettings', {
    answer: (path, reply) => (path.includes('predict_pfmj') ? { result: 'ok', predict } : reply),
  })
  // Company and position are set before the page opens, and the host comes to rest first, so both
  // visits start from the same member.
  KeltoNative.updateMyInfo?.({ id: 1001, realname: '林晚', company: '檐下三杯', position: '店长' }, true)
  await hostRests()
  const openGuess = async () => {
    below.host.open('ProfileGuideProfession')
    const page = await below.openTop()
    await page.findByRole('button', { name: '行业 餐饮' })
    return page
  }
  const page = await openGuess()
  // The guessed industry stands in the row, yet no question comes: a guess is no change by the
  // member.
  await press(page, '关闭')
  await closes(page)

  const again = await openGuess()
  await press(again, /行业/)
  const industries = await again.openTop()
  fireEvent.click(await industries.findByText('教育'))
  fireEvent.click(await industries.findByText('高校'))
  await closes(industries)
  await press(again, '关闭')
  // Staying keeps the choice. Only 放弃, after a second press on 关闭, closes the page.
  await answerHost(again.host, '取消')
  await again.findByRole('button', { name: '行业 高校' })
  await press(again, '关闭')
  await answerHost(again.host, '放弃')
  await closes(again)
})

test('a card that does not load can be left, and leads nowhere', async () => {
  // Without `getMyInfo` the card cannot load, and the page offers another try.
  const below = await openPage('AccountSettings', { without: ['getMyInfo'] })
  below.host.open('CreateCardStep')
  const page = await below.openTop()
  await page.findByText('点击重试')
  await press(page, '关闭')
  await closes(page)
  await hostRests()
  // AccountSettings alone remains: no further step may open for a card that is not known.
  expect(page.host.pages.pages).toHaveLength(1)
})

test('a completed card opens the way to others on their profiles', async () => {
  const profile = await openPage('ContactDetail?uid=1005&dstu=1005', { account: 'newcomer' })
  await press(profile, /加好友/)
  // The first attempt ends in a dialog, since the newcomer's card is not complete.
  expect(await answerHost(profile.host)).toMatchObject({ kind: 'dialog' })
  const page = await profile.openTop()
  page.host.open('CompleteBusinessCard?onlyBusinessCard=1')
  const card = await page.openTop()
  await press(card, '保存')
  await closes(card)
  page.host.back()
  await closes(page)
  // The profile has stayed open all the while. The same button must now send the request, so the
  // page has to take note of the card saved above it.
  await press(profile, /加好友/)
  await waitFor(() => expect(toast(profile)).toContain('申请成功'))
})

/** The page of companies answers. */
async function chooseCompany(page: OpenedPage, company: string) {
  // Anchored at the start, so that a button with 公司 further on in its name does not match.
  await press(page, /^公司/)
  await page.openTop()
  // The choice arrives as an event and leaves the page of companies open; `back` closes it.
  page.host.raise('action.to.webview', {
    action: 'ProfileSearchSugChoose',
    data: { sug_type: 'company', data: company, id: 1 },
  })
  page.host.back()
  await page.findByRole('button', { name: `公司 ${company}` })
}

test('another company brings its industry, unless the member has chosen one', async () => {
  const page = await openPage('CompleteBusinessCard')
  await chooseCompany(page, '檐下三杯')
  await page.findByRole('button', { name: '行业 餐饮连锁' })
  await press(page, /行业/)
  const industries = await page.openTop()
  fireEvent.click(await industries.findByText('教育'))
  fireEvent.click(await industries.findByText('高校'))
  await closes(industries)
  await page.findByRole('button', { name: '行业 高校' })
  await chooseCompany(page, '盐粒音画')
  // An industry for the second company would arrive late. Only after the rest does the row prove
  // that it was not overwritten; `getByRole` throws if it was.
  await hostRests()
  page.getByRole('button', { name: '行业 高校' })
})

// `fieldCheckList` names the company alone, and with no forms nothing stops the save. Both
// requests must then carry just this field.
test('a page that names what is judged has it judged when it opens and when it saves', async () => {
  const JobPage = CardRoot(
    getProfileGuideCompletePage({ pingV2EventNamePre: 'job', forms: [], fieldCheckList: () => ['company'] }),
  )
  const page = await openPage(<JobPage />)
  await press(page, '保存')
  await waitFor(() => expect(toast(page)).toBe('保存成功'))
  // Log entries without a body give an empty array and vanish. What remains is in order: first the
  // check at the opening, then the save.
  const sent = page.host.log.entries.flatMap(({ detail }) => (detail as { body?: string } | undefined)?.body ?? [])
  const [opening, saving] = sent.map(body => Object.fromEntries(new URLSearchParams(body)))
  expect(opening?.field_list).toBe('[{"field_type":"company","field":"盐粒音画"}]')
  expect(saving).toMatchObject({ source: 'BaseProfileGuideCompletePage', need_check_list: '["company"]' })
})

// Here the damaged reply is that of the industry guess, which is asked for once a company is
// chosen.
testDamagedReplies('predict_pfmj', async answer => {
  const page = await openPage('CompleteBusinessCard', { answer })
  await chooseCompany(page, '盐粒音画')
  return page
})
