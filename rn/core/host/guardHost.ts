import { NativeModules } from 'react-native'
import { toJson } from '@/core/host/Json'
import { withoutCredentials } from '@/core/request/withoutCredentials'

type Method = (...args: unknown[]) => unknown

/** What a call gives back when the host failed. Its type says nothing of it: `hostDid` and `askHost` look. */
export const failed = false

/**
 * The host's module as the app calls it. What a method throws or rejects is reported, and never reaches the caller; a
 * method that the host lacks is missing here too.
 */
export const guardHost = <Module extends object>(module: Module) =>
  new Proxy(module, {
    get(module, name) {
      const method = Reflect.get(module, name)
      // Who sends a request waits for its failure.
      if (typeof method !== 'function' || name === 'sendRequest') return method
      return guard(method.bind(module), error => report(String(name), error))
    },
  })

const guard = (method: Method, onFailure: (error: unknown) => void): Method => {
  const fail = (error: unknown) => {
    onFailure(error)
    return failed
  }
  return (...args) => {
    try {
      const outcome = method(...args)
      return outcome instanceof Promise ? outcome.then(() => undefined, fail) : undefined
    } catch (error) {
      return fail(error)
    }
  }
}

/** Straight to the host's log: other records pass through the guard, and would report their own failure for ever. */
function report(method: string, error: unknown) {
  const { message = error, stack = '' } = Object(error) as Partial<Error>
  const record = { error_from: `host ${method}`, error: toJson({ message: String(message), stack }) }
  const send = NativeModules.KeltoNative?.log_v2_track_event
  if (send) guard(send, () => {})('catch_error', withoutCredentials(toJson(record)))
}
