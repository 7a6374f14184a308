import { asReply } from '@/core/request/Reply'
import { transportText, unreadableText, worded } from '@/core/request/RequestError'

/** The script's own fetch. */
export const scriptFetch = (url: string, options?: RequestInit) =>
  fetch(url, options).catch(error => {
    throw worded(Object(error), transportText(Object(error).message))
  })

/** The reply in a response of that fetch. */
export const replyIn = (response: Response) =>
  response
    .json()
    .then(asReply)
    .catch(error => {
      throw worded(Object(error), unreadableText)
    })
