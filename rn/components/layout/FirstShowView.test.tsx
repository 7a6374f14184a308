/*
 * Checks on a real page stack that `FirstShowView` calls back once.
 */
import { openPage } from '@test/openPage'
import { act } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { FirstShowView } from '@/components/layout/FirstShowView'

test('tells of the first time only, also when the page returns', async () => {
  const onFirstShow = vi.fn()
  const { host } = await openPage(
    <FirstShowView onFirstShow={onFirstShow}>
      <Text>提示</Text>
    </FirstShowView>,
  )
  // Waits for the first call, since it need not have come when the page has opened.
  await expect.poll(() => onFirstShow.mock.calls.length).toBe(1)
  // Covers the page with another and then uncovers it, so a second call would be counted below.
  for (const move of [() => host.open('Other'), () => host.pages.close()]) await act(async () => move())
  expect(onFirstShow).toHaveBeenCalledTimes(1)
})
