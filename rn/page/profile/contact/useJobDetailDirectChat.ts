/*
 * Works out from the route whether the profile offers a chat about a job, and with which text. The
 * action gets the page, the member and a callback by which it can report that the chat has begun,
 * and that changes the text.
 */
import { useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { JobDirectChatAction } from '@/page/profile/contact/JobDirectChatAction'

const route = record({ jobDetailDirectType: number, career_mem_job_detail_dc: number })

interface JobDetailDirect {
  showJobDetailDirect: boolean
  jobDetailDirectBtnText: string
  jobDetailDirectBtnAction?: () => unknown
}

/** Whoever comes from a job can talk about it with who has put it up. */
export function useJobDetailDirectChat(): JobDetailDirect {
  const context = usePageContext()
  const { jobDetailDirectType: direct, career_mem_job_detail_dc } = useRoute(route)
  const { data: basicData } = useFetchBasic()
  // Lives as long as the component: mounted anew, it goes by the route again.
  const [hasDirected, setHasDirected] = useState(false)
  // The button needs a flag of exactly 1 and a type other than 0. Type 1 says 继续沟通 at once, while
  // type 2 says 立即沟通 until `hasDirected` is set.
  if (career_mem_job_detail_dc !== 1 || !direct) {
    return { showJobDetailDirect: false, jobDetailDirectBtnText: '' }
  }
  const setHasDirectedCallback = () => setHasDirected(true)
  return {
    showJobDetailDirect: true,
    jobDetailDirectBtnText: direct === 1 || hasDirected ? '继续沟通' : '立即沟通',
    jobDetailDirectBtnAction: () => JobDirectChatAction({ basicData, context, hasDirected, setHasDirectedCallback }),
  }
}
