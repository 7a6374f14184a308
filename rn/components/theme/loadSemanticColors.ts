/*
 * Asks the host for the colours of a mode and keeps the answer for the run. A call joins a running
 * request of its mode, takes a remembered answer while it is fresh, or else asks the host. One
 * answer and one running request are kept at a time, whatever the mode.
 */
import { isDarkMode } from '@/components/theme/isDarkMode'
import { hostDid } from '@/core/host/hostDid'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { forRun } from '@/core/storage/runMemory'

type Mode = 'light' | 'dark'
type Colors = Record<string, string>
type Callback = (colors: Colors) => void

/**
 * Ten minutes, in milliseconds.
 */
const freshFor = 600_000

interface Memory {
  answer?: { mode: Mode; at: number; colors: Colors }
  running?: { mode: Mode; waiting: Callback[] }
}
const memory = forRun((): Memory => ({}))

/** Asks the host for a mode's colours. False when it has none to give; the callback never runs before this returns. */
export function loadSemanticColors(callback?: Callback, mode: Mode = isDarkMode() ? 'dark' : 'light') {
  if (!KeltoNative.getSemanticColors) return false

  const { answer, running } = memory()
  if (running?.mode === mode) {
    if (callback) running.waiting.push(callback)
  } else if (answer?.mode === mode && Date.now() - answer.at < freshFor) {
    // Put off to a later turn, as the caller must have its return value first.
    if (callback) setTimeout(() => callback(answer.colors))
  } else {
    const request = { mode, waiting: callback ? [callback] : [] }
    memory().running = request
    const isAsked = hostDid(KeltoNative.getSemanticColors, mode, given => {
      // A request for the other mode may have taken this place meanwhile, and must not be cleared
      // by an older answer.
      if (memory().running === request) memory().running = undefined
      const colors = asColors(given)
      // The waiting callbacks are dropped without a call, and an earlier answer stays as it was.
      if (!colors) return
      memory().answer = { mode, at: Date.now(), colors }
      for (const wait of request.waiting) wait(colors)
    })
    // Otherwise later calls for this mode would join a request that nobody answers.
    if (!isAsked) memory().running = undefined
    return isAsked
  }
  return true
}

/** Hosts answer with a record or its JSON text. */
function asColors(given: unknown): Colors | undefined {
  const record = typeof given === 'string' ? readJson<unknown>(given, undefined) : given
  if (!record || typeof record !== 'object') return undefined
  // Of { "bg-page": "#101010", "v": 2 } only bg-page is left. A record without any string counts
  // as no answer.
  const colors = Object.entries(record).filter(([, value]) => typeof value === 'string')
  return colors.length > 0 ? Object.fromEntries(colors) : undefined
}
