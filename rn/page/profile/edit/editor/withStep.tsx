import type { ComponentType } from 'react'
import { linkFields } from '@/core/config/routeFields'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import type { StepProps } from '@/page/profile/edit/useStep'

/** An editor as a step of a page: it finds its experience where an editor's own page has it, in the route. */
export function withStep(Editor: ComponentType<StepProps>) {
  return function Step(step: StepProps) {
    const page = usePageContext()
    const { id: _ofPage, ...req } = page.req
    const query = { ...linkFields(req), id: step.id === undefined ? undefined : String(step.id), isStep: '1' }
    return (
      <PageContext value={{ ...page, req: { ...req, query } as typeof page.req }}>
        <Editor {...step} />
      </PageContext>
    )
  }
}
