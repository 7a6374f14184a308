import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { FollowButtonView } from '@/components/button/FollowButtonView'

test('the button takes the state that its request gives; a failed one is told and changes nothing', async () => {
  const { log } = startHost()
  const fetchFollow = vi
    .fn()
    .mockResolvedValueOnce(1)
    .mockRejectedValueOnce({ msg: '服务繁忙' })
    .mockResolvedValueOnce(0)
  const onPress = vi.fn()
  render(<FollowButtonView followed={0} onPress={onPress} fetchFollow={fetchFollow} />)
  const tap = () => fireEvent.click(screen.getByRole('button'))

  tap()
  tap()
  expect(fetchFollow).toHaveBeenCalledTimes(1)
  await screen.findByText('已关注')
  tap()
  await vi.waitFor(() => expect(log.entries.map(({ note }) => note)).toEqual(['服务繁忙']))
  expect(screen.getByRole('button').textContent).toBe('已关注')
  tap()
  await screen.findByText('关注')
  expect(onPress.mock.calls).toEqual([[false], [true], [true]])
})
