import { useState } from 'react'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { readJson, toJson } from '@/core/host/Json'
import { readUserV3 } from '@/core/member/UserV3'
import { toast } from '@/core/message/toast'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { openRNPage } from '@/core/navigation/openSchema'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { asItCame, id, number, text } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import type { UpdateReply } from '@/page/person/postUpdateBg'
import { advanceGuideFlow } from '@/page/profile/chain/advanceGuideFlow'
import { hasLeft } from '@/page/profile/chain/hasLeft'
import { guideAfterUpdateBgCallback } from '@/page/profile/chain/tutorialApi'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import { completed, type StepPage, stepRoute, stepsOf } from '@/page/profile/guideFrame/stepBar'

type Ping = (fields: { ping_type: string }) => void

interface Saved {
  res: UpdateReply
  exp: Experience
  ping?: Ping
}

const route = record({
  guideType: text,
  scene: text,
  fr: text,
  uinfo: asItCame<unknown>(),
  complete_progress: asItCame<unknown>(),
})

const texts = record({
  title: text,
  sub_title: text,
  logo: text,
  visitor_count: number,
  work_exp_id: id,
  edu_exp_id: id,
})

/** What a page is handed as text. One that cannot be read is reported, and counts as empty. */
function readExtended({ req }: PageContextValue, extendData = '{}') {
  const extended = readJson<unknown>(extendData, undefined)
  if (extended === undefined) ping('profile_guide_error_message', { extendData, reqData: req })
  return texts(extended) ?? {}
}

/** What a guided page was opened with, and how it closes or goes on. The kind of page is for the callers to tell apart. */
export function useGuideParamsHandle(_pageKind: string) {
  const page = usePageContext()
  const { react_id } = page
  const { uinfo, complete_progress, ...way } = useRoute(route)
  const { extendData, sourcePage } = useRoute(stepRoute)
  const [{ sub_title: subTitle, work_exp_id = 0, edu_exp_id = 0, ...extended }] = useState(() =>
    readExtended(page, extendData),
  )
  const onClosePage = useGuideStepClose({ parentName: 'useGuideParamsHandle' })

  const finish = () => {
    leavingPages().add(react_id)
    finishCurrentStep(react_id)
  }

  return {
    params: { ...extended, subTitle, work_exp_id, edu_exp_id, uinfo, complete_progress },

    onGuideClose({ ping }: { ping?: Ping } = {}) {
      ping?.({ ping_type: 'close' })
      finish()
    },

    /** Opens what the profile lacks next. The last page ends the step. */
    async onGuideSave(_saved: Saved) {
      if (hasLeft(react_id)) return
      const done = pageOf(page)
      const known = { ...readJson<object>(extendData, {}), [`${done}_exp_completed`]: completed }
      const handed = toJson(known)
      const next = stepsOf(done, handed, sourcePage).find(({ type }) => isLacking(type, known))
      if (!next) return finish()
      openRNPage(page, next.type === 'work' ? 'EditWorkExp' : 'EditEduExp', {
        ...way,
        id: next.type === 'work' ? work_exp_id : edu_exp_id,
        from: `useGuideParamsHandle_${done}`,
        uinfo,
        complete_progress,
        sourcePage,
        extendData: handed,
      })
      goBack(react_id)
    },

    /** The server decides what follows. At the end of the way the member hears that it was saved. */
    async onGuideSaveNew(
      { res, exp, prev_guide_type }: Saved & { prev_guide_type?: string },
      isLast: boolean,
      fields: readonly string[] = [],
    ) {
      if (isLast) toast(isReviewed(res, exp, fields) ? '审核中' : '保存成功')
      await guideAfterUpdateBgCallback({ uid: page.auth_info.u, callback_type: prev_guide_type })
      await advanceGuideFlow(page, { guide_type: prev_guide_type, option: 'next', onClosePage })
    },
  }
}

const pageOf = ({ req }: PageContextValue): StepPage => {
  if (req.component === 'CompleteBusinessCard') return 'business'
  return ['EditEduExp', 'GlobalEduGuide'].includes(req.component) ? 'edu' : 'work'
}

/** Of the card nothing is told: a guide begins there. */
const isLacking = (type: StepPage, known: object) =>
  type !== 'business' && Reflect.get(known, `${type}_exp_completed`) !== completed

/** Whether the server holds back one of these fields of what was saved. */
function isReviewed({ user, update_id }: UpdateReply, { id }: Experience, fields: readonly string[]) {
  const { work_exp = [], education = [] } = readUserV3(user) ?? {}
  const stored = [...work_exp, ...education].find(item => isSameId(item.id, update_id ?? id))
  return fields.some(field => Boolean(stored && Reflect.get(stored, field)))
}
