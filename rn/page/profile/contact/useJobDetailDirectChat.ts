import { useState } from 'react'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { JobDirectChatAction } from '@/page/profile/contact/JobDirectChatAction'

interface JobDetailDirect {
  showJobDetailDirect: boolean
  jobDetailDirectBtnText: string
  jobDetailDirectBtnAction?: () => unknown
}

/** Whoever comes from a job can talk about it with who has put it up. */
export function useJobDetailDirectChat(): JobDetailDirect {
  const context = usePageContext()
  const { data: basicData } = useFetchBasic()
  const [hasDirected, setHasDirected] = useState(false)
  const direct = getReqFieldCompatibility(context.req, 'jobDetailDirectType')
  if (Number(getReqFieldCompatibility(context.req, 'career_mem_job_detail_dc')) !== 1 || !direct) {
    return { showJobDetailDirect: false, jobDetailDirectBtnText: '' }
  }
  const setHasDirectedCallback = () => setHasDirected(true)
  return {
    showJobDetailDirect: true,
    jobDetailDirectBtnText: Number(direct) === 1 || hasDirected ? '继续沟通' : '立即沟通',
    jobDetailDirectBtnAction: () => JobDirectChatAction({ basicData, context, hasDirected, setHasDirectedCallback }),
  }
}
