/*
 * Checks the length rules on their own and then the whole box against a simulated host. openBox
 * renders the box with two columns and hands back helpers that read the text, the toast and the
 * sent requests. The tests type and click as a member would, then wait for the toast or dialog
 * that ends the attempt.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { AiTextBox } from '@/page/content/publish/aiText/AiTextBox'
import { checkAiText, MAX_LENGTH } from '@/page/content/publish/aiText/checkAiText'

// The trimmed lengths are 0, 9, 10, 1000 and 1001, so both limits are tested on each side.
test.each([
  [' \n ', '请输入内容'],
  ['  九个字的帖子不能发  ', '字数太少了，再说得详细些吧'],
  ['十个字的帖子就可以发', undefined],
  [` ${'长'.repeat(MAX_LENGTH)} `, undefined],
  ['长'.repeat(MAX_LENGTH + 1), '字数太多了'],
])('%s: %s', (text, problem) => {
  expect(checkAiText(text)).toBe(problem)
})

const columns = [
  {
    name: '日常',
    contents: [
      { id: 11, content: '今天也是努力搬砖的一天' },
      { id: 12, content: '换一条看看会有什么' },
    ],
  },
  { name: '提问', contents: [] },
]

/**
 * The helpers are functions because the field, the toast and the log change after openBox returns,
 * and each call reads them afresh.
 */
async function openBox(switches?: Parameters<typeof openPage>[1]) {
  const onSuccess = vi.fn()
  const page = await openPage(<AiTextBox columns={columns} combo_circle_id={7} onSuccess={onSuccess} />, switches)
  const box = () => page.getByLabelText('帖子内容') as HTMLTextAreaElement
  const write = (value: string) => fireEvent.change(box(), { target: { value } })
  const toast = () => page.host.overlays.toast?.text
  const sent = () => page.host.log.entries.filter(({ title }) => title.includes('gossip/v3/publish'))
  return { page, box, write, toast, sent, onSuccess }
}

test('a text is published once, with its spaces, and the owner learns what it began with', async () => {
  const { page, write, toast, sent, onSuccess } = await openBox()
  write('  今天也是努力搬砖的一天！')
  fireEvent.click(page.getByText('发送'))
  // This click comes before the first send has ended, and the log must still hold one request.
  fireEvent.click(page.getByText('发送'))
  await waitFor(() => expect(toast()).toBe('发布成功'))
  expect(sent()).toHaveLength(1)
  expect(onSuccess.mock.calls).toMatchObject([
    [{ result: 'ok', post_id: 11, gossip: { text: '  今天也是努力搬砖的一天！' } }],
  ])
})

test('a failed text stays, and so does what was written over another suggestion', async () => {
  const { page, box, write, toast, sent, onSuccess } = await openBox({ mood: 'failing' })
  write('我改过的第一条，还没有写完')
  fireEvent.click(page.getByText('换一条'))
  expect(box().value).toBe('换一条看看会有什么')
  // This column has no suggestion, so its text is empty and the check stops it before any request.
  fireEvent.click(page.getByText('提问'))
  fireEvent.click(page.getByText('发送'))
  await waitFor(() => expect(toast()).toBe('请输入内容'))
  expect(sent()).toEqual([])

  fireEvent.click(page.getByText('日常'))
  // The column still stands at its second suggestion, and (1 + 1) % 2 leads back to the first with
  // its edited text.
  fireEvent.click(page.getByText('换一条'))
  fireEvent.click(page.getByText('发送'))
  await waitFor(() => expect(toast()).toBe('发布失败，请稍后再试'))
  expect(box().value).toBe('我改过的第一条，还没有写完')
  expect(onSuccess).not.toHaveBeenCalled()
})

test('whoever has too little of a profile is led to it, and the text stays', async () => {
  const { page, box, sent } = await openBox({ account: 'newcomer' })
  fireEvent.click(page.getByText('发送'))
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '先让大家认识你' }])
  expect(box().value).toBe('今天也是努力搬砖的一天')
  expect(sent()).toEqual([])
})
