import { NativeModules } from 'react-native'
import { toJson } from '@/core/host/Json'
import { withoutCredentials } from '@/core/request/withoutCredentials'

type Method = (...args: unknown[]) => unknown

interface Guarded {
  (...args: unknown[]): void
  /** The same call, for callers who must know of a failure: false. */
  attempt: (...args: unknown[]) => boolean | Promise<boolean>
}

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

function guard(method: Method, onFailure: (error: unknown) => void): Guarded {
  const fail = (error: unknown) => {
    onFailure(error)
    return false
  }
  const attempt: Guarded['attempt'] = (...args) => {
    try {
      const outcome = method(...args)
      return outcome instanceof Promise ? outcome.then(() => true, fail) : true
    } catch (error) {
      return fail(error)
    }
  }
  return Object.assign((...args: unknown[]) => void attempt(...args), { attempt })
}

/** Straight to the host's log: other records pass through the guard, and would report their own failure for ever. */
function report(method: string, error: unknown) {
  const { message = error, stack = '' } = Object(error) as Partial<Error>
  const record = { error_from: `host ${method}`, error: toJson({ message: String(message), stack }) }
  const send = NativeModules.KeltoNative?.log_v2_track_event
  if (send) guard(send, () => {})('catch_error', withoutCredentials(toJson(record)))
}

/** Calls a method of the host. False when it is missing or fails, which some hosts tell later. */
export const attemptCall = (method: object | undefined, args: unknown[]) =>
  method ? (method as Guarded).attempt(...args) : false
