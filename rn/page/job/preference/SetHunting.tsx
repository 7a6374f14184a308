/*
 * Shows what work the member looks for as a form, and saves it as a whole. usePreferenceForm holds
 * the state, and the other parts feed it: positions and industries chosen on other pages come
 * through useChosenWishes, and the state of the search comes from the status popup. Once the form
 * has loaded, initShowStatusPopup runs; after a save, finish takes over.
 */
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { JobHuntingStatusPopup } from '@/page/job/hunting/JobHuntingStatusPopup'
import { HuntingPreferenceItems } from '@/page/job/preference/HuntingPreferenceItems'
import { LocalSelectDialog } from '@/page/job/preference/LocalSelectDialog'
import { itemClicked } from '@/page/job/preference/preferencePing'
import { SetHuntingView } from '@/page/job/preference/SetHuntingView'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { useFinishAfterSave } from '@/page/job/preference/useFinishAfterSave'
import { usePreferenceForm } from '@/page/job/preference/usePreferenceForm'
import { useStatusPopup } from '@/page/job/preference/useStatusPopup'

const route = record({ saveModeExp: text, isFromUserGuide: flag })

/** What work the member looks for. Lists of jobs go by it. */
export default function SetHunting() {
  const { saveModeExp, isFromUserGuide } = useRoute(route)
  const { finish, dialog } = useFinishAfterSave()
  const { form, ping, items, isChanged, isSending, save } = usePreferenceForm({
    // The function comes from useStatusPopup, which itself needs form and ping and so has to be
    // called later. The arrow looks it up only when the load has ended; passing the name directly
    // would throw, as it is not yet initialized here.
    onLoaded: () => initShowStatusPopup(),
    saveModeExp,
    onSaved: finish,
  })
  const { popupRef, showStatusPop, initShowStatusPopup } = useStatusPopup(form, ping)
  const leave = useLeave(isChanged)

  const confirmed = () => ping(itemClicked, { action: 'confirm_click', type: 'pf' })
  useChosenWishes({
    onPosition: form.setPositionInfo2,
    onIndustries: list => {
      form.setProfession2(list)
      confirmed()
    },
    onProfession: entry => {
      // setProfession answers false for an industry that is among the wishes already, so a
      // repeated choice changes nothing and is not recorded.
      if (form.setProfession(entry)) confirmed()
    },
  })
  const { stateData, localSelectDialogRef } = items

  const { send: chooseState } = useSending(() => {
    // Passes no change, only what to record. It stands inside the guarded action, so a double tap
    // that opens the popup once is also recorded once.
    items.updateStateData(undefined, { type: 'hunt_state_click' })
    return showProgressWhenSlow(showStatusPop())
  })
  // Coming from the user guide, the row for the state gets no handler and does not open the popup.
  return (
    <Page CustomTitleBar={<TitleBar title="求职偏好" leftComponent={<BackButton onPress={leave} />} />}>
      <SetHuntingView
        isLoading={stateData.status === 'loading'}
        items={<HuntingPreferenceItems {...items} />}
        huntState={stateData.hunt_state?.value}
        onState={isFromUserGuide ? undefined : chooseState}
        isSending={isSending}
        onSave={save}
      />
      <LocalSelectDialog ref={localSelectDialogRef} constData={stateData.constData} />
      <JobHuntingStatusPopup
        ref={popupRef}
        ping={ping}
        from="SetHunting"
        onSaved={hunt_state => form.update({ hunt_state })}
      />
      {dialog}
    </Page>
  )
}
