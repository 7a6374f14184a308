import './screenSize'
import './countRenders'
import './elementStacks'
import './loadPictures'
import './patience'
import './quickStyles'
// Its heights are read once, too: before a test plays another phone.
import '@/components/theme/textStyles'
import { cleanup, configure, fireEvent } from '@testing-library/react'
import { afterAll, afterEach, aroundEach, beforeEach, vi } from 'vitest'
import { allDrawn } from './allDrawn'
import { startClock, stopClock } from './clock'
import { forgetFault, throwFault } from './faults'
import { missingElement } from './missingElement'
import { runTest } from './runningHost'
import { beginTest, startHost } from './startHost'

configure({ getElementError: missingElement })

// The app looks for its native modules as soon as it is loaded.
startHost()

aroundEach(runTest)

beforeEach(() => {
  forgetFault()
  startClock()
  beginTest()
})

afterEach(async () => {
  cleanup()
  // After a tap by finger the page takes no mouse until the finger has moved, in the next test too.
  fireEvent.touchMove(document, { touches: [], changedTouches: [] })
  stopClock()
  // React would draw what the next test opens on the way of this one.
  await allDrawn()
})
afterEach(throwFault)

// A module that is still on its way when a file of tests ends is broken for all that follow.
afterAll(() => vi.dynamicImportSettled())
