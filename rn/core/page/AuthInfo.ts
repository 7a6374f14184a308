/** The signed-in member's authentication record. */
export interface AuthInfo {
  u: string
  uid?: string
  version?: string
  appid?: string
  channel?: string
  access_token?: string
  mem_info?: { mem_id: number; mem_st: number }
}
