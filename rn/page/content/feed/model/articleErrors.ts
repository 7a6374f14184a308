const errorTypes: Record<string, string> = { cache_show: 'cache', refresh_show: 'refresh' }

/** How an article that could not be loaded anew is shown. */
export const getErrorType = (show_type?: string) => errorTypes[show_type ?? ''] ?? ''

/** Neither the server nor its response gave a code. */
export const ERROR_CODE = { NETWORK_ERR: 100_000 }
