/*
 * Draws one step of a workflow, titled with the `step` of its route. Its three buttons finish,
 * skip or cancel by the page's own `react_id`.
 */
import { plainReq } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { cancelWorkflow, finishCurrentStep, skipCurrentStep } from '@/core/share/workflow'
import { CheckCard } from './CheckCard'

export function WorkflowStep() {
  const { react_id, req } = usePageContext()
  return (
    <CheckCard
      title={String(plainReq(req).step)}
      buttons={{
        完成: () => finishCurrentStep(react_id),
        跳过: () => skipCurrentStep(react_id),
        退出流程: () => cancelWorkflow(react_id),
      }}
    />
  )
}
