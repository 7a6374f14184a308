/** Every reply of the API. Its payload stands beside `result`. */
export type Reply<Fields = unknown> = Fields & {
  result: string
  error_code?: number
  error_msg?: string
  code?: number | string
  http_code?: number
  req_path?: string
  block_info?: unknown
}
