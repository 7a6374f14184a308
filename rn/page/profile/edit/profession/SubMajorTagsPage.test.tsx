/*
 * Opens the page of finer directions in a test host and checks what is chosen, saved, broadcast
 * and opened. Most tests read the host's log afterwards, for broadcasts or for requests that save.
 * Where the server has to reply otherwise, answer gets the path and the usual reply and returns
 * what the page shall receive.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const product = 'SubMajorTagsPage?workExpId=10011'

/**
 * Gives the detail of the first such broadcast, or undefined if there was none, which is how a
 * test shows that nothing was told.
 */
const told = ({ host }: OpenedPage, action: string) =>
  host.log.entries.find(({ kind, title }) => kind === 'broadcast' && title === action)?.detail
const saves = ({ host }: OpenedPage) => host.log.entries.filter(({ title }) => title.includes('add_user_major_tags'))

async function choose(page: OpenedPage, name: string) {
  // The chip is awaited because the tags are loaded first; the button is there by the time the
  // chip is.
  fireEvent.click(await page.findByText(name))
  fireEvent.click(page.getByText('确定'))
}

test('a choice is saved, and told to all', async () => {
  const page = await openPage(product)
  await choose(page, '数据产品')
  await waitFor(() => expect(told(page, 'sub_major_save_success')).toBeDefined())
  // The pattern relies on the order of the fields: the code of the chosen direction comes first,
  // then the id of the job.
  expect(JSON.stringify(told(page, 'sub_major_save_success'))).toMatch(/10202.*10011/)
  expect(saves(page)).toHaveLength(1)
})

test('an editor gets the choice, and saves it itself', async () => {
  const page = await openPage(`${product}&needSendBroad=1&source=editor`)
  await choose(page, '用户研究')
  await waitFor(() => expect(JSON.stringify(told(page, 'subMajor'))).toMatch(/用户研究.*editor/))
  // With needSendBroad the page broadcasts and goes back before it reaches its own request.
  expect(saves(page)).toHaveLength(0)
})

test('where an editor knows another direction than the server, that one alone is chosen', async () => {
  const page = await openPage(`${product}&selectSubMajorIds=10202`, {
    answer(path, reply) {
      if (!path.includes('get_work_exp_sub')) return reply
      const { data } = reply as { data: { mj_code: string }[] }
      // The reply marks every direction but 10202, the opposite of the link, so any mark of the
      // server that still counted would show up as a second checked chip.
      return { result: 'ok', data: data.map(tag => ({ ...tag, selected: Number(tag.mj_code !== '10202') })) }
    },
  })
  await page.findByText('数据产品')
  expect(page.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent)).toEqual(['数据产品'])
})

test('what could not be saved stays chosen', async () => {
  // Only the saving request fails; the tags load as usual, so there is something to choose.
  const answer = (path: string, reply: unknown) => (path.includes('add_user') ? { result: 'error' } : reply)
  const page = await openPage(product, { answer })
  await choose(page, '数据产品')
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('保存失败，请重试'))
  // The checked state sits on the chip around the words, hence the search upwards from the text.
  expect(page.getByText('数据产品').closest('[aria-checked=true]')).not.toBeNull()
  expect(told(page, 'sub_major_save_success')).toBeUndefined()
})

test('on the way to open positions, what was chosen before is not saved again', async () => {
  const page = await openPage(`${product}&scene=pushA`)
  fireEvent.click(await page.findByText('查看该公司在招职位'))
  await waitFor(() => expect(JSON.stringify(page.host.pages.front)).toContain('search_job'))
  expect(saves(page)).toHaveLength(0)
})

test('a direction without finer ones leads on to open positions, once', async () => {
  const page = await openPage(`${product}&major={"code":"107","name":"门店管理"}`)
  const search = await page.findByText('查看在招职位')
  // The second click comes at once, and the single entry in the log shows that it opened nothing.
  fireEvent.click(search)
  fireEvent.click(search)
  await waitFor(() => expect(page.host.pages.front?.target).toContain('search_job'))
  expect(page.host.log.entries.filter(({ title }) => title === 'open_web')).toHaveLength(1)
})

test.each([
  ['a direction without finer ones', `${product}&major={"code":"107","name":"门店管理"}`, '暂无可选择的细分方向'],
  ['a member without a job', 'SubMajorTagsPage', '你当前的工作经历暂无可选择的职位方向'],
])('%s leaves nothing to choose', async (_, target, text) => {
  // The link without a job is opened by a newcomer, the other by a member.
  const page = await openPage(target, { account: target === 'SubMajorTagsPage' ? 'newcomer' : 'member' })
  await page.findByText(text)
})

// The first three are valid JSON of the wrong shape, and the last cannot be parsed at all.
test.each(['[null,5]', '[[null]]', '5', '{'])('a link with the direction %s opens the page too', async major => {
  const page = await openPage(`${product}&major=${major}`)
  expect(await page.findByText('数据产品')).toBeTruthy()
})

test('directions that could not be loaded are asked for again', async () => {
  let fails = true
  const page = await openPage(product, {
    answer: (path, reply) => (fails && path.includes('get_work_exp_sub') ? { result: 'error' } : reply),
  })
  const retry = await page.findByText('加载失败，点击重试')
  // The variable is read at each request, so changing it before the click lets the second one
  // succeed.
  fails = false
  fireEvent.click(retry)
  await page.findByText('数据产品')
})

testDamagedReplies('get_work_exp_sub_major_tags', answer => openPage(product, { answer }))
