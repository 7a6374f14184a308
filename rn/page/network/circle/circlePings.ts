import { err_to_msg } from '@/core/request/RequestError'

/** Sends a record of the page. Without a name it sends nothing. */
export type CirclePing = (event_name: string, fields?: object) => void

/** Records what a request for people has brought, and passes it on. */
export async function reported<Answer extends { list: readonly unknown[] }>(
  request: Promise<Answer>,
  report: (fields: { action: string; req_result: string; msg?: string }) => void,
) {
  try {
    const answer = await request
    report({ action: 'request_data', req_result: answer.list.length > 0 ? 'normal' : 'no_data' })
    return answer
  } catch (error) {
    report({ action: 'request_data', req_result: 'error', msg: err_to_msg(error, '') })
    throw error
  }
}
