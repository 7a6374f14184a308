import { useState } from 'react'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { refreshMyCard } from '@/core/member/useMyCard'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { usePageContext } from '@/core/page/PageContext'

/** The viewer's membership: what the host knew when the page opened, until one is bought. */
export function useMemInfo() {
  const { auth_info } = usePageContext()
  const [bought, setBought] = useState<AuthInfo['mem_info']>()
  useBroadcast(membershipBought, async () => {
    const { mem_id, mem_st } = await refreshMyCard()
    if (mem_st === 1) setBought({ mem_id, mem_st })
  })
  return bought ?? auth_info.mem_info
}
