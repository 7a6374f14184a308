import type { ReactElement } from 'react'
import { usePagedList } from '@/core/list/usePagedList'
import { useMyCard } from '@/core/member/useMyCard'
import { MemberSaleContactList } from '@/page/network/sale/lead/MemberSaleContactList'
import { fetchLeads, followLeadRows } from '@/page/network/sale/search/leadLists'

interface Props {
  /** Without one, those whom the server recommends. */
  word?: string
  from: string
  header?: ReactElement
  tabLabel?: string
}

/** Leads as the search finds them. */
export function LeadList({ word = '', from, header }: Props) {
  const pages = usePagedList({ fetcher: fetchLeads, filter: word, follow: followLeadRows })
  const { data: my_card, settled } = useMyCard()
  const { highlight_words, sid } = pages.extra ?? {}
  return (
    <MemberSaleContactList
      // What stands under a lead depends on the viewer's membership: it would change under his eyes.
      contacts={settled ? pages.list : []}
      pages={settled ? pages : { ...pages, status: 'loading' }}
      my_card={my_card}
      highlight_words={highlight_words}
      from={from}
      sid={sid}
      ListHeaderComponent={header}
      emptyText={word ? '没有找到相关线索' : '暂无推荐线索，搜索试试'}
      footerText="没有更多线索了"
    />
  )
}
