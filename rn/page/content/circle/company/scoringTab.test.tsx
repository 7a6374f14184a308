/*
 * Tests the scoring tab of a circle and the pages opened from it, drawn as the member sees them.
 * openTab opens the circle and goes to that tab, and publish fills in whichever publishing page is
 * in front. The tests follow themes, objects and scores between pages that are open at once, and
 * check what failures leave behind. The last lines open the same pages with damaged replies.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { tellObjectScored } from '@/page/content/anonymous/scoring/scoringNews'

// A test's patience begins with the board.
beforeEach(async () => void (await import('@/page/content/comment/input/KeyboardBoard')))

/**
 * The switches go to the host before the page opens, so they also hold for its first requests.
 */
async function openTab(switches?: Parameters<typeof openPage>[1]) {
  const circle = await openPage('CompanyCircle', switches)
  fireEvent.click(await circle.findByText('评分'))
  return circle
}

/** Fills in the page that is in front, and sends it. */
async function publish(page: OpenedPage, name: string, title: string) {
  fireEvent.change(await page.findByLabelText(`${name}名称`), { target: { value: title } })
  fireEvent.click(page.getByLabelText('选择封面'))
  const { overlays } = page.host
  await expect.poll(() => overlays.shown.at(-1)?.kind).toBe('gallery')
  const gallery = overlays.shown.at(-1)
  // The check of kind narrows the type, so that onPick and urls can be used. Only the first
  // picture is picked.
  if (gallery?.kind === 'gallery') overlays.close(gallery, () => gallery.onPick(gallery.urls.slice(0, 1)))
  await page.findByText('点击更换图片')
  const button = page.getByText('发布')
  // Tapped twice on purpose: one post must come of it. A second theme would make findByText fail
  // later, since it accepts exactly one match.
  fireEvent.click(button)
  fireEvent.click(button)
}

test('a new theme, something under it and its score stand alike in the tab and on both pages', async () => {
  const circle = await openTab({ broadcasts: 'twice' })
  await circle.findByText('公司走路十分钟以内的午饭，值几分？')
  circle.host.raise('rn_launch_circle_pub', {})
  await publish(await circle.openTop(), '评分主题', '工位哪排最好')
  await circle.findByText('工位哪排最好')

  fireEvent.click(circle.getAllByText('还没有评分对象，来添加一个吧')[0] as Element)
  await publish(await circle.openTop(), '评分对象', '靠窗那排')
  fireEvent.click(await circle.findByText('查看全部1个评分对象'))
  const subject = await circle.openTop()
  fireEvent.click(await subject.findByText('靠窗那排'))
  const object = await subject.openTop()
  await object.findByText('暂无评分')

  fireEvent.click(object.getByLabelText('4 星'))
  fireEvent.click(await object.findByText('发送'))
  await object.findByText('我打了4分')
  expect(object.getByText('给出了4分的评分')).toBeTruthy()
  // Both pages lie below the one where the score was given, and have to show it without being
  // opened again. One score of 4 makes an average of 4 from 1 person.
  for (const page of [subject, circle]) {
    await page.findByText('我打4分')
    // Looked up within the row, as other objects may carry the same words.
    const row = within(page.getByText('靠窗那排').parentElement as HTMLElement)
    expect(row.getByText('4分')).toBeTruthy()
    expect(row.getByText('1人评分')).toBeTruthy()
  }
})

test.each([
  ['upload', { mood: 'offline' }, '出现错误，请重新尝试'],
  [
    'post',
    {
      // Only the publishing request fails here, so the picture gets through first. In the row
      // above, being offline already stops the upload.
      answer: (path: string, reply: unknown) =>
        path.includes('v3/publish') ? { result: 'error', error_code: 9, error_msg: '名称不合适' } : reply,
    },
    '名称不合适',
  ],
] as const)('where the %s fails, the member reads why and all that was written stays', async (_, switches, words) => {
  const page = await openPage('ScoringObjectPublish?webcid=302&subjectId=75001&subjectTitle=午饭', switches)
  await publish(page, '评分对象', '楼下的包子')
  await expect.poll(() => page.host.overlays.toast?.text).toBe(words)
  expect(page.getByDisplayValue('楼下的包子')).toBeTruthy()
  expect(page.getByText('点击更换图片')).toBeTruthy()
  // The publishing page is still in front, so the failure did not close it.
  expect(page.host.pages.front?.react_id).toBe(page.react_id)
})

test('a score draws one object and one card of a theme', async () => {
  const circle = await openTab()
  await circle.findByText('巷口牛肉面')
  const drawn = await countRenders(async () => {
    tellObjectScored({ subjectId: 75001, objectId: 75002, my_score: 5, final_score: 4.3, interact_uv: 4 })
    await circle.findByText('4.3分')
  })
  // One render each means that the news reaches only the object and its theme. Redrawing the other
  // cards of the list would raise these counts.
  expect(drawn).toMatchObject({ ScoringSubjectCard: 1, ScoringObjectCard: 1 })
})

test('a score that was given while the tab was not drawn is there when the member comes back', async () => {
  const circle = await openTab()
  await circle.findByText('巷口牛肉面')
  fireEvent.click(circle.getByText('同事圈'))
  const order = circle.getByText('新回复').parentElement as HTMLElement
  fireEvent.click(within(order).getByRole('button'))
  fireEvent.click(circle.getByText('新发布'))
  // The score is told only once the card is gone. No drawn card can pick it up then, so it has to
  // be kept elsewhere until the tab is shown again.
  await expect.poll(() => circle.queryByText('巷口牛肉面')).toBeNull()
  tellObjectScored({ subjectId: 75001, objectId: 75002, my_score: 5, final_score: 4.3, interact_uv: 4 })
  fireEvent.click(circle.getByText('评分'))
  await circle.findByText('4.3分')
})

test('who has left the company is told so, and the tap is recorded all the same', async () => {
  const page = await openPage('ScoringSubjectDetail?gid=75201&egid=e75201&webcid=303')
  await page.findByText('桂花酒酿拿铁')
  fireEvent.click(page.getByText('添加一个评分对象'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('仅在职状态确认员工可使用此功能')
  // The refusal opens no page, but the tap has to be in the log.
  expect(page.host.log.entries.some(({ title }) => title.includes('creat_rate_object_btn_click'))).toBe(true)
  expect(page.host.pages.front?.react_id).toBe(page.react_id)
})

// Each call names the reply to damage and opens the page that needs it, handing on the answer
// switch.
testDamagedReplies('get_circle_scoring_subject_list', answer => openTab({ answer }))
testDamagedReplies('get_circle_scoring_object_list', answer =>
  openPage('ScoringSubjectDetail?gid=75001&egid=e75001&webcid=302', { answer }),
)
testDamagedReplies('detail_header', answer =>
  openPage('ScoringObjectDetail?gid=75002&egid=e75002&subject_id=75001&webcid=302', { answer }),
)
