import { failed } from '@/core/host/guardHost'
import { type Json, readJson } from '@/core/host/Json'
import { fetch_timeout } from '@/core/request/fetch_timeout'

type AnswersOnce<Args extends unknown[], Answer> = (...args: [...Args, (answer: Answer) => void]) => void

/** Asks a method that answers once, through its last argument. A host that lacks it or fails answers nothing. */
export const askHost = async <Args extends unknown[], Answer>(
  method: AnswersOnce<Args, Answer> | undefined,
  ...args: Args
) =>
  new Promise<Answer | undefined>(resolve => {
    const outcome: unknown = method ? method(...args, resolve) : failed
    Promise.resolve(outcome).then(end => end === failed && resolve(undefined))
  })

/** The same for methods that answer with JSON text. What is not of the fallback's kind counts as no answer. */
export const askHostJson = async <Args extends unknown[], T>(
  fallback: NoInfer<T>,
  method: AnswersOnce<Args, Json<T>> | undefined,
  ...args: Args
): Promise<T> => readAnswer(await askHost(method, ...args), fallback)

/** The same for what the host knows by itself, so that no page waits for ever: a member may take any time to decide. */
export const readHostJson = async <Args extends unknown[], T>(
  fallback: NoInfer<T>,
  method: AnswersOnce<Args, Json<T>> | undefined,
  ...args: Args
): Promise<T> => readAnswer(await inTime(askHost(method, ...args)), fallback)

const patience = 10_000

/** The answer, or nothing when the host takes longer than a request may. */
export const inTime = <Answer>(answer: Promise<Answer>) => fetch_timeout(answer, patience).catch(() => undefined)

function readAnswer<T>(text: Json<T> | undefined, fallback: T) {
  const value = readJson<T>(text, fallback)
  return fallback === null || kindOf(value) === kindOf(fallback) ? value : fallback
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)
