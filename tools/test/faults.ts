import { configure, getConfig } from '@testing-library/react'
import { type TestContext, vi } from 'vitest'
import { hostRests } from './hostRests'

let fault: Error | undefined
let fail: (fault: Error) => void
let failure: Promise<never>

const { asyncWrapper } = getConfig()
configure({
  asyncWrapper: wait =>
    asyncWrapper(async () => {
      // After a fault, what the test waits for does not come any more.
      const look = () => Promise.race([wait(), failure])
      const found = await look()
      // What has just been drawn would not hear a finger yet, and what the host still does would come under it.
      await hostRests()
      return isStale(found) ? look() : found
    }),
})

/** The app has drawn something else in its place. */
const isStale = (found: unknown) => [found].flat().some(part => part instanceof Element && !part.isConnected)

/** Before each test. */
export function forgetFault() {
  fault = undefined
  failure = new Promise((_, reject) => {
    fail = reject
  })
  failure.catch(() => {})
}

/** The test fails with what went wrong in the app: its page alone would only say that something is not there. */
export function noteFault(error: unknown) {
  // Whoever silences the console expects it.
  if (fault || vi.isMockFunction(console.error)) return
  fault = error instanceof Error ? error : new Error(String(error))
  fail(fault)
}

/** What the app reports there is a slip in its code. */
const { error: print } = console
console.error = (...args) => {
  if (args[0] instanceof Error) noteFault(args[0])
  print(...args)
}

/** After each test. */
export function throwFault({ task }: TestContext) {
  if (fault && !task.result?.errors?.some(({ message }) => message === fault?.message)) throw fault
}
