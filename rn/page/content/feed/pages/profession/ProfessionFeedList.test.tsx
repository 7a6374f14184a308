/*
 * Opens the profession list on a simulated host and checks what the member can read and tap there.
 * The host raises events, closes overlays and switches its `mood` between failing and normal, so
 * each test drives the page from outside and then waits for a text to appear.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const asPage = 'vornkelto://rct?component=ProfessionFeedList&id=2&display=page'

test('another profession is shown when the member has chosen it, and not when they chose something else', async () => {
  const page = await openPage('ProfessionFeedList?id=1')
  await page.findByText('产品经理')
  const choose = (scene: string, id: number) => act(async () => page.host.raise('profession_changing', { scene, id }))
  // This scene belongs to another selector, so the page has to leave its list alone.
  await choose('hotlist_profession_type', 4)
  await choose('profession_type_page', 3)
  await page.findByText('设计师')
  await choose('profession_type_page', 5)
  await page.findByText('暂无更多内容，稍后再来吧')
})

test('a switch that failed is tried again from the foot of the emptied list', async () => {
  const page = await openPage('ProfessionFeedList?id=1')
  await page.findByText('产品经理')
  page.host.switches.mood = 'failing'
  await act(async () => page.host.raise('profession_changing', { scene: 'profession_type_page', id: 3 }))
  const retry = await page.findByText('加载失败，点击重试')
  // The mood has to be normal before the tap, because the tap sends the request again.
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findByText('设计师')
  expect(page.queryAllByRole('button', { name: /点赞/ })).not.toHaveLength(0)
})

test('what the member posts from the page stands in it, and a list that has failed can still be loaded below', async () => {
  const page = await openPage(asPage, { mood: 'failing' })
  await page.findByText('服务开小差了，请稍后再试')
  page.host.switches.mood = 'normal'
  fireEvent.click(page.getByLabelText('发布'))
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [editor] = page.host.overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  page.host.overlays.close(editor, () => editor.onSend('今天删了四万行'))
  await page.findByText('今天删了四万行')
  // The first load is still in its failed state although the sent post now fills the list, so the
  // retry has to be reachable next to that post.
  fireEvent.click(await page.findByText('加载失败，点击重试'))
  await page.findByText('研发工程师')
})

test('an empty list that may go on says so, and a tap asks for more', async () => {
  const current_profession = { id: 1, title: '产品经理' }
  let remain = 4
  const page = await openPage('ProfessionFeedList?id=1', {
    answer: (path, reply) =>
      path.includes('same_profession/feeds') ? { result: 'ok', feeds: [], remain, current_profession } : reply,
  })
  const goOn = await page.findByText('暂无数据，请尝试刷新')
  // `answer` reads `remain` anew at each request. The tap therefore gets a reply with 0 instead of
  // 4, and the text of the empty list changes.
  remain = 0
  fireEvent.click(goOn)
  await page.findByText('暂无更多内容，稍后再来吧')
})

testDamagedReplies('same_profession/feeds', answer => openPage('ProfessionFeedList?id=1', { answer }))
