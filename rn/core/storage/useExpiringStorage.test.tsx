/*
 * Checks values that the phone forgets after a time, first through the hook and then through a
 * component wrapped by `withStorage`. Each visit mounts the hook anew and waits for its read, so
 * what it returns has come from storage. The tests look into `localStorage` as well, because
 * reading an expired or unreadable entry also removes it.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'
import { type StorageProps, withStorage } from '@/core/storage/withStorage'

async function visit(spec: string) {
  const { result } = renderHook(() => useExpiringStorage(spec, 'default'))
  expect(result.current[2]).toBe(false)
  await waitFor(() => expect(result.current[2]).toBe(true))
  return { value: result.current[0], set: result.current[1] }
}

const day = 86_400_000

// An entry lives while its expiry lies after the present: at `day - 1` one millisecond is left, at
// `day` none. A missing or non-numeric time counts as 0, so one millisecond later the value is
// gone.
test.each([
  [`tip:${day}`, day - 1, 'set'],
  [`tip:${day}`, day, 'default'],
  ['tip', 1, 'default'],
  ['tip:soon', 1, 'default'],
  ['tip:-1', 1000 * day, 'set'],
])('"%s" after %i ms is "%s"', async (spec, passed, expected) => {
  // With `Date` alone faked, the clock moves just when told, while the timers behind `waitFor`
  // keep running.
  vi.useFakeTimers({ toFake: ['Date'] })
  const { set } = await visit(spec)
  await act(() => set('set'))
  vi.setSystemTime(Date.now() + passed)

  expect((await visit(spec)).value).toBe(expected)
  expect(localStorage.getItem('tip') !== null).toBe(expected === 'set')
})

// None of these yields an `expire`, so 0 is taken, which is long past; the -1 in the spec matters
// for writing, not for reading.
test.each(['{broken', 'null', '7'])('the unreadable entry %s is removed', async text => {
  localStorage.setItem('tip', text)
  expect((await visit('tip:-1')).value).toBe('default')
  expect(localStorage.getItem('tip')).toBeNull()
})

test('each name has a value of its own, whichever is read last', async () => {
  for (const name of ['first', 'second'])
    localStorage.setItem(name, JSON.stringify({ expire: -1, data: `the ${name}` }))
  const { result, rerender } = renderHook(({ name }) => useExpiringStorage(`${name}:-1`, 'default'), {
    initialProps: { name: 'first' },
  })
  await waitFor(() => expect(result.current[0]).toBe('the first'))
  rerender({ name: 'second' })
  // Values are kept by name, so the first one's must not show while the second is still being
  // read.
  expect(result.current).toMatchObject(['default', {}, false])
  await waitFor(() => expect(result.current).toMatchObject(['the second', {}, true]))
})

const Tip = ({ text, setStorageValue }: { text: string } & StorageProps<boolean>) => (
  <Text onPress={() => setStorageValue(true)}>{text}</Text>
)

test('a prompt stays away once it has been put off', async () => {
  const OneTimeTip = withStorage(Tip, `tip:${day}`, false)
  const { container, unmount } = render(<OneTimeTip text="完善资料" />)
  expect(container.textContent).toBe('')
  fireEvent.click(await screen.findByText('完善资料'))
  // The setter writes to storage before it changes what is shown, so once the prompt is gone the
  // next visit can find the entry.
  await waitFor(() => expect(container.textContent).toBe(''))
  unmount()

  const drawn = vi.fn(Tip)
  const Again = withStorage(drawn, `tip:${day}`, false)
  render(<Again text="完善资料" />)
  // Lets the read finish. Without it the check would pass merely because nothing had been read
  // yet.
  await act(async () => {})
  expect(drawn).not.toHaveBeenCalled()
})
