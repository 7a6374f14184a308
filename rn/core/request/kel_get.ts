import { type AskOptions, mainRequest } from '@/core/request/mainRequest'

/** Asks the API. Resolves with the whole reply; rejects with a `RequestError` whose `msg` the caller shows. */
export const kel_get = <Fields>(path: string, params?: object | null, host?: string, options?: AskOptions) =>
  mainRequest<Fields>(path, params, host, { ...options, method: 'GET' })

/** The same with the parameters in the body. Nested values are JSON text already. */
export const kel_post = <Fields>(path: string, params?: object | null, host?: string, options?: AskOptions) =>
  mainRequest<Fields>(path, params, host, { ...options, method: 'POST' })
