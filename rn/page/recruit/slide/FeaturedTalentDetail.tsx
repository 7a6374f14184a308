/*
 * Shows the selected talents as slides and decides what a tap on their buttons leads to. Greeting
 * goes through `useGreeting`, whose callback marks the talent as liked; a dislike is marked
 * directly, and both ways take the talent out of the list. Before a first greeting the membership
 * is checked, and who has none is sent to the membership page.
 */
import { MemId } from '@/components/member/MemId'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { fetchSlides } from '@/page/recruit/slide/fetchSlides'
import { getIsMember, markTalent } from '@/page/recruit/slide/slideApi'
import { TalentSlides } from '@/page/recruit/slide/TalentSlides'
import { useGreeting } from '@/page/recruit/slide/useGreeting'
import { followTalents } from '@/page/recruit/talent/followTalents'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

const fr = 'contact_recommend_talent_list'

const track = (action: 'contact' | 'dislike', { uid }: TalentItem) =>
  network_ping_v7({ event_name: `selected_people_detail.${action}.click`, fr, uid2: uid })

/**
 * Wrapped in an object as the record for `useRecord`; `onDirectChat` calls it again when that
 * record is not there yet.
 */
const fetchMember = async () => ({ isMember: await getIsMember() })

/** Talents that were selected for a recruiter, who likes them or not. Whoever was greeted is liked. */
function SelectedPeopleList() {
  const { u } = usePageContext().auth_info
  // No `date` is passed, which makes the request one for the selection and not for a day.
  const talents = usePagedList({ fetcher: fetchSlides, filter: { u }, follow: followTalents })
  const member = useRecord({ fetcher: fetchMember })

  const mark = (talent: TalentItem, type: 'like' | 'dislike') =>
    openAfterAsking(`mark of ${talent.uid}`, async () => {
      track('dislike', talent)
      // The list changes after the server has taken the mark. If the request fails, the line below
      // is skipped and the talent stays on the slides.
      await markTalent(u, talent, type)
      talents.changeList(list => list.filter(({ uid }) => !isSameId(uid, talent.uid)))
    }).catch(() => {})
  const { greet, sheet } = useGreeting(fr, talent => mark(talent, 'like'))
  const onDirectChat = async (talent: TalentItem) => {
    track('contact', talent)
    // Only the first words take a membership.
    if (talent.recent_dc_chat === 1) return greet(talent)
    try {
      // Mostly the answer was fetched with the page; a tap that comes earlier waits for a request
      // of its own, with progress shown if that is slow.
      const { isMember } = member.data ?? (await showProgressWhenSlow(fetchMember()))
      if (isMember) return greet(talent)
      openRecruiterPage('uh_memlist', { fr, target_mem_id: MemId.Recruitment })
    } catch (error) {
      toast_error_handler(error)
    }
  }
  return (
    <TalentSlides
      pageTitle="精选人才"
      talents={talents}
      pingScene={PingScenes.selectedPeopleList}
      fr={fr}
      largeCardHeight={394}
      emptyText="暂无更多精选人才"
      onDirectChat={onDirectChat}
      onDislike={talent => mark(talent, 'dislike')}
    >
      {sheet}
    </TalentSlides>
  )
}

const FeaturedTalentDetail = SelectedPeopleList
export default FeaturedTalentDetail
