import { fetch_timeout } from '@/core/request/fetch_timeout'
import { forPageInFront } from '@/core/request/forPageInFront'
import { destinationOf, fitFor } from '@/core/request/requestUrl'
import { scriptFetch } from '@/core/request/scriptFetch'
import { toQuery } from '@/core/util/query'

export const formHeaders = { 'Content-Type': 'application/x-www-form-urlencoded' }

/** As long as the most patient screens wait for requests of their own. */
const timeLimit = 15_000

/** Fetches an address that the caller has built and signed; one of the `parse_json` readers then reads the response. */
export const get = async (url: string) => forPageInFront(fetch_timeout(scriptFetch(destinationOf(url).url), timeLimit))

export interface FormOptions extends Omit<RequestInit, 'body' | 'method'> {
  body?: object
  /** As for `kel_post`: who wrote or sent something is told that it failed. */
  outlivesPage?: boolean
}

/** The same for a form. */
export async function post(url: string, { body, headers = formHeaders, outlivesPage, ...options }: FormOptions = {}) {
  const destination = destinationOf(url, body)
  const sent = { ...options, method: 'POST', headers: fitFor(url, headers), body: body && toQuery(destination.params) }
  const answer = fetch_timeout(scriptFetch(destination.url, sent), timeLimit)
  return outlivesPage ? answer : forPageInFront(answer)
}
