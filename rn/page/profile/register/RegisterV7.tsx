/*
 * Chooses the step from `pageNumber` in the route and puts it inside a page context extended with
 * `pageAB`, so the steps can read that value without props. The third step gets a wrapper that
 * owns its store, because both the frame and the page inside need it.
 */
import { observer } from 'mobx-react-lite'
import { type ComponentType, useMemo, useState } from 'react'
import { useLeave } from '@/core/form/useLeave'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import RealNameStepPage from '@/page/profile/edit/field/RealNameStepPage'
import { RealNameStore } from '@/page/profile/edit/field/RealNameStore'
import { RegisterV7BasicPage } from '@/page/profile/register/RegisterV7BasicPage'
import { RegisterV7NicknamePage } from '@/page/profile/register/RegisterV7NicknamePage'
import { StepFrame } from '@/page/profile/register/StepFrame'

const route = record({ pageNumber: number, pageAB: text })

const RealNameStep = observer(() => {
  const [store] = useState(() => new RealNameStore())
  // Reading `isChanged` here lets the observer render again, and so hand the frame a fresh
  // `leave`, when it flips.
  const leave = useLeave(store.isChanged)
  return (
    <StepFrame step={3} onLeave={leave}>
      <RealNameStepPage isWithin realNameStore={store} />
    </StepFrame>
  )
})

const laterSteps: Readonly<Record<number, ComponentType>> = { 2: RegisterV7BasicPage, 3: RealNameStep }

/** The sign-up in three steps. The host opens each with the link that the one before has handed back. */
export default function RegisterV7() {
  const context = usePageContext()
  const { pageNumber = 1, pageAB } = useRoute(route)
  // Numbers without an entry, such as 1 or 7, show the nickname page.
  const Step = laterSteps[pageNumber] ?? RegisterV7NicknamePage
  // Without the memo each render would make a new context object and render everything that reads
  // it.
  const page = useMemo(() => ({ ...context, pageAB }), [context, pageAB])
  return (
    <PageContext value={page}>
      <Step />
    </PageContext>
  )
}
