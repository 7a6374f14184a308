import './screenSize'
import './countRenders'
import './elementStacks'
import './loadPictures'
import './patience'
import './quickStyles'
// Its heights are read once, too: before a test plays another phone.
import '@/components/theme/textStyles'
import { cleanup, configure, fireEvent } from '@testing-library/react'
import { afterEach, beforeEach } from 'vitest'
import { startClock, stopClock } from './clock'
import { forgetFault, throwFault } from './faults'
import { missingElement } from './missingElement'
import { beginTest, startHost } from './startHost'

configure({ getElementError: missingElement })

// The app looks for its native modules as soon as it is loaded.
startHost()

beforeEach(() => {
  forgetFault()
  startClock()
  beginTest()
})

afterEach(() => {
  cleanup()
  // After a tap by finger the page takes no mouse until the finger has moved, in the next test too.
  fireEvent.touchMove(document, { touches: [], changedTouches: [] })
  stopClock()
})
afterEach(throwFault)
