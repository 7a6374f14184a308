/*
 * Joins a page that brings its own top and sticky sections to the shared list of talents. It makes
 * and opens one store, starts it over when the position, subscription, list type or filters
 * change, and reports the total to the parent. Through its ref the parent can refresh or scroll up
 * without touching the store.
 */
import { observer } from 'mobx-react-lite'
import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { TalentBankCandidateCard } from '@/page/recruit/card/TalentBankCandidateCard'
import { RecommendedTalents, type RecommendedTalentsHandle } from '@/page/recruit/recommend/RecommendedTalents'
import { getJobFilterMap, type JobFilterMap } from '@/page/recruit/recommend/recommendFilters'
import { type RecommendKey, TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

export interface TalentRecommendListHandle {
  /** The same talents once more: those that are shown stay until the answer is here. */
  refresh: () => Promise<unknown>
  scrollToTop: () => void
}

interface Props extends TalentListFacts {
  ref?: Ref<TalentRecommendListHandle>
  /** With another one, or other filters, the list begins anew. */
  jdinfo?: RecommendKey
  subscripeFilter?: JobFilterMap
  memberLevel?: number
  paymentText?: string
  paymentStatus?: number
  paymentDisabled?: boolean
  /** Above the list, and below it what stays at the top. */
  renderTopSection: () => ReactNode
  renderStickySection: () => ReactElement
  setTotalNum?: (total: number) => void
  guardRecruitSearch?: () => boolean
  /** The list is pulled. */
  onRefresh?: () => unknown
}

const Card = memo(TalentBankCandidateCard)

/** The recommended talents in the older face of the index. */
export const TalentRecommendList = observer(function TalentRecommendList({
  ref,
  jdinfo = {},
  subscripeFilter,
  renderTopSection,
  renderStickySection,
  setTotalNum,
  onRefresh,
  dataVersion = 4,
  ...props
}: Props) {
  // The store is made once and keeps this function, which answers with the `dataVersion` of the
  // latest draw. Passing the number itself would fix the first one.
  const getVersion = useEffectEvent(async () => dataVersion)
  const [store] = useState(() => new TalentRecommendStore(getVersion))
  const list = useRef<RecommendedTalentsHandle>(null)
  // Taken apart because the effect below compares single values: a new `jdinfo` object with the
  // same content loads nothing.
  const { ejid, tsid, currentListType } = jdinfo
  const { total } = store
  const filter = subscripeFilter ?? getJobFilterMap()

  useImperativeHandle(ref, () => ({ refresh: store.pages.refresh, scrollToTop: () => list.current?.scrollToTop() }), [
    store,
  ])
  useEffect(() => store.open(), [store])

  // The parent may build a new filter object at each draw. Joined values such as '1,0' compare
  // equal as long as the filters do, so the list does not start over each time.
  const filterKey = Object.values(filter).join()
  // Scrolling and the filter come first, since `refreshList` empties the list and asks with the
  // filter set last.
  const show = useEffectEvent(() => {
    list.current?.showFirst()
    store.setFilter(filter)
    store.refreshList({ ejid, tsid, currentListType, forceRefresh: true })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them means other talents
  useEffect(() => {
    show()
  }, [ejid, tsid, currentListType, filterKey])

  const tellTotal = useEffectEvent((count: number) => setTotalNum?.(count))
  // Runs when the number changes, not when the callback does. Starting over sets the total to 0,
  // so after 35 the parent hears 0 and then the new count.
  useEffect(() => tellTotal(total), [total])

  const onApplyTrial = () =>
    ping('job_talent_signal_payment_pannel_upgrade_click', {
      mem_id: props.memberLevel,
      from: 'applicantlist',
      ...store.getCommonPingData(props.sid),
    })
  // `props` may replace the scene and the position above it, but not what follows. Without an
  // `onRefresh` of the parent, pulling the list refreshes the store's pages.
  return (
    <RecommendedTalents
      ref={list}
      pingScene={PingScenes.recruiterRecommend}
      position={ejid ? { ejid } : undefined}
      {...props}
      store={store}
      Card={Card}
      header={renderTopSection()}
      sticky={renderStickySection()}
      onRefresh={onRefresh ?? store.pages.refresh}
      onApplyTrial={onApplyTrial}
      isPart
    />
  )
})
