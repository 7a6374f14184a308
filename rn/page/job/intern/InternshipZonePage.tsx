/*
 * Leads a student through the forms to the list of internships, all driven by one store that lives
 * as long as the page. On mount the store loads the saved preference, which decides whether the
 * list or the first form comes up. The store's step picks the component, its page status picks
 * between content, loading and error, and the back button either moves a step back or closes the
 * page.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { askToLeave, useLeave } from '@/core/form/useLeave'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { InternListStep } from '@/page/job/intern/InternListStep'
import { InternshipZoneStore } from '@/page/job/intern/InternshipZoneStore'
import { internActions } from '@/page/job/intern/internActions'
import { InternForm } from '@/page/job/intern/internForms'

/** The way of students to an internship. */
const InternshipZonePage = observer(function InternshipZonePage() {
  const { react_id } = usePageContext()
  const [store] = useState(() => new InternshipZoneStore())
  const [actions] = useState(() => internActions(store, react_id))
  // void drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void store.loadPreference(), [store])

  const { onboardingStep, pageStatus, hasPreference, errorMessage } = store
  // The step from which back closes the page: the list once a preference is saved, else the
  // directions. With a preference, the direction form is an edit and leads back to the list.
  const isFirst = onboardingStep === (hasPreference ? 'list' : 'direction')
  // Unsaved choices are asked about first; otherwise the step is taken at once.
  const ask = () => {
    const goOn = () => (isFirst ? goBack(react_id) : store.goBackStep())
    if (store.isChanged) askToLeave(goOn)
    else goOn()
  }
  // A double tap is one step back.
  const leave = useTapOnce(useLeave(!isFirst || store.isChanged, { ask }))
  const Step = onboardingStep === 'list' ? InternListStep : InternForm
  // The list says by itself that it loads.
  const isShown = pageStatus === 'finished' || (pageStatus === 'loading' && onboardingStep === 'list')
  return (
    <Page
      CustomTitleBar={<TitleBar title="实习专区" leftComponent={<BackButton onPress={leave} />} />}
      loaderStatus={isShown ? 'success' : pageStatus}
      loaderErrorTitle={errorMessage}
      onErrorClick={store.retry}
    >
      <Step store={store} actions={actions} />
    </Page>
  )
})

export default InternshipZonePage
