/*
 * Types the exchange of requests and replies with the host. `sendRequest` gives a promise that
 * `guardHost` leaves unguarded, so its caller must handle the rejection.
 */
import type { Json } from '@/core/host/Json'

export interface RequestOptions {
  method?: 'GET' | 'POST'
  headers?: Record<string, string>
  body?: string
  add_common_params?: boolean
}

export interface HostReply {
  begin_request_ts?: number
  end_response_ts?: number
  /**
   * Still text here; whoever reads it has to parse it.
   */
  data: string
  http_code: number
}

export interface RequestMethods {
  /** Rejects with an error that carries `code`, `message` and `responseText`. */
  sendRequest: (url: string, options: Json<RequestOptions>) => Promise<HostReply>
  banCaptcha: (empty: '', block_info: unknown, url: string, done: () => void) => void
}
