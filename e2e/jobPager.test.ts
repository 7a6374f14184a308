/*
 * Tests two ways from job to job: a swipe between the app's own pages, and web pages in iframes.
 * Neighbours exist before they are seen, so their presence proves nothing. The tests go by the
 * left edge of a heading, by the host's log, and by the state that each web page writes on its
 * body.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf } from './openApp'

test('a finger leafs from the third job of a list, and back', async () => {
  const phone = await openPhone('SeekerJobIndex')
  await phone.getByText('前端工程师（报表方向）', { exact: true }).click()
  const page = pageOf(phone, 'JobDetailMain')
  const shown = (name: string) => page.getByRole('heading', { name, exact: true })
  const placeOf = async (name: string) => (await shown(name).boundingBox())?.x
  // A heading at rest in view stands at 16, which tells it from those drawn beside it.
  await expect.poll(() => placeOf('前端工程师（报表方向）')).toBe(16)

  // Those beside it are drawn, and not seen.
  const seen = async () => (await loggedAs(phone, 'mem_guide.show'))?.length
  await expect.poll(seen).toBe(1)

  const slide = async (from: number, to: number) => {
    await phone.mouse.move(from, 400)
    await phone.mouse.down()
    // Ten moves instead of one jump, so that the pager gets a drag to follow.
    await phone.mouse.move(to, 400, { steps: 10 })
    await phone.mouse.up()
  }
  await slide(330, 60)
  await expect.poll(() => placeOf('用户研究员')).toBe(16)
  await expect.poll(seen).toBe(2)
  // The first slide led from the third job to the fourth. Two slides back pass the third and end
  // at the second.
  await slide(60, 330)
  await slide(60, 330)
  await expect.poll(() => placeOf('数据产品经理')).toBe(16)
})

test('web pages of jobs lie side by side: each asks for the next, and fills the menu while it is in view', async () => {
  const phone = await openPhone('JobDetailSlideList?slideListPlus=true&ejid=job-62084&fr=jobs_recommendation_find_job')
  const web = (id: number) => phone.frameLocator(`iframe[title$="job-${id}"]`)
  const visibility = (id: number) => web(id).locator('body').getAttribute('data-visibility')
  await expect.poll(() => visibility(62084)).toBe('show')
  await web(62084).getByText('看下一个').click()
  await expect.poll(() => visibility(62095)).toBe('show')
  expect(await visibility(62084)).toBe('hide')

  await phone.getByLabel('更多').click()
  await phone.getByText('不感兴趣').click()
  // The menu acts for the page in view, 62095: it is told to hide, yet its frame is still there to
  // be asked.
  await expect.poll(() => phone.locator('iframe').count()).toBe(3)
  await expect.poll(() => visibility(62095)).toBe('hide')
})
