/** Why a list asks for a page, as requests tell the server. */
export const FeedListActionFirstLoad = 'first_load'
export const FeedListActionLoadMore = 'load_more'
/** The member tapped the tab that is open, or chose another filter. */
export const FeedListActionTopTab = 'top_tab'
