/** The page of all search results names itself in a way that only the records want. */
export const getDirectChatSource = (from = '') => (from === 'webview#/search/contacts_all' ? 'search' : from)
