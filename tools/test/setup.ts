import './countRenders'
import { cleanup, configure, fireEvent } from '@testing-library/react'
import { afterEach, beforeEach, vi } from 'vitest'
import { missingElement } from './missingElement'
import { beginTest, startHost } from './startHost'

// As long as `expect.poll`.
configure({ asyncUtilTimeout: 30_000, getElementError: missingElement })

// The app looks for its native modules as soon as it is loaded.
startHost()

let now = Date.now()

beforeEach(() => {
  // The clock runs, but a minute after the last test: a double tap, which opens one page, must not reach from one test
  // into the next.
  now += 60_000
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now })
  beginTest()
})

afterEach(() => {
  cleanup()
  // After a tap by finger the page takes no mouse until the finger has moved, in the next test too.
  fireEvent.touchMove(document, { touches: [], changedTouches: [] })
  // Some tests let time go by.
  now = Date.now()
  vi.useRealTimers()
})
