import { useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { CareerVipDialog } from '@/page/job/CareerVipDialog'
import { ifGoCanTalkContainerV2 } from '@/page/job/preference/ifGoCanTalkContainerV2'
import { ifShowCareerVipDialog } from '@/page/member/ifShowCareerVipDialog'

const route = record({ fr: text })

/** Open to talk about opportunities. */
const openState = 1
/** Until the page has gone, in milliseconds. */
const atOnce = 10
const afterToast = 500

/** Closes the page of a stored preference. Who is open to talk is first led to what recruiters want to know. */
export function useFinishAfterSave() {
  const context = usePageContext()
  const { react_id, req, auth_info } = context
  const [offer, setOffer] = useState<object>()
  const close = (delay: number) => goBack(react_id, delay)

  const finish = async (hunt_state = 0) => {
    if (readRoute(req, route).fr === 'network_tag_list_spring_hr_fallback') return close(atOnce)
    if (hunt_state !== openState) return close(afterToast)
    await ifGoCanTalkContainerV2({
      context,
      scene: 'job_hunting_preference',
      callback: async ({ open }) => {
        const { ret, pop_up } = open ? {} : await ifShowCareerVipDialog({ ...auth_info, scenes: 'career_objective' })
        if (ret === 0 && pop_up) setOffer(pop_up)
        else close(atOnce)
      },
    })
  }
  return { finish, dialog: offer ? <CareerVipDialog pop_up={offer} hideCallback={() => close(atOnce)} /> : null }
}
