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
  store.closePage()
}
