/*
 * Runs decisions on applicants against a simulated host, partly through whole pages and partly
 * through the slide store alone. `openSlides` starts the host before it makes the store, and the
 * tests then wait for statuses, counts or log entries, because lists change some time after a
 * decision. The accounts differ in whether somebody who has passed stays in the list. Further
 * cases cover the footer's buttons, the ways of showing a file and damaged replies.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER, RECOVER_PASS_FILTER } from '@/page/recruit/recruiterConstants'
import { getFooterButtonConfig } from '@/page/recruit/resume/getFooterButtonConfig'
import { processResume } from '@/page/recruit/resume/processResume'
import { ResumeSlideStore } from '@/page/recruit/resume/ResumeSlideStore'
import { preview } from '@/page/recruit/resume/resumeFiles'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

const account = 'recruiter'

// The states 0, 1 and none offer both decisions. After 2 only a refusal is left, after 3 only the
// recovery.
test.each([
  [undefined, ['不合适', '通过初筛']],
  [0, ['不合适', '通过初筛']],
  [1, ['不合适', '通过初筛']],
  [2, ['不合适', undefined]],
  [3, [undefined, '恢复初筛']],
])('what can be decided in the state %s', (rstatus, texts) => {
  const { leftButtonText, rightButtonText } = getFooterButtonConfig(rstatus)
  expect([leftButtonText, rightButtonText]).toEqual(texts)
})

// Three refusals take the count from 35 to 32. The first is answered with a reason, the second
// with the wish not to be asked again, and the third needs no answer, which shows that the wish
// was kept.
test('an applicant leaves with a reason, and without a question once that is wanted', async () => {
  const page = await openPage('RecruiterIndex', { account })
  // Looks the tab up anew on each call, so that polling sees the present text.
  const countOf = () => page.queryByRole('tab', { name: /待处理/ })?.textContent
  await page.findByText('待处理·35')
  const refuse = () => fireEvent.click(page.getAllByRole('button', { name: '不合适' })[0] as HTMLElement)
  refuse()
  fireEvent.click(await page.findByText('专业技能不符'))
  await expect.poll(countOf).toBe('待处理·34')
  await page.findByText('不合适的候选人在这里查看')
  const { detail } = page.host.log.entries.find(({ title }) => title === 'resume_card_not_fit_click') ?? {}
  expect(detail).toMatchObject({ u2: 1501, card_scene: 'apply', reply: expect.stringMatching(/./) })
  refuse()
  fireEvent.click(await page.findByText('直接标记，以后不再询问原因'))
  await expect.poll(countOf).toBe('待处理·33')
  refuse()
  await expect.poll(countOf).toBe('待处理·32')
})

/**
 * `options` are spread last, so a test can replace the account or add its own `answer`. The store
 * is handed out only once its first load has succeeded.
 */
async function openSlides(options: object = {}) {
  const host = startHost({ account, ...options })
  const store = new ResumeSlideStore()
  store.open()
  await vi.waitFor(() => expect(store.loaderStatus).toBe('success'))
  return { host, store }
}

// Even rounds pass and odd ones refuse. Of 35 applicants 18 pass and 17 leave, which gives the 18
// at the end.
test('on a team workbench who has passed stays in sight, who does not fit leaves, and all others still come', async () => {
  const { store } = await openSlides()
  const met = new Set<unknown>()
  for (let at = 0; !store.isDone; at++) {
    const talent = store.dataList[store.current] as TalentItem
    met.add(talent.uid)
    const passes = at % 2 === 0
    await processResume(talent, passes ? PASS_PRIMARY_FILTER : MARK_NOT_FIT)
    // `processResume` resolves before the lists have been told, so the effect on the list has to
    // be awaited separately.
    await vi.waitFor(() => expect(passes ? talent.rstatus === 2 : !store.dataList.includes(talent)).toBe(true))
    await vi.waitFor(() => expect(store.loadMoreStatus).not.toBe('loading'))
    // Only refusals lower the total: it is 35 after round 0, 34 after rounds 1 and 2, and 18 after
    // round 34.
    expect(store.total).toBe(35 - Math.floor((at + 1) / 2))
    // Who has passed keeps the place, so the test must step on. After a refusal the next one moves
    // up into the same index.
    if (passes && store.current < store.dataList.length - 1) store.goTo(store.current + 1)
  }
  expect(met.size).toBe(35)
  expect([store.dataList.length, store.total]).toEqual([18, 18])
})

test('without a team workbench everybody leaves once decided on, and a recovered one stays', async () => {
  const { store } = await openSlides({ account: 'olderRecruiter' })
  const [first, second] = store.dataList as [TalentItem, TalentItem]
  await processResume(first, PASS_PRIMARY_FILTER)
  await vi.waitFor(() => expect(store.dataList[0]).toBe(second))
  await processResume(second, RECOVER_PASS_FILTER)
  // Waiting for the new status first keeps the last check from succeeding merely because the
  // decision has not arrived yet.
  await vi.waitFor(() => expect(second.rstatus).toBe(2))
  expect(store.dataList).toContain(second)
})

// The first load brings 20 résumés, and the next page is held back until two of them have left.
// Index 20, just behind the last, must then become 18, where the first newcomer stands.
test('who waits behind the last loaded résumé meets the next one, though others leave meanwhile', async () => {
  let allow = () => {}
  const isAllowed = new Promise<void>(resolve => {
    allow = resolve
  })
  // Holds back only requests with `page=1&` in their path. The first load has to get through, or
  // `openSlides` would never return.
  const answer = async (path: string, reply: unknown) => {
    if (path.includes('page=1&')) await isAllowed
    return reply
  }
  const { store } = await openSlides({ answer })
  const [first, second] = store.dataList as [TalentItem, TalentItem]
  store.goTo(store.dataList.length)
  // Both decisions run at the same time, which works because `processResume` keeps them apart by
  // applicant.
  await Promise.all([first, second].map(talent => processResume(talent, MARK_NOT_FIT)))
  await vi.waitFor(() => expect(store.dataList).toHaveLength(18))
  allow()
  await vi.waitFor(() => expect(store.dataList.length).toBeGreaterThan(18))
  expect(store.current).toBe(18)
})

test('once a position has no more applicants, those of all positions follow by themselves', async () => {
  const page = await openPage('ResumeSlideList', { account: 'olderRecruiter' })
  fireEvent.click(await page.findByText('全部职位'))
  fireEvent.click(await page.findByText('储备店长'))
  await page.findByText('/3')
  // After the third decision there is no count to wait for, hence `undefined`; the message below
  // is awaited instead.
  for (const left of ['/2', '/1', undefined]) {
    fireEvent.click(page.getAllByRole('button', { name: '通过初筛' })[0] as HTMLElement)
    if (left) await page.findByText(left)
  }
  await page.findByText(/你已处理完该职位下所有简历/)
  // The list changes without a click and after the message, so this waits longer than the
  // library's usual second.
  await page.findByText('/2', undefined, { timeout: 5000 })
  page.getByText('全部职位')
})

test('the bar tells the host that a résumé was read, and then what was decided', async () => {
  const page = await openPage('ResumeSlideList?index=4', { account })
  // The `\b` keeps out the entry `broadcast_process_resume_detail`, since an underscore counts as
  // part of a word. Titles that do not match give an empty array, which `flatMap` drops.
  const sent = () =>
    page.host.log.entries.flatMap(({ title }) => /resume.has.read|broadcast_process_resume\b/.exec(title)?.[0] ?? [])
  const [pass] = await page.findAllByRole('button', { name: '通过初筛' })
  fireEvent.click(pass as HTMLElement)
  await expect.poll(sent).toEqual(['resume.has.read', 'broadcast_process_resume'])
  const { detail } = page.host.log.entries.find(({ title }) => title === 'broadcast_process_resume_detail') ?? {}
  // The `index` comes from the page's address, `?index=4`, and shows that the place in the opening
  // list is passed on.
  expect(detail).toMatchObject({ uid: 1501, ptype: 1, ejid: 'job-61014', index: 4, recent_dc_chat1: 0 })
  // On a team workbench the card stays, with what can be done next.
  await expect.poll(() => page.getAllByRole('button', { name: '通过初筛' })).not.toContain(pass)
})

/**
 * The suffix is in capitals on purpose of the case: the type alone, or a comparison regardless of
 * case, has to make the file pass.
 */
const pdf = {
  f_mime_type: 'application/pdf',
  f_name: '简历.PDF',
  f_size: 10,
  f_id: 3,
  f_url: 'https://files.example/3',
}
const attach = { attach_url: 'https://files.example/a', attach_filename: '简历.pdf' }
// With size 0 the reader is out: the PDF with an attachment address goes to the viewer, while the
// one with only `f_url` gets the toast, as the web branches look at `attach_url` alone. A `file:`
// address is no web address, so neither way takes it.
test.each([
  ['a PDF', attach, pdf, /open_native_doc_reader/],
  ['an empty PDF', attach, { ...pdf, f_size: 0 }, /pdf\/viewer/],
  ['another kind of file', attach, { f_mime_type: 'application/zip', f_name: '作品.zip', f_size: 1 }, /简历格式仅支持/],
  ['a file without an address', undefined, { ...pdf, f_size: 0 }, /该用户简历暂不支持预览/],
  ['a file of the phone', { attach_url: 'file:///etc/hosts' }, { ...pdf, f_url: '' }, /该用户简历暂不支持预览/],
])('%s of an applicant is shown in the way that fits', async (_, attachment, file, shown) => {
  const { log, overlays } = startHost({ account })
  preview(1501, attachment, file)
  // Calls to the host show up in the log and refusals as a toast, so one pattern is matched
  // against both.
  await expect.poll(() => JSON.stringify([log.entries, overlays.toast?.text])).toMatch(shown)
})

// The pages are opened with the helper's own `answer`, the same hook that holds back a reply in
// the test of the waiting recruiter.
testDamagedReplies(answer => openPage('ResumeSlideList', { account, answer }))
