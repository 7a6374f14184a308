import { asReply } from '@/core/request/Reply'
import { transportText, unreadableText } from '@/core/request/RequestError'

/** The script's own fetch. */
export const scriptFetch = (url: string, options?: RequestInit) =>
  fetch(url, options).catch(error => rethrow(error, transportText(Object(error).message)))

/** The reply in a response of that fetch. */
export const replyIn = (response: Response) =>
  response
    .json()
    .then(asReply)
    .catch(error => rethrow(error, unreadableText))

/** It stays the platform's error, but speaks to members: callers show its `msg`, some its `message`. */
function rethrow(cause: unknown, text: string): never {
  const error = Object(cause)
  const words = { value: text, configurable: true, writable: true }
  throw Object.defineProperties(error, { msg: words, message: words })
}
