const channels: string[] = ['webview#/search/contacts', 'webview#/search/everything', 'webview#/search/contacts_all']

/** Whether the list shows people that the member has searched for. */
export const isToContact = (from = '') => channels.includes(from)

/** Whether who is found can be written to at once. */
export const isSearchAddDcAb = (value: number | string = '0') => [1, 2].includes(Number(value))
