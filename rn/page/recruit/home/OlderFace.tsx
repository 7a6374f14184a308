/*
 * Draws one of four things: a loader, an error, a page for recruiters without a position, or the
 * talent list with its drop-down of positions. Mounting starts the requests, and the observed tab,
 * with its jds and team stores, then decides which one is drawn. The list is reached through a ref
 * for scrolling and refreshing, and hands its total up so that the sticky section can show it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { KTScrollView } from '@/components/list/KTScrollView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { JdStickySection } from '@/page/recruit/home/JdStickySection'
import { NoJdTalents } from '@/page/recruit/home/NoJdTalents'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { teamVersion } from '@/page/recruit/home/RecruiterTeam'
import { RecruiterTop } from '@/page/recruit/home/RecruiterTop'
import { SubscriptionSection } from '@/page/recruit/home/SubscriptionSection'
import { useTabRefresh } from '@/page/recruit/home/useTabRefresh'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import { JdDropdown } from '@/page/recruit/position/JdDropdown'
import { TalentRecommendList, type TalentRecommendListHandle } from '@/page/recruit/recommend/TalentRecommendList'
import { addSubscription } from '@/page/recruit/subscription/addSubscription'
import { isFull } from '@/page/recruit/subscription/subscriptions'
import { TalentSubscribeEmpty } from '@/page/recruit/subscription/TalentSubscribeEmpty'
import { TalentSubscribePanel } from '@/page/recruit/subscription/TalentSubscribePanel'

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** The tab as recruiters without a team workbench know it: the talents for one of their positions or subscriptions. */
export const OlderFace = observer(function OlderFace({ tab }: { tab: RecruiterTab }) {
  // The status can be undefined, so an empty object stands in and the flags below read as
  // undefined instead of throwing.
  const { jds, status = {}, variables } = tab
  const { jobList, currentJdInfo, currentListType, subscriptions, errorMsg } = jds
  const list = useRef<TalentRecommendListHandle>(null)
  const [showJdList, setShowJdList] = useState(false)
  const [total, setTotal] = useState(0)

  // What jds.open() returns becomes the effect's cleanup, run on unmount or when the tab changes.
  useEffect(() => {
    tab.loadOlderFace()
    return jds.open()
  }, [tab, jds])

  // Another position or subscription in force loads its own talents.
  const refreshCurrentList = () => Promise.all([jds.getJdList(), list.current?.refresh()])
  // The ref is null while the loader, the error or the page without a position is drawn. Then
  // nothing scrolls and only the positions are fetched again.
  useTabRefresh(() => {
    list.current?.scrollToTop()
    return refreshCurrentList()
  })

  // These early returns must stay below the hooks, which React needs in the same order in every
  // render. The team is waited for too, because its version decides further down which page is
  // drawn.
  if (!jobList || tab.team.loadingTeam) return <BlockLoader status="loading" />
  // An error takes the screen only when there is no position to show. Positions already loaded
  // stay in spite of it, and an empty list without an error goes on to the page below.
  if (jobList.length === 0 && errorMsg) {
    return <BlockLoader status="error" loaderErrorTitle={errorMsg} onErrorClick={jds.start} />
  }
  // With can_show 1 and team version 4 the subscriptions replace the talent list, even for a
  // recruiter who has positions.
  const isTeamList = subscriptions.can_show === 1 && tab.team.version === teamVersion
  if (status.showJdPublishment || jobList.length === 0 || isTeamList) {
    return (
      <Frame>
        <KTScrollView isMainScrollView contentContainerStyle={whole}>
          <RecruiterTop tab={tab} />
          <WithoutJd tab={tab} />
        </KTScrollView>
      </Frame>
    )
  }
  // Without a current entry all three are undefined, and without an ejid no position is passed. A
  // tsid of 7 becomes "7", while a missing one must stay undefined and not turn into the text
  // "undefined".
  const { ejid, jid, tsid } = currentJdInfo ?? {}
  return (
    <Frame>
      <TalentRecommendList
        ref={list}
        jdinfo={{ ejid, tsid: tsid === undefined ? undefined : String(tsid), currentListType }}
        position={ejid ? { ejid, jid } : undefined}
        subscripeFilter={jds.subscripeFilter}
        sid={jds.log_sid}
        dataVersion={tab.team.version}
        setTotalNum={setTotal}
        onRefresh={refreshCurrentList}
        renderTopSection={() => <RecruiterTop tab={tab} />}
        renderStickySection={() => <JdStickySection jds={jds} total={total} onOpenList={() => setShowJdList(true)} />}
        guardRecruitSearch={tab.guardRecruitSearch}
        memberLevel={status.memberLevel}
        paymentText={status.paymentText}
        paymentStatus={status.paymentStatus}
        paymentDisabled={Boolean(status.paymentDisabled)}
        talentBankFeature={Boolean(status.talentBankFeature)}
        jumpMemberCenterFr={status.jumpMemberCenterFr}
        showMatchTags={variables.jobs_talent_list_show_match_tags === 'a'}
        initFrom="recruiter_index"
        virPhoneConsultationForJobIndexRecommended={String(
          variables.vir_phone_consultation_for_jobIndex_recommended ?? '',
        )}
        communicateNowCommercializeSwitch={String(variables.communicate_now_commercialize_switch ?? '')}
      />
      <JdDropdown
        showJdList={showJdList}
        jobList={jobList}
        currentJdInfo={currentJdInfo}
        onJdItemClick={entry => jds.onJdItemClick(entry)}
        onClose={() => setShowJdList(false)}
        callback={() => jds.getJdList()}
      >
        {subscriptions.can_show === 1 && subscriptions.list?.length ? (
          <TalentSubscribePanel
            data={subscriptions.list}
            onCloseModal={() => setShowJdList(false)}
            setSubscripeSearch={jds.setSubscripeSearch}
          />
        ) : null}
      </JdDropdown>
    </Frame>
  )
})

/** In the place of the talents: a way to the first position or subscription. */
const WithoutJd = observer(function WithoutJd({ tab }: { tab: RecruiterTab }) {
  const page = usePageContext()
  const { jds, team } = tab
  const { subscriptions, recommendTalentData, log_sid } = jds
  // Any version but 1 counts, also an undefined one, as after a failed first load. So with
  // can_show 1, version 4 gives the subscription section, version 1 falls through to the talents
  // or the publish page, and the rest get the invitation to subscribe.
  const isInvited = subscriptions.can_show === 1 && team.version !== 1
  if (isInvited && team.version === teamVersion) return <SubscriptionSection tab={tab} />
  if (isInvited) {
    return <TalentSubscribeEmpty handleAddSubscribe={() => addSubscription(isFull(subscriptions), 'home_tab3')} />
  }
  if (recommendTalentData.length > 0) return <NoJdTalents talents={recommendTalentData} sid={log_sid} />
  // Reached only when there is neither an invitation to subscribe nor a talent to recommend.
  const publish = () => openPublishJobForm(page, 'publish_v2', { fr: 'job_recruitor_empty' })
  return <EmptyPageView title="请先发布一个职位" btnText="去发布" btnClick={publish} style={lower} />
})

/**
 * The content grows to at least the height of the scroll view, which gives the child with the
 * style below room to centre in; taller content still scrolls.
 */
const whole = { flexGrow: 1 }
// In the middle of what is left of the screen.
const lower = { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 } as const
