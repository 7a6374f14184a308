import { DeviceEventEmitter, NativeModules, Platform } from 'react-native'
import { mutate } from 'swr'
import { vi } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { runMemory } from '@/core/storage/runMemory'
import { createApi } from '../../sandbox/api/api'
import { HostLog } from '../../sandbox/host/HostLog'
import { createHost, type Host } from '../../sandbox/host/native/createHost'
import type { Surroundings } from '../../sandbox/host/native/HostParts'
import { lendViews } from '../../sandbox/host/platform/nativeViews'
import { defaults, type Switches } from '../../sandbox/host/Switches'
import { noteFault } from './faults'
import { hostOfCaller, isRunning, setRunningHost } from './runningHost'
import { isHostLate } from './troubles'

export interface TestSwitches extends Partial<Switches> {
  /**
   * Changes what the API answers: `(path, reply) => (path.includes('/like') ? { result: 'ok' } : reply)`. It may answer a
   * promise: that reply comes late.
   */
  answer?: (path: string, reply: unknown) => unknown
}

let tests = 0

/** Each test begins with nothing stored, and with a host as it comes. */
export function beginTest() {
  tests += 1
  localStorage.clear()
  startHost()
}

/** What an earlier test still had on its way to be stored is lost. */
function storageOfTest(): Surroundings['storage'] {
  const test = tests
  return {
    getItem: key => localStorage.getItem(key),
    setItem: (key, text) => test === tests && localStorage.setItem(key, text),
    removeItem: key => test === tests && localStorage.removeItem(key),
  }
}

/**
 * Starts the development host over a sample world of its own: `startHost({ mood: 'failing' })`. Every test begins with
 * one as it comes; a test that needs another starts it before it opens anything. The app knows nothing of the run
 * before, except for what it stored.
 */
export function startHost({ answer, ...switches }: TestSwitches = {}) {
  const log = new HostLog()
  const current = { ...defaults, ...switches }
  // A test with a clock of its own measures the app, and not the host.
  if (isHostLate) Object.defineProperty(current, 'callDelay', { get: () => (vi.isFakeTimers() ? 0 : 40) })
  Platform.OS = current.platform
  Object.assign(Platform, { Brand: current.brand, appVersion: current.version })
  let api: ReturnType<typeof createApi> | undefined
  const host: Host = createHost({
    async request(path, init) {
      api ??= createApi()
      const response = await api.request(path, init)
      const isMissing = response.status === 404 && /^\/(open|web)\//.test(path)
      const isPage = response.headers.get('Content-Type')?.startsWith('text/html')
      if (isPage || (!answer && !isMissing)) return response
      const known = await response.json()
      const reply = answer ? await answer(path, known) : known
      if (isMissing && reply === known) noteFault(known.error_msg)
      return Response.json(reply)
    },
    storage: storageOfTest(),
    switches: current,
    log,
    emit(name, event) {
      // What a host still had on its way when its test ended is nobody's business.
      if (isRunning(host)) DeviceEventEmitter.emit(name, event)
    },
  })
  setRunningHost(host)
  for (const name of Object.keys(host.modules)) lendModule(name as keyof Host['modules'])
  lendViews(current)
  Object.assign(globalThis, host.globals)
  globalThis.fetch = (...request) => hostOfCaller().fetch(...request)
  runMemory.clear()
  mutate(() => true, undefined)
  setCurrentPage({ auth_info: host.member, req: { component: '' }, react_id: '' })
  return { ...host, log, switches: current }
}

/** The app holds on to the records that it found first. */
function lendModule(name: keyof Host['modules']) {
  NativeModules[name] ??= {}
  const module = NativeModules[name]
  for (const method of Object.keys(module)) delete module[method]
  for (const [key, method] of Object.entries(hostOfCaller().modules[name])) {
    const call = (...args: unknown[]) => (Reflect.get(hostOfCaller().modules[name], key) ?? method)(...args)
    module[key] = typeof method === 'function' ? call : method
  }
}
