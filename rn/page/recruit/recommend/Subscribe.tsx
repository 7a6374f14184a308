/*
 * Shows the talents of a subscription or a position, with a choice of subscription, filter chips
 * and two tabs. Those choices are local state; an effect watches them and tells the store to load
 * anew, and `RecommendedTalents` draws what the store holds. The facts about membership and
 * switches come with the route, or are fetched when it brings no `currentJob`.
 */
import { xor } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import { checkWorkbenchTeam } from '@/page/recruit/checkWorkbenchTeam'
import { hearReloads } from '@/page/recruit/hearReloads'
import { fetchTalentSwitches } from '@/page/recruit/recommend/fetchTalentSwitches'
import { RecommendedTalents, type RecommendedTalentsHandle } from '@/page/recruit/recommend/RecommendedTalents'
import { type RecommendTab, RecommendTabs } from '@/page/recruit/recommend/RecommendTabs'
import { getJobFilterMap, jobFilterLabels } from '@/page/recruit/recommend/recommendFilters'
import { type NamedSubscription, SubscriptionChoice } from '@/page/recruit/recommend/SubscriptionChoice'
import { type SubscribeRoute, subscribeRoute } from '@/page/recruit/recommend/subscribeRoute'
import { TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { fetchRecruiterStatus } from '@/page/recruit/talent/recruiterStatus'

const { Top } = makeParts(() => ({ Top: view({ gap: 4, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 }) }))

/**
 * Turns { 7: 'A' } into one entry with id '7' and title 'A'; without titles the list is empty.
 * Keys that are whole numbers come in rising order, whatever order they were written in, so { 31:
 * 'B', 7: 'A' } starts with 7.
 */
const namesOf = (titles: Record<string, string> = {}): NamedSubscription[] =>
  Object.entries(titles).map(([id, title]) => ({ id, title }))

/** What the page is about at first: a subscription, or else a position. */
function firstKey({ currentJob, jdinfo = {}, ejid, tsid }: SubscribeRoute): { ejid?: string; tsid?: string } {
  // A named subscription wins over every other key, and `ejid` is then left out.
  const [subscription] = namesOf(currentJob)
  if (subscription) return { tsid: subscription.id }
  // An empty `ejid` in `jdinfo` gives way to that of the route, but `tsid` gives way only when it
  // is null or undefined, so 0 stays.
  const key = { ejid: jdinfo.ejid || ejid, tsid: jdinfo.tsid ?? tsid }
  // A number becomes text, as the ids from `namesOf` are: 12 turns into '12'.
  return { ...key, tsid: key.tsid === undefined ? undefined : String(key.tsid) }
}

/** What a list of subscriptions hands over. Links name the subscription alone. */
async function fetchHanded(isLink: boolean) {
  if (!isLink) return {}
  // Both are asked at once. A failed status counts as no facts, while a failure of the switches
  // fails the whole answer.
  const [status, switches] = await Promise.all([fetchRecruiterStatus().catch(() => ({})), fetchTalentSwitches()])
  return { ...status, ...switches }
}

/** The talents that were found for a subscription. */
export default function Subscribe() {
  const page = usePageContext()
  const opened = useRoute(subscribeRoute)
  const { data: asked } = useRecord({ fetcher: fetchHanded, filter: opened.currentJob === undefined })
  // What the route brings wins over what was asked. Until the answer is here, `asked` adds
  // nothing.
  const route = { ...asked, ...opened }
  const { jobs = {}, currentTabInfo } = route
  const [store] = useState(() => new TalentRecommendStore())
  const list = useRef<RecommendedTalentsHandle>(null)

  // Read from the route at the first draw only. From then on the page's own choices change these
  // states, and a later answer does not reset them.
  const [key, setKey] = useState(() => firstKey(route))
  const [currentJob, setCurrentJob] = useState(() => namesOf(route.currentJob)[0])
  const [tab, setTab] = useState<RecommendTab>(currentTabInfo === 'talentTrend' ? 'talentTrend' : 'talentList')
  const [jobFilterList, setJobFilterList] = useState<readonly string[]>(jobs.jobFilterList ?? [])

  const currentListType = tab === 'talentTrend' ? 1 : 0
  // The filter has to be set before `refreshList`, which asks for the first page with it. The load
  // is forced because a change of chips leaves the key and the list type as they were, and the
  // store would otherwise take the list as already shown.
  const show = useEffectEvent(() => {
    list.current?.showFirst()
    store.setFilter(getJobFilterMap(jobFilterList))
    store.refreshList({ ...key, currentListType, forceRefresh: true })
  })
  const start = useEffectEvent(() => checkWorkbenchTeam(page))
  // It stands before the effect that loads, so the store is open when the first page is asked for.
  // What it returns ends both the store's listening and that for reloads.
  useEffect(() => {
    start()
    return hearAll(
      store.open(),
      hearReloads(({ subscriptions }) => subscriptions && store.pages.refresh()),
    )
  }, [store])
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice shows other talents
  useEffect(() => {
    show()
  }, [key, currentListType, jobFilterList])

  // Adds a label that is missing and removes one that is there: with 'a' chosen, 'b' gives both
  // and 'a' gives none. The new array is what sets off the load.
  const toggle = (label: string) => setJobFilterList(xor(jobFilterList, [label]))
  return (
    <Page pageTitle="推荐人才">
      <RecommendedTalents
        ref={list}
        store={store}
        onRefresh={store.pages.refresh}
        pingScene={PingScenes.talentSubscribe}
        position={key.ejid ? { ejid: key.ejid } : undefined}
        sid={route.sid}
        memberLevel={route.memberLevel}
        paymentText={route.paymentText}
        paymentStatus={route.paymentStatus}
        paymentDisabled={Boolean(route.paymentDisabled)}
        talentBankFeature={Boolean(route.talentBankFeature)}
        showMatchTags={Boolean(route.showJdMatchTagsForTalentMatch)}
        jumpMemberCenterFr={route.jumpMemberCenterFr}
        header={
          <Top>
            {currentJob ? (
              <SubscriptionChoice
                current={currentJob}
                subscriptions={jobs.jobName?.flatMap(namesOf) ?? []}
                onChoose={subscription => {
                  setCurrentJob(subscription)
                  // This replaces the whole key, so an `ejid` from before is gone. It is a new
                  // object each time, so choosing the current subscription again also loads its
                  // talents again.
                  setKey({ tsid: subscription.id })
                }}
              />
            ) : null}
            <ChoiceChips
              size="s"
              onPage={useIsNewLook()}
              accessibilityLabel="筛选"
              options={jobFilterLabels}
              chosen={jobFilterList}
              onToggle={toggle}
            />
          </Top>
        }
        sticky={<RecommendTabs tab={tab} onTabClicked={setTab} />}
      />
    </Page>
  )
}
