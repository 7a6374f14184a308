/*
 * Follows in the host's log when a scroll view is registered: at once for a view, after the delay
 * for a ref.
 */
import { openPage } from '@test/openPage'
import { cleanup } from '@testing-library/react'
import { createRef } from 'react'
import { ScrollView } from 'react-native'
import { expect, test } from 'vitest'
import { addSlideBackScrollView } from '@/core/device/addSlideBackScrollView'

const later = (time: number) => new Promise(resolve => setTimeout(resolve, time))

test('the host learns of a scroll view while it is there', async () => {
  const scroll = createRef<ScrollView>()
  const { host } = await openPage(<ScrollView ref={scroll} />)
  const registered = () => host.log.entries.filter(({ title }) => title === 'addSlideBackScrollView')

  addSlideBackScrollView('1', scroll.current)
  addSlideBackScrollView('1', scroll, 20)
  expect(registered()).toMatchObject([{ detail: ['1', expect.any(Number)] }])
  await later(30)
  expect(registered()).toHaveLength(2)

  addSlideBackScrollView('1', scroll, 20)
  // Unmounting empties the ref before the 20 ms are over, so the timer finds no view and the count
  // stays at two.
  cleanup()
  await later(30)
  expect(registered()).toHaveLength(2)
})
