import { type Json, readJson } from '@/core/host/Json'

type AnswersOnce<Args extends unknown[], Answer> = (...args: [...Args, (answer: Answer) => void]) => void

/** Asks a method that answers once, through its last argument. A host without it answers nothing. */
export const askHost = async <Args extends unknown[], Answer>(
  method: AnswersOnce<Args, Answer> | undefined,
  ...args: Args
) => (method ? new Promise<Answer>(resolve => method(...args, resolve)) : undefined)

/** The same for methods that answer with JSON text. Never rejects. */
export const askHostJson = async <Args extends unknown[], T>(
  fallback: NoInfer<T>,
  method: AnswersOnce<Args, Json<T>> | undefined,
  ...args: Args
): Promise<T> => readJson<T>(await askHost(method, ...args).catch(() => undefined), fallback)
