/** What the host may have set on the global object. */
export const hostGlobals = globalThis as {
  rn_ts_version?: string
  /** Begins with the name of the script layer and the digest of the bundle that runs, each with a slash behind it. */
  KeltoUserAgent?: string
  /** The host as web pages see it. */
  Kelto_Native?: { native_open_schema?: (target: string, data: null) => void }
  /** Set while the app is tested from outside: no development notices then. */
  __KT_AAT__?: boolean
}
