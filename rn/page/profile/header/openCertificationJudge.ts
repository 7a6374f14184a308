import { getCurrentCardExpId, isMemberStudent } from '@/core/member/experiences'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { Profile_open } from '@/page/profile/open/Profile_open'

interface Options {
  event_name: string
  ping_type: string
}

/** Where the mark of a verified member leads: to how one is verified, or to the viewer's own record of it. */
export function openCertificationJudge(basicData: ProfileBasicData, pingParams: Options) {
  const { uinfo, card } = basicData
  const exp = {
    expType: isMemberStudent(uinfo) ? 'education' : 'work',
    itemId: getCurrentCardExpId(uinfo),
    pingParams: { ...pingParams },
  }
  return {
    openGuide: () => Profile_open.openJudgeList(exp),
    openRecord: () => Profile_open.openJudgeLog({ ...exp, basicData, trackable_token: card?.trackable_token }),
  }
}
