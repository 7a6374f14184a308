import { attemptCall } from '@/core/host/guardHost'
import { type Json, readJson } from '@/core/host/Json'
import { fetch_timeout } from '@/core/request/fetch_timeout'

type Asked<Args extends unknown[], Answer extends unknown[]> =
  ((...args: [...Args, (...answer: Answer) => void]) => void) | undefined

/**
 * Asks a method that answers once, through its last argument. Answers all values that it gives, of which the first is
 * often an error; a host that lacks the method or fails gives none.
 */
export const askHostAll = <Args extends unknown[], Answer extends unknown[]>(
  method: Asked<Args, Answer>,
  ...args: Args
) =>
  new Promise<Partial<Answer>>(resolve => {
    const taken = attemptCall(method, [...args, (...answer: Answer) => resolve(answer)])
    Promise.resolve(taken).then(isTaken => isTaken || resolve([] as unknown as Partial<Answer>))
  })

/** The same for methods that answer with one value. */
export const askHost = async <Args extends unknown[], Answer>(method: Asked<Args, [Answer]>, ...args: Args) =>
  (await askHostAll(method, ...args))[0]

/** The same for methods that answer with JSON text. What is not of the fallback's kind counts as no answer. */
export const askHostJson = async <Args extends unknown[], T>(
  fallback: NoInfer<T>,
  method: Asked<Args, [Json<T>]>,
  ...args: Args
) => readAnswer(await askHost(method, ...args), fallback)

/** The same for what the host knows by itself, so that no page waits for ever. A member may take any time to decide. */
export const readHostJson = async <Args extends unknown[], T>(
  fallback: NoInfer<T>,
  method: Asked<Args, [Json<T>]>,
  ...args: Args
) => readAnswer(await inTime(askHost(method, ...args)), fallback)

const patience = 10_000

/** The answer, or nothing when the host takes longer than a request may. */
export const inTime = <Answer>(answer: Promise<Answer>) => fetch_timeout(answer, patience).catch(() => undefined)

export function readAnswer<T>(text: Json<T> | undefined, fallback: T) {
  const value = readJson<T>(text, fallback)
  return fallback === null || kindOf(value) === kindOf(fallback) ? value : fallback
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)
