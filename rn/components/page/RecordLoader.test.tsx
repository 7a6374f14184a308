/*
 * Tests `useRecord` through what `RecordLoader` draws: failing, trying again, loading anew and
 * changing the filter. `Person` joins the two, and its 刷新 stands outside the loader, so it can be
 * tapped in any state.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'

interface Props {
  getName: (filter: { uid: number }) => Promise<string>
  uid: number
}

function Person({ getName, uid }: Props) {
  const person = useRecord({ fetcher: getName, filter: { uid } })
  return (
    <>
      <RecordLoader record={person}>{name => <Text>{name}</Text>}</RecordLoader>
      <Text onPress={person.retry}>刷新</Text>
    </>
  )
}

test('what one request answers is asked for again when it fails, and stays while it is loaded anew', async () => {
  // Each answer is queued just before the tap that asks for it, so each step settles only its own
  // request.
  const getName = vi.fn<Props['getName']>().mockRejectedValueOnce({ msg: '该用户已注销' })
  const { host } = await openPage(<Person getName={getName} uid={1} />)
  await screen.findByText('该用户已注销')
  getName.mockResolvedValueOnce('林晚')
  fireEvent.click(screen.getByText('点击重试'))
  await screen.findByText('林晚')

  getName.mockRejectedValueOnce({ msg: '刷新太频繁' })
  fireEvent.click(screen.getByText('刷新'))
  // With a record already there, a failed reload is only told through the host, and the old name
  // stays on the page.
  await waitFor(() => expect(JSON.stringify(host.log)).toContain('刷新太频繁'))
  screen.getByText('林晚')
  getName.mockResolvedValueOnce('林晚晚')
  fireEvent.click(screen.getByText('刷新'))
  await screen.findByText('林晚晚')
})

test('another filter begins anew, and its older answers are for nobody', async () => {
  // Keeps the `resolve` of each request under its uid, so that the test decides when and in which
  // order they are answered.
  const answers: Record<number, (name: string) => void> = {}
  const getName: Props['getName'] = ({ uid }) => new Promise(resolve => Object.assign(answers, { [uid]: resolve }))
  const { container, rerender } = render(<Person getName={getName} uid={1} />)
  await act(async () => answers[1]?.('林晚'))
  rerender(<Person getName={getName} uid={2} />)
  // 加载中... is the spinner's text and 刷新 the one beside the loader: the name of uid 1 is gone at
  // once, before uid 2 has answered.
  expect(container.textContent).toBe('加载中...刷新')
  rerender(<Person getName={getName} uid={3} />)
  await act(async () => answers[3]?.('沈嘉禾'))
  // The request for uid 2 is answered last, after the filter has moved on to 3, and must not
  // replace 沈嘉禾.
  await act(async () => answers[2]?.('周一诺'))
  expect(container.textContent).toBe('沈嘉禾刷新')
})
