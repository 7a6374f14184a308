/*
 * Drives the interns' tab of the circle page through a simulated host, from the member's taps to
 * the page that ends up in front. openInterns opens the page and picks the tab, and most cases
 * then bend single replies through the answer hook while the other requests keep their usual
 * reply. Flags such as isDown and has_school are read at request time, so a test changes the
 * service halfway by assigning a variable. Pages opened over the circle are closed again through
 * the host, which is what sets off the code that goes on after a return.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * The switches go on to openPage unchanged. The page comes back once the tab has been clicked, not
 * once its posts are there, so each test waits for the content that it needs.
 */
async function openInterns(switches: Parameters<typeof openPage>[1] = {}) {
  const page = await openPage('CompanyCircle', switches)
  fireEvent.click(await page.findByRole('tab', { name: '实习圈' }))
  return page
}

/**
 * The editor is an overlay of the host, not part of the rendered page, so the text goes in through
 * its onSend. The poll has to come first, because the overlay appears some time after the tap.
 */
async function write(page: Page, text: string) {
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = page.host.overlays.shown
  if (editor?.kind === 'editor') editor.onSend(text)
}

/**
 * An empty string while no page is in front lets the polls fail as a plain mismatch and try again
 * instead of throwing.
 */
const frontOf = ({ host }: Page) => host.pages.front?.target ?? ''

test('who is new among the interns says something first; then the circle opens, and the resume of the post', async () => {
  const page = await openInterns({ account: 'paying' })
  fireEvent.click(await page.findByText('发布第一条帖子'))
  await write(page, '第一天实习，工位在窗边')
  await page.findByText('第一天实习，工位在窗边')
  expect(page.queryByText('发布第一条帖子')).toBeNull()
  expect(page.getAllByText('第一天实习，工位在窗边')).toHaveLength(1)

  // The file's own name may say who somebody is.
  expect(page.queryByText('产品负责人简历.pdf')).toBeNull()
  fireEvent.click(page.getAllByText('查看简历')[0] as HTMLElement)
  await expect.poll(() => frontOf(page)).toContain('docreader')
})

test('after each post the member is offered once to show it, also when the host tells of it twice', async () => {
  // Counts the questions to exposure_after_publish alone. Three announcements for two posts must
  // leave it at 2.
  let asked = 0
  const page = await openInterns({
    answer(path, reply) {
      if (!path.includes('exposure_after_publish')) return reply
      asked += 1
      return { result: 'ok', should_popup: 1 }
    },
  })
  await page.findAllByText('我也要曝光')
  // Tells of a publication as the host would. The react_id has to be that of this page, because
  // the listener matches the event against it.
  const tell = (id: number) =>
    act(async () =>
      publishSucceeded.send({
        target: 'company_add_gossip2',
        publish_return_data: { gossip: { id, egid: `e${id}`, text: `第${id}条` } },
        extra_infomation: { react_id: page.react_id },
      }),
    )
  const offer = '把你的帖子推给大厂员工'
  await tell(1)
  await page.findByText(offer)
  // Several elements may carry this label, so the last one in the document is pressed; the wait
  // below proves that it closed the offer.
  fireEvent.click(page.getAllByLabelText('关闭').at(-1) as HTMLElement)
  await waitFor(() => expect(page.queryByText(offer)).toBeNull())
  // The post is deleted between its two announcements. The repeat must neither ask again nor bring
  // the post back, which the last two lines check.
  await act(async () => gossipDeleted.send({ id: 1 }))
  await tell(1)
  await tell(2)
  await page.findByText(offer)
  expect(asked).toBe(2)
  page.getByText('第2条')
  expect(page.queryByText('第1条')).toBeNull()
})

test('another order that cannot be loaded can be tried again, over the posts that still stand there', async () => {
  let isDown = false
  const page = await openInterns({
    answer: (path, reply) =>
      isDown && path.includes('combo_circle_feeds') ? { result: 'error', error_msg: '圈子正在搬家' } : reply,
  })
  await page.findAllByText('我也要曝光')
  // Set after the first posts have come, so that only the load for the new order fails.
  isDown = true
  fireEvent.click(within(page.getByText('新回复').parentElement as HTMLElement).getByRole('button'))
  fireEvent.click(page.getByText('新发布'))
  const again = await page.findByText('加载失败，点击重试')
  // The service has to be up again before the tap, or the retry would meet the same error.
  isDown = false
  fireEvent.click(again)
  await waitFor(() => expect(page.queryByText('加载失败，点击重试')).toBeNull())
  await page.findAllByText('我也要曝光')
})

test('an offer that comes late waits until the circle is in front again', async () => {
  let offer = () => {}
  // The executor of a promise runs at once, so offer is already the real resolver when the reply
  // is held back by it.
  const offered = new Promise<void>(resolve => (offer = resolve))
  const page = await openInterns({
    answer: (path, reply) => (path.includes('exposure_after_publish') ? offered.then(() => reply) : reply),
  })
  fireEvent.click((await page.findAllByText('我也要曝光'))[0] as HTMLElement)
  page.host.open('WishActivityDetail')
  // The reply comes through while another page covers the circle. Even a second later nothing may
  // show, and closing that page brings the offer out.
  offer()
  passTime(1000)
  expect(page.queryByText('把你的帖子推给大厂员工')).toBeNull()
  page.host.pages.close()
  await page.findByText('把你的帖子推给大厂员工')
})

test('the way to big companies leads by the school and its certificate', async () => {
  let has_school = false
  const page = await openInterns({
    answer: (path, reply) => (path.includes('exposure_after_publish') ? { ...(reply as object), has_school } : reply),
  })
  // The same label stands on the posts and on the offer: the first match opens the offer, the last
  // one accepts it.
  const ask = async () => {
    fireEvent.click((await page.findAllByText('我也要曝光'))[0] as HTMLElement)
    await page.findByText('把你的帖子推给大厂员工')
    fireEvent.click(page.getAllByText('我也要曝光').at(-1) as HTMLElement)
  }
  const comeBack = () => page.host.pages.close()

  await ask()
  await expect.poll(() => frontOf(page)).toContain('EditEduExp')
  // Changed before the return, so the next question finds a school and the way leads on to the
  // certificate instead of the editor.
  has_school = true
  comeBack()

  await ask()
  await expect.poll(() => frontOf(page)).toContain('profile/auth?')
  // Takes the place of the member's own step on the page in front, so that the circle finds the
  // certificate when it resumes.
  await kel_get('profile/auth/certify', {}, AppConfig.node)
  comeBack()

  fireEvent.click(await page.findByText('去填写'))
  await expect.poll(() => frontOf(page)).toContain('big-company-select')
  await kel_get('n/content/mobile/big-company-select/choose', {}, AppConfig.node)
  comeBack()
  fireEvent.click(await page.findByText('我知道了'))
  await waitFor(() => expect(page.queryByText('你的帖子已进入大厂同事圈')).toBeNull())
})
