import { AsyncLocalStorage } from 'node:async_hooks'
import type { Host } from '../../sandbox/host/native/createHost'

/** The host that was started last. */
let running: Host
const testOfCall = new AsyncLocalStorage<{ host?: Host }>()

export const runTest = (test: () => Promise<void>) => testOfCall.run({}, test)

export function setRunningHost(host: Host) {
  running = host
  const test = testOfCall.getStore()
  if (test) test.host = host
}

export const isRunning = (host: Host) => host === running

/** The host of the caller's own test: what the page of an earlier one still does reaches no other. */
export const hostOfCaller = () => testOfCall.getStore()?.host ?? running
