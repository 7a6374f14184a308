import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { loopCheckMemSt } from '@/page/member/pay/memberDeal'

/** For a page that only sells: it closes once something was bought. */
export function useLoopCheckMemSt() {
  const { react_id = '' } = usePageContext()
  useBroadcast(membershipBought, () => KeltoNative.close_self?.(react_id))
  return { loopCheckMemSt }
}

interface GuidedList {
  /** Asks anew whether the member has a membership. */
  refresh: () => Promise<{ mem_st?: number } | undefined>
  setMemberGuideVisible: (isVisible: boolean) => void
  /** Shows the rest of the list, or leaves it where it ends. */
  handleLoadMore: (isMember: boolean) => void
}

/** For a list that keeps its further rows for members, behind a guide. */
export function useVipListener({ refresh, setMemberGuideVisible, handleLoadMore }: GuidedList) {
  useBroadcast(membershipBought, async () => {
    try {
      const member = await refresh()
      setMemberGuideVisible(false)
      if (member?.mem_st === 1) handleLoadMore(true)
      else setMemberGuideVisible(true)
    } catch {
      setMemberGuideVisible(false)
      handleLoadMore(false)
    }
  })
}
