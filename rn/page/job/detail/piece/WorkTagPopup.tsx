import { OfferSheet } from '@/components/overlay/OfferSheet'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { skillsAsked } from '@/page/job/jobBroadcasts'
import { openTagPage } from '@/page/job/latestWorkExp'

interface Props {
  exp: WorkExp
  /** From which group of lists the member came. */
  isExperimentSceneS1?: 's1' | 's2'
  onHide: () => void
}

/** Asks for the skills of the latest job when the member leaves a page from which a resume went out. */
export function WorkTagPopup({ exp, isExperimentSceneS1: scene, onHide }: Props) {
  const page = usePageContext()
  const tell = (what: string) => ping(`job_detail.work_tag_popup.${what}`, { scene })
  return (
    <OfferSheet
      title="补充技能标签，职位推荐更准"
      words={`你在${exp.company || '最近的工作'}的经历还缺少标签，补充后招聘方更容易了解你`}
      okText="去补充"
      cancelText="以后再说"
      modalShow={() => {
        tell('show')
        skillsAsked.send(undefined)
      }}
      onOk={() => {
        tell('click')
        openTagPage(page, exp, { source: 'SelectLastestWorkExpTagDialog_job_mc' })
      }}
      // The page closes below the one that was opened.
      onHide={() => setTimeout(onHide)}
    />
  )
}
