/** What the host may have set on the global object. */
export const hostGlobals = globalThis as {
  rn_ts_version?: string
  /** Set while the app is tested from outside: no development notices then. */
  __KT_AAT__?: boolean
}
