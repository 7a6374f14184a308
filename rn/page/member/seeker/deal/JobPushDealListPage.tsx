/*
 * Lists the orders page by page under the status tabs. The chosen tab and the fr of the route form
 * the filter by which usePagedList fetches, and the dealsChanged broadcast refreshes the list.
 * Refunds and changes of staff go through useDealForms: its handlers are bound to an order in each
 * card, and its forms are drawn once, beside the list and not inside a card.
 */
import { useMemo, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { DealCard } from '@/page/member/seeker/deal/DealCard'
import { DealStatusTabs } from '@/page/member/seeker/deal/DealStatusTabs'
import { dealCardProps } from '@/page/member/seeker/deal/dealCardProps'
import { fetchDeals } from '@/page/member/seeker/deal/dealRequests'
import { dealsChanged, refreshDeals } from '@/page/member/seeker/deal/dealSteps'
import { DealStatus, type JobPushDeal } from '@/page/member/seeker/deal/JobPushDeal'
import { useDealForms } from '@/page/member/seeker/deal/useDealForms'

/**
 * The value reader is imported as words because text is the part maker here.
 */
const route = record({ fr: words })

const { Notice } = makeParts((_tokens, isDark) => ({
  Notice: text({
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    color: isDark ? '#EDCD9F' : '#AD6500',
    backgroundColor: isDark ? '#33291A' : '#FFF3DC',
  }),
}))

/** The member's orders to be referred to jobs. */
export default function JobPushDealListPage() {
  const page = usePageContext()
  const { fr } = useRoute(route)
  // The tab lives in this state only. It starts at all, which goes into the filter as -1 like any
  // other status.
  const [status, setStatus] = useState(DealStatus.all)
  const deals = usePagedList({ fetcher: fetchDeals, filter: { fr, tab_type: status } })
  useBroadcast(dealsChanged, deals.refresh)
  const { forms, ...steps } = useDealForms({ fr })
  // renderDeal does not name the two handlers among its dependencies, so it relies on
  // useEffectEvent to reach those of the latest render. Using steps directly there would keep the
  // handlers of an earlier one.
  const onRefund = useEffectEvent(steps.onRefund)
  const onChangeStaff = useEffectEvent(steps.onChangeStaff)

  // Stays the same function while page and fr do, so a change of tab or an opened form does not
  // hand the list a new renderItem.
  const renderDeal = useMemo(
    () =>
      ({ item }: { item: JobPushDeal }) => (
        <DealCard
          {...dealCardProps(item)}
          fields={{ fr }}
          refresh={refreshDeals}
          onRefund={() => onRefund(item)}
          onChangeStaff={() => onChangeStaff(item)}
          onPress={() => openSchemaThrottle(page, screenRoute('JobPushDealOrderPage', { deal_id: item.id, fr }))}
        />
      ),
    [page, fr],
  )
  // Comes with the list's extra data. Until there is some, or if the text is empty, the list has
  // no header.
  const tip = deals.extra?.tip_text
  return (
    <Page pageTitle="内推订单">
      <DealStatusTabs status={status} onTabPress={setStatus} />
      <PagedFlatList
        pages={deals}
        keyExtractor={keyOf}
        renderItem={renderDeal}
        ListHeaderComponent={tip ? <Notice>{tip}</Notice> : null}
        emptyText="暂无内推订单"
        footerText="没有更多订单了"
      />
      {forms}
    </Page>
  )
}

const keyOf = ({ id }: JobPushDeal) => String(id)
