/** Where the loading of a page, of a list or of its next page stands. */
export type LoadStatus = 'loading' | 'success' | 'empty' | 'error'
