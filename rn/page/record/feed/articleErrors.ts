const errorTypes = new Map<unknown, string>([
  ['cache_show', 'cache'],
  ['refresh_show', 'refresh'],
])

/** How an article that could not be loaded anew is shown. */
export const getErrorType = (show_type?: string) => errorTypes.get(show_type) ?? ''

/** Neither the server nor its response gave a code. */
export const ERROR_CODE = { NETWORK_ERR: 100_000 }
