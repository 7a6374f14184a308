import { mapValues } from 'es-toolkit'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { PlannedPage } from '@/page/member/PlannedPage'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { workSteps } from '@/page/profile/chain/work/workSteps'
import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'

const editors = mapValues(workSteps, Step => Step && EditWorkExpHOC(Step))

function WorkGuide() {
  const page = usePageContext()
  const { from = '', id } = useGuideStep()
  const Editor = editors[from as keyof typeof editors]
  if (!Editor) return <PlannedPage title="完善工作经历" words="这里将一步步完善你的工作经历" />
  // The editor finds its job in the route, where the older way of asking has another name for it.
  return (
    <PageContext value={{ ...page, req: { ...page.req, id } }}>
      <Editor />
    </PageContext>
  )
}

/** The steps of the guide that are about a job. */
const GlobalWorkGuide = WorkExpEditorRoot(WorkGuide)
export default GlobalWorkGuide
