import { openRNPage } from '@/core/navigation/openSchema'
import { showcaseJobAdded } from '@/page/person/showcase/showcaseNews'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

export type MemberKind = 'recruitmentMem' | 'notRecruitmentMem'

/** Where the recruiter goes once a position is published. `hasChosen`: the way to the membership was offered already. */
export async function publishJobAction(
  store: PublishStore,
  _kind: MemberKind,
  _mem_id: number,
  _meetLimit: string,
  _hasChosen = false,
) {
  const { route, page, memInfo } = store
  if (route.fr === 'profile_showcase') {
    // The list that has opened the form waits for the news; otherwise it opens now.
    if (route.source === 'profile_showcase')
      openRNPage(page, 'ProfileJobShowCaseList', { isMe: true, isMember: Number(memInfo.mem_st === 1) })
    else showcaseJobAdded.send({})
  }
  store.closePage()
}
