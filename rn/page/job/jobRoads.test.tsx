import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/** Counts how often a resume goes out. */
function countSent() {
  const sent: string[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('send_resume')) sent.push(path)
    return reply
  }
  return { sent, answer }
}

test('a resume that was sent from the page of a job shows on its card, and goes out once', async () => {
  const { sent, answer } = countSent()
  const list = await openPage('SeekerJobIndex', { answer })
  fireEvent.click(await list.findByText('后端工程师'))
  const detail = await list.openTop()
  // Jobs like it stand above its own button.
  const button = (await detail.findAllByText('感兴趣')).at(-1) as HTMLElement
  fireEvent.click(button)
  fireEvent.click(button)
  await detail.findByText('查看进度')
  await expect.poll(() => list.getAllByText('已表达')).toHaveLength(1)
  expect(sent).toHaveLength(1)
})

test('one that was refused is not shown as sent', async () => {
  const list = await openPage('SeekerJobIndex', {
    answer: (path, reply) => (path.includes('send_resume') ? { result: 'error', error_msg: '职位已暂停' } : reply),
  })
  fireEvent.click((await list.findAllByText('感兴趣'))[0] as HTMLElement)
  await expect.poll(() => list.host.overlays.toast?.text).toBe('职位已暂停')
  expect(list.queryByText('已表达')).toBeNull()
})
