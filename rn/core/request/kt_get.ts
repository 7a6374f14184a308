import { AppConfig } from '@/core/config/AppConfig'
import { type AskOptions, mainRequest } from '@/core/request/mainRequest'
import type { Reply } from '@/core/request/Reply'

// The third request layer: the main road, for services that answer a `code` or `ret` of their own in the place of
// `result`. Their callers read it themselves.

type HostOrOptions = string | AskOptions

export const kt_get = <Fields>(path: string, params?: object | null, target?: HostOrOptions) =>
  ask<Fields>(path, params, target, 'GET')

export const kt_post = <Fields>(path: string, params?: object | null, target?: HostOrOptions) =>
  ask<Fields>(path, params, target, 'POST')

/** Takes the path first and the parameters later. */
const request =
  (path: string, target?: HostOrOptions) =>
  <Fields>(params?: object | null) =>
    ask<Fields>(path, params, target)

const devhost = () => AppConfig.online_url

export default Object.assign(request, { get: request, devhost })

function ask<Fields>(path: string, params?: object | null, target?: HostOrOptions, method?: AskOptions['method']) {
  const [host, options] = typeof target === 'object' ? [undefined, target] : [target, undefined]
  return mainRequest<Fields>(path, params, host, { ...options, method: method ?? options?.method }, hasOwnCode)
}

const hasOwnCode = ({ result, error_code, error_msg }: Reply) => !result && !error_code && !error_msg
