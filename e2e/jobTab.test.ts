/*
 * Checks the job tab: filters that stay, hints that cover nothing, a very long list, and what is
 * logged after a second start. The last test measures the end of the list of sent resumes. Places
 * come from placeOf, which waits until the view rests and the host has no calls left, so that two
 * of them can be compared. A visible 感兴趣 is the sign that jobs have been drawn.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf, placeOf, scroll, settle, takeScreenshot } from './openApp'

const count = 2000

/** All jobs come at once: the list draws those near the screen, however many there are. */
const answerWithMany = (phone: Page) =>
  phone.route(/recommend_list/, async route => {
    // The request still goes out, so the fields that the test does not replace are those of a
    // usual reply.
    const answer = await route.fetch()
    const reply = await answer.json()
    // The jobs of the reply are repeated in turn under ids of their own. If it has 10, index 12
    // copies the job at index 2, with the id 900012 and the name 第12个.
    const data = Array.from({ length: count }, (_, index) => ({
      ...reply.data[index % reply.data.length],
      id: 900_000 + index,
      ejid: `job-${900_000 + index}`,
      position: `第${index}个`,
    }))
    // All jobs are in this one reply, so none remain to be asked for.
    await route.fulfill({ json: { ...reply, data, remain: 0 } })
  })

const cards = (phone: Page) => pageOf(phone, 'SeekerJobIndex').getByText('感兴趣', { exact: true })

test('job tab: the filters stay at the top, and a tap on its icon leads back there', async () => {
  const phone = await openPhone('SeekerJobIndex')
  await cards(phone).first().waitFor()
  const newest = phone.getByRole('tab', { name: '最新' })
  const placeOfNewest = async () => (await placeOf(newest)).y
  const open = await placeOfNewest()
  await takeScreenshot(phone, 'job tab')

  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 900)
  const stuck = await placeOfNewest()
  expect(stuck).toBeLessThan(150)
  await newest.click()
  await cards(phone).first().waitFor()
  // The other list starts with the filters still at the top; the tab does not fall back to where
  // it was when opened.
  await expect.poll(placeOfNewest).toBe(stuck)
  await takeScreenshot(phone, 'job tab, newest')

  await phone.getByText('职位', { exact: true }).last().click()
  await expect.poll(placeOfNewest).toBe(open)
})

test('job tab: what is said of its jobs and of the menu covers no job', async () => {
  const phone = await openPhone('SeekerJobIndex', { account: 'paying', job_tab_start: '16' })
  const ofJobs = await placeOf(phone.getByText('职位较少，已补充期望城市以外的相似职位'))
  const ofMenu = await placeOf(phone.getByText('点右上角订阅职位，有合适的第一时间通知你'))
  const job = await placeOf(phone.getByText('数据产品经理').first())
  // Bottom edge against top edge: words at 100 that are 30 high end at 130, and pass when the job
  // begins at 130 or lower.
  expect(ofJobs.y + ofJobs.height).toBeLessThanOrEqual(job.y)
  // Stricter than above: this hint may not even touch the word 更多.
  expect(ofMenu.y + ofMenu.height).toBeLessThan((await placeOf(phone.getByText('更多', { exact: true }).first())).y)
})

test(`job tab: of ${count} jobs of an expected position those near the screen are drawn`, async () => {
  const phone = await openPhone('SeekerJobIndex', { account: 'paying', theme: 'dark' })
  await cards(phone).first().waitFor()
  // Set up after the first list has come, so it answers only the requests that follow, such as
  // that of 算法工程师.
  await answerWithMany(phone)
  await phone.getByRole('tab', { name: '算法工程师' }).click()
  await phone.getByText('第1个', { exact: true }).waitFor()
  await takeScreenshot(phone, 'job tab, expected position')

  await phone.mouse.move(180, 500)
  for (let turn = 0; turn < 10; turn++) await scroll(phone, 0, 1500)
  // Two digits stand for 第10个 to 第99个, so rows further down were drawn on the way.
  await expect.poll(() => phone.getByText(/^第\d{2}个$/).count()).toBeGreaterThan(0)
  // Counts what is in the document, seen or not: far fewer than the 2000 that were received.
  expect(await cards(phone).count()).toBeLessThan(60)
  await takeScreenshot(phone, 'job tab, many jobs')

  // A swipe leads to the position before it.
  await scroll(phone, -375, 0)
  await phone.getByRole('tab', { name: '前端工程师', selected: true }).waitFor()
  // Such names come only from the replaced reply, so this position has asked for its jobs too.
  await phone.getByText('第1个', { exact: true }).waitFor()
})

test('job tab: a start that begins with what the last visit left records what the server then says', async () => {
  const phone = await openPhone('SeekerJobIndex')
  await cards(phone).first().waitFor()
  // A reload while requests are under way could come before the visit has left anything for the
  // next start.
  await settle(phone)
  await phone.reload()
  const shown = async () => (await loggedAs(phone, 'applicant_gallery_show'))?.map(({ detail }) => detail)
  // Polled, since the list begins with what was kept and the server's answer comes later.
  await expect.poll(shown).toContainEqual(expect.objectContaining({ code: 'recentCommunicated', isNew: true }))
})

test('sent resumes: the words after the last one keep their distance', async () => {
  const phone = await openPhone('ApplyJobManagement')
  const around = await pageOf(phone, 'ApplyJobManagement')
    .getByText('没有更多投递记录了')
    .evaluate(words => {
      // Measures the words and the element around them. If that reaches from 100 to 160 and the
      // words from 116 to 140, the result is [16, 20].
      const [own, end] = [words, words.parentElement ?? words].map(element => element.getBoundingClientRect())
      return own && end && [own.top - end.top, end.bottom - own.bottom]
    })
  expect(around).toEqual([16, 20])
})
