import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'

export interface SavedExperience {
  id?: string | number
  company?: string
  cid?: string | number
  school?: string
  sid?: string | number
  /** 1 on the one experience that the member's card shows. */
  cur?: number | string
}

/** Opens the colleagues whom a member may know from a job that was just edited. Rejects when there are none to open. */
export async function openExpFriendsTags(
  inGuideFlow: boolean,
  exp: SavedExperience | undefined,
  _auth_info: Partial<AuthInfo>,
  req: Partial<RouteRecord>,
) {
  if (!exp?.company || !KeltoNative.open_rn_page) throw new Error('No page of colleagues')
  openRNPage(currentPage, 'ExpFriendsPage', {
    expType: 'work',
    exp_id: exp.id,
    company: exp.company,
    cid: exp.cid,
    from: req.from ?? req.query?.from,
    guideFlow: inGuideFlow ? 1 : undefined,
  })
}
