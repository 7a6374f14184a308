import { toJson } from '@/core/host/Json'
import type { UserV3 } from '@/core/member/UserV3'
import { openNodePage } from '@/core/navigation/openers/openNodePage'

interface Member extends UserV3 {
  trackable_token?: string
}

interface Options {
  uinfo: Member
  exp_id?: string | number
  isWork?: unknown
  isPreviewingMyPublicProfile?: boolean
  ta?: string
  dist?: number
  noSendRenderData?: boolean
  /** Any other field joins the query. */
  [field: string]: unknown
}

/** Opens the list of a member's experiences. It gets what is known of the member, to draw at once. */
export function openExpListPage(options: Options) {
  const { uinfo, exp_id, isWork, isPreviewingMyPublicProfile, ta, dist, noSendRenderData, ...rest } = options
  const { id, realname, trackable_token, status, work_exp, education } = uinfo

  const known = {
    uinfo: { work_exp, education, status, trackable_token },
    card: { id: isPreviewingMyPublicProfile ? -1 : id, ktid: id, name: realname, dist },
    ta,
  }
  openNodePage(
    'profile/experience',
    { ...rest, trackable_token, dstu: id, selectExpId: exp_id, isWork },
    { title: '背景经历', data: noSendRenderData ? null : toJson(known) },
  )
}
