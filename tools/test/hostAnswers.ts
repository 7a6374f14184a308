import { act } from '@testing-library/react'
import { hostOfCaller } from './runningHost'

/** Lets the host answer, and the app do what follows from that. It counts turns and no time: machines may be slow. */
export const hostAnswers = () =>
  act(async () => {
    do for (let turn = 0; turn < 20; turn++) await new Promise(resolve => setTimeout(resolve))
    while (hostOfCaller().bridge.calls > 0)
  })
