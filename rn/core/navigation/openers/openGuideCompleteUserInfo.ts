import { type Choice, isStudent } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

interface Options {
  from?: string
  fromChain?: string
  /** The page of the guide that is done: "business" or "work_exp". */
  pageName?: string
  myInfo?: UserV3 | null
  profession2?: Choice
  major2?: Choice
}

/**
 * Leads a member through what the profile lacks: the card, a job, the studies. Each of these pages calls this again when
 * it closes, and so opens the next one.
 */
export function openGuideCompleteUserInfo(options: Options = {}) {
  const { from = 'openGuideCompleteUserInfo', fromChain, profession2, major2 } = options
  const page = nextPage(options)
  if (page) openRNPage(currentPage, page.component, { ...page, from, fromChain, profession2, major2 })
}

const editor = { type: 'completeUserInfoFlow' }

function nextPage({ pageName, myInfo, profession2 = myInfo?.profession2 }: Options) {
  if (!pageName) return { component: 'CompleteBusinessCard' }
  if (pageName === 'business' && !myInfo?.work_exp?.length && !isStudent(profession2))
    return { component: 'EditWorkExp', pageType: 'EditWorkExpProfileA', ...editor }
  if (!myInfo?.education?.length)
    return {
      component: 'EditEduExp',
      pageType: 'EditEduExpProfileA',
      ...editor,
      fromPage: pageName === 'work_exp' ? 'EditWorkExp' : undefined,
    }
}
