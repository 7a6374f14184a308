/*
 * Checks the company home from its route to its recorded events. Most tests open a whole page on a
 * test host, act on it as a member would, and read the tabs, texts and log entries that result.
 * Others call the tab helpers or a CompanyPageStore directly. Where the order of reply and action
 * matters, late holds a reply back until the test lets it come.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import { defaultTabs, formatTab, getDefaultItem } from '@/page/company/data/companyTabs'
import { defaultSkinStyle } from '@/page/company/data/defaultSkinStyle'

test.each([
  [{}, undefined],
  [{ tab: '2' }, 'job'],
  [{ tab: '4', default_tab: '1' }, 'company_intro'],
  [{ tab: '2', default_tab: '77' }, 'job'],
  // A search leads to the ratings so.
  [{ tab: '6', default_tab: '1' }, 'review'],
])('a page that is opened with %j begins with %s', (query, key) => {
  // With 4 and 1 the default_tab decides; 77 matches no tab, so the choice falls back to tab 2.
  // The pair 6 and 1 is the exception, where tab wins. With neither there is no item at all, hence
  // the optional access.
  expect(getDefaultItem(defaultTabs, query)?.key).toBe(key)
})

test('a company without tabs of its own has the usual ones, and no content stands there twice', () => {
  // toBe asks for the same array, so an equal copy of defaultTabs would fail here.
  expect(formatTab([])).toBe(defaultTabs)
  const twice = [
    { id: '1', key: 'job' },
    { id: '2', key: 'job' },
  ]
  // The first of the two entries stays, with its id 1, and row_show is filled in as 1.
  expect(formatTab(twice)).toEqual([{ id: '1', key: 'job', row_show: 1 }])
})

/**
 * Events with other titles are left out, so the positions that tests read with slice and at count
 * these alone.
 */
const records = ({ host }: OpenedPage) => host.log.entries.filter(({ title }) => title.startsWith('company_index'))
const recorded = (page: OpenedPage) => records(page).map(({ title }) => title)
const tabs = (page: OpenedPage) => page.getAllByRole('tab').map(tab => tab.textContent)
const openTab = (page: OpenedPage) => page.getByRole('tab', { selected: true }).textContent

/** Lets some replies come when the test says so. */
function late(part: string) {
  // A promise runs its executor at once, so the real resolver has replaced this empty function
  // before late returns.
  let letCome = () => {}
  const signal = new Promise<void>(resolve => {
    letCome = resolve
  })
  // Only paths that contain the given part wait. Once the signal has come it stays resolved, so
  // later requests to the same path pass without waiting.
  const answer = (path: string, reply: unknown) => (path.includes(part) ? signal.then(() => reply) : reply)
  return { answer, letCome: () => act(async () => letCome()) }
}

test('it opens on the tab that its route names; a tap records what it means', async () => {
  const page = await openPage('CompanyIndex?webcid=301&default_tab=2&fr=search')
  await page.findByText('客户成功经理')
  // Waiting for this event makes sure that the opening records are in the log before they are
  // taken apart below.
  await expect.poll(() => recorded(page)).toContain('company_index.all.all.show')
  const [first, ...others] = records(page)
  expect(first).toMatchObject({
    title: 'company_index.tab.job.show',
    detail: { fr: 'search', webcid: '301', tab: '2' },
  })
  // Opening on a tab that the route names is no tap, so it must leave a show but no click.
  expect(others.map(({ title }) => title)).not.toContain('company_index.tab.job.click')

  fireEvent.click(page.getByRole('tab', { name: '精选' }))
  await page.findByRole('tab', { name: '同事动态' })
  expect(recorded(page).slice(-3)).toEqual([
    'company_index.selected_content.tab.click',
    'company_index.tab.feed.click',
    'company_index.tab.feed.show',
  ])
  // The detail still carries the tab of the route, 2, although another tab is open by now.
  expect(records(page).at(-1)?.detail).toMatchObject({ tab: '2' })
})

test('whoever has chosen a tab before the server has answered stays there', async () => {
  const { answer, letCome } = late('get-company-info')
  const page = await openPage('CompanyIndex?webcid=301&default_tab=6', { answer })
  // The tap has to come before letCome, as the test is about a choice made while the reply is
  // still held back.
  fireEvent.click(page.getByRole('tab', { name: '职位' }))
  await page.findByText('客户成功经理')
  expect(tabs(page)).toEqual(['简介', '职位', '动态', '点评', '问答'])
  await letCome()
  await expect.poll(() => tabs(page)).toContain('精选')
  await expect.poll(() => recorded(page)).toContain('company_index.all.all.show')
  // Neither the longer list of tabs nor the default_tab=6 of the route may move the member away
  // from the chosen tab.
  expect(openTab(page)).toBe('职位')
})

test('a company without a tab in its route shows its first; one that is unknown says so', async () => {
  const page = await openPage('CompanyIndex?webcid=303')
  await page.findByText('公司介绍')
  // Job cards record events of their own, which are set aside. What remains has no tab event,
  // because the route named no tab.
  expect(recorded(page).filter(title => !title.includes('job_card'))).toEqual(['company_index.all.all.show'])
  const missing = await openPage('CompanyIndex?webcid=999')
  await missing.findByText('该企业号不存在')
})

test('without a connection the usual tabs stand there, and the head can be asked for again', async () => {
  const page = await openPage('CompanyIndex?webcid=302', { mood: 'offline' })
  const [retry] = await page.findAllByText('点击重试')
  expect(tabs(page)).toHaveLength(5)
  // The connection must be back before the tap, or the retry would fail like the first attempt.
  page.host.switches.mood = 'normal'
  fireEvent.click(retry as HTMLElement)
  await page.findAllByText('盐粒音画')
})

test('who follows the company sees others like it; all buttons agree, also with other pages', async () => {
  const page = await openPage('CompanyIndex?webcid=301')
  const [follow] = await page.findAllByRole('button', { name: '关注' })
  // parseInt stops at the first character that is no digit: 12位粉丝 gives 12, but 12.3w位粉丝 would
  // give 12 too. The comparison below therefore needs a count that is written out in full.
  const followers = () => Number.parseInt(page.getByText(/位粉丝$/).textContent ?? '', 10)
  const before = followers()
  fireEvent.click(follow as HTMLElement)
  await page.findByText('关注了这家公司的人还关注')
  expect(followers()).toBe(before + 1)
  // The button in the title bar is aria-hidden until the page is scrolled; hidden: true counts it
  // along with the visible one.
  await expect.poll(() => page.getAllByRole('button', { name: '已关注', hidden: true })).toHaveLength(2)

  passTime(1000)
  const other = page.getByText('盐粒音画').parentElement as HTMLElement
  const told = { tag: 'follow_company_middle_changed', webcid: '302', status: 1 }
  page.host.raise('action.to.webview', { action: 'broadcast_to_content', data: told })
  // Searching inside the card of 302 matters, because the buttons of 301 already read 已关注 and
  // would match anywhere else.
  await within(other).findByRole('button', { name: '已关注' })
})

test('a follow that the server refuses changes nothing, and says why', async () => {
  const refusal = { result: 'error', error_msg: '关注的公司太多了' }
  const page = await openPage('CompanyIndex?webcid=301', {
    answer: (path, reply) => (path.includes('user_concern') ? refusal : reply),
  })
  const [follow] = await page.findAllByRole('button', { name: '关注' })
  fireEvent.click(follow as HTMLElement)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('关注的公司太多了')
  // Hidden buttons are searched as well, so that the one in the title bar cannot have changed
  // unnoticed.
  expect(page.queryByRole('button', { name: '已关注', hidden: true })).toBeNull()
})

test('a rating that goes online while the summary is on its way counts all the same', async () => {
  const { answer, letCome } = late('get_billboard_score')
  const { host } = await openPage(null, { answer })
  const store = new CompanyPageStore()
  // Listening starts before the events are raised, and the request is still open when they arrive.
  const stop = store.listen({ webcid: '301' })
  const loading = store.getBillboardData({ webcid: '301' })
  host.raise('action.to.webview', { action: 'review_company_success', data: { webcid: '302' } })
  // This event names the company with a number, while the store was given the string '301'; the
  // two have to match. The event before it names another company.
  host.raise('action.to.webview', { action: 'review_company_success', data: { webcid: 301 } })
  // The rating already shows while the summary is held back, so no review_count is there yet.
  await expect.poll(() => store.billboardData).toEqual({ can_review: false })
  await letCome()
  await loading
  // The late reply adds its count of 45 but must not overwrite the can_review that the event has
  // set.
  expect(store.billboardData).toMatchObject({ can_review: false, review_count: 45 })
  stop()
})

test.each([
  ['301', { isSkinVersion: true, skin_style_code: { nameTextColor: '#FFFFFF', full: defaultSkinStyle.full } }],
  // It cannot be read.
  ['304', { isSkinVersion: true, skin_style_code: defaultSkinStyle }],
  ['302', { isSkinVersion: false, skin_style_code: defaultSkinStyle }],
])('the look of company %s', async (webcid, skin) => {
  await openPage(null)
  const store = new CompanyPageStore()
  await store.getSkinData({ webcid })
  // Company 301 has its own nameTextColor and takes full from the default style. For 304 the whole
  // default style stands in, yet isSkinVersion stays true.
  expect(store.skinData).toMatchObject(skin)
})

test('an older page always has its products, a newer one where the server says so', async () => {
  await openPage(null)
  const load = async (webcid: string) => {
    const store = new CompanyPageStore()
    await store.getCompanyData({ webcid })
    return [store.page_version, store.product_data.length]
  }
  // Each pair holds the page version and the number of products: 302 on v3 has one, while of the
  // two on v4 only 301 has any.
  expect([await load('301'), await load('302'), await load('305')]).toEqual([
    ['v4', 1],
    ['v3', 1],
    ['v4', 0],
  ])
})

test.each([
  ['webcid=301', '鹿栈数据'],
  ['webcid=302', '企业空间'],
])('a link to a company with %s leads to the page that it has', async (query, text) => {
  const page = await openPage(`CompanyRedirectSwitch?${query}`)
  await page.findAllByText(text)
})

testDamagedReplies('get-company-info', answer => openPage('CompanyIndex?webcid=301&default_tab=2', { answer }))
