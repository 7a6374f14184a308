/*
 * Checks the feed card pieces through what they return, send or call back, not through how they
 * look. Link parsing is tested as a plain function, while the other tests first open a page with
 * openPage and then use the requests or fire DOM events at the drawn component. Spies record the
 * callbacks, and polling covers effects that come later than the event.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { AnswerInputBox } from '@/page/content/feed/cards/pieces/AnswerInputBox'
import { getLinkFeedId } from '@/page/content/feed/cards/pieces/getLinkFeedId'
import { followApi, getListApi } from '@/page/content/feed/cards/pieces/recCompanyApi'
import { TopicSuggestionRow } from '@/page/content/feed/cards/pieces/TopicSuggestionRow'

// An id in the path wins over the query, so the first row gives 42 and not 7, and gid wins over
// fid. The path patterns need a question mark after the digits, which is why the third row finds
// no id.
test.each([
  ['https://a.example/web/gossip_detail/42?fid=7', 'gossip', 42],
  ['https://a.example/n/content/gossip-detail/43?from=a', 'gossip', 43],
  ['https://a.example/web/gossip_detail/42', 'feed', -1],
  ['vornkelto://feeddetail?fid=7', 'feed', 7],
  ['vornkelto://feeddetail?gid=5&fid=7', 'gossip', 5],
  ['vornkelto://feeddetail?id=7', 'feed', -1],
  ['', 'feed', -1],
])('%s leads to the %s %i', (link, type, id) => {
  expect(getLinkFeedId(link)).toEqual({ type, id })
})

test('a recommended company is no longer offered once it is followed', async () => {
  await openPage(null)
  // Asks anew on each call, so the second list is read after the follow. A missing answer counts
  // as an empty list.
  const offered = async () =>
    (await getListApi<{ list: { webcid: number }[] }>())?.list.map(({ webcid }) => webcid) ?? []
  const [first] = await offered()
  await followApi({ webcid: first, status: 1 })
  expect(await offered()).not.toContain(first)
})

test('the topic changes after its icon has turned, and only where there is another', async () => {
  // Both rows share this spy, so its count runs over the clicks on both.
  const change = vi.fn()
  const close = vi.fn()
  const row = (switchable: boolean) => (
    <TopicSuggestionRow topic={{ text: '复盘' }} switchable={switchable} onChangeContent={change} deleteTask={close} />
  )
  const still = await openPage(row(false))
  fireEvent.click(await still.findByText('换一换'))
  fireEvent.click(still.getByLabelText('关闭'))
  expect(close).toHaveBeenCalledOnce()

  const page = await openPage(row(true))
  fireEvent.click(await page.findByText('换一换'))
  // The call does not come within the click itself, so the count is polled.
  await expect.poll(() => change.mock.calls.length).toBe(1)
})

test('the return key sends an answer, but no empty one', async () => {
  const send = vi.fn()
  const enter = async (value: string) => {
    const { container } = await openPage(<AnswerInputBox value={value} onChangeText={() => {}} enterDoneKry={send} />)
    fireEvent.keyDown(container.querySelector('textarea') as Element, { key: 'Enter' })
  }
  await enter('')
  expect(send).not.toHaveBeenCalled()
  // The spy is still at zero here, so one call can only come from this second box.
  await enter('先听')
  expect(send).toHaveBeenCalledOnce()
})

test.each([
  ['ios', ['1\n2\n3']],
  ['android', []],
] as const)('on %s, an answer of five lines becomes %j', async (platform, cut) => {
  const change = vi.fn()
  const { container } = await openPage(
    <AnswerInputBox value={'1\n2\n3\n4\n5'} onChangeText={change} enterDoneKry={() => {}} />,
    { platform },
  )
  await expect.poll(() => container.querySelector('textarea')).toBeTruthy()
  fireEvent.input(container.querySelector('textarea') as Element)
  // Flattening turns the calls into a list of their arguments: one call with the first three lines
  // gives ['1\n2\n3'], and no call gives [].
  expect(change.mock.calls.flat()).toEqual(cut)
})
