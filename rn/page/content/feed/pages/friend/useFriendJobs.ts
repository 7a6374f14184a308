import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getVariables } from '@/core/variables/getVariables'
import { atLeast } from '@/core/variables/uiVersion'
import type { FriendFeedListStore } from '@/page/content/feed/pages/friend/FriendFeedListStore'

const knowsExtroverts = atLeast('6.2.62')

/** Asks for further cards from the next request on, where the member works with people. The first page does not wait. */
export function useFriendJobs(store: FriendFeedListStore) {
  const { version } = usePageContext().auth_info
  useEffect(() => {
    if (!knowsExtroverts(version)) return
    Promise.all([getVariables({ connections_tab_member: 0 }), store.getIsExtrovertedJobs()]).then(
      ([{ connections_tab_member, isCatchError }, { is_extroverted_jobs }]) => {
        if (isCatchError) return
        const d1_card_exp = Number(Boolean(is_extroverted_jobs) && connections_tab_member === '2')
        store.setRequestExtra({ ...store.request_extra, d1_card_exp })
      },
      () => {},
    )
  }, [store, version])
}
