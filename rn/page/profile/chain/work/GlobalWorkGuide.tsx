import { mapValues } from 'es-toolkit'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { UnknownStep } from '@/page/profile/chain/UnknownStep'
import { StatusStep } from '@/page/profile/chain/work/StatusStep'
import { workSteps } from '@/page/profile/chain/work/workSteps'
import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'

const editors = new Map(Object.entries(mapValues(workSteps, Step => EditWorkExpHOC(Step))))

function WorkGuide() {
  const page = usePageContext()
  const { from = '', id } = useGuideStep()
  const closeStep = useGuideStepClose()
  if (from === 'guide_resume_for_new_exp') return <StatusStep />
  const Editor = editors.get(from)
  if (!Editor) return <UnknownStep />
  // The editor finds its job in the route, where the older way of asking has another name for it.
  return (
    <PageContext value={{ ...page, req: { ...page.req, id } }}>
      <Editor closeStep={() => closeStep()} />
    </PageContext>
  )
}

/** The steps of the guide that are about a job. */
const GlobalWorkGuide = WorkExpEditorRoot(WorkGuide)
export default GlobalWorkGuide
