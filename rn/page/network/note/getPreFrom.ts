const popups: Record<string, string> = {
  'webview#/search/contacts_all': 'search_contact_list.add_friend_popup',
  'webview#/search/contacts': 'search_list_contact.add_friend_popup',
  'webview#/search/everything': 'search_result.add_friend_popup',
}

/** Names a tracking record of the note page after the search that led there. */
export const getPreFrom = (source = '', kind = 'content') =>
  `${popups[source] ?? 'other'}.${kind === 'content' ? 'close' : 'send_text'}`
