/*
 * Draws the forms for wishes and education, one after the other on a first visit and together when
 * editing. Both stages wrap the same two inner forms in a `FormFrame`; the inner forms read the
 * store themselves, and the frame's button runs the matching submit action.
 */
import { observer } from 'mobx-react-lite'
import { CampusPreferenceForm } from '@/page/job/campus/CampusPreferenceForm'
import { CampusProfileForm } from '@/page/job/campus/CampusProfileForm'
import { CampusRecruitEvent, trackCampusRecruit } from '@/page/job/campus/campusTracking'
import { FormFrame } from '@/page/job/campus/FormFrame'
import type { StageProps } from '@/page/job/campus/StageProps'

/**
 * Reads the choices itself, so a toggle redraws this form and not the frame around it.
 */
const Wishes = observer(function Wishes({ store, actions }: StageProps) {
  return (
    <CampusPreferenceForm
      preference={store.preference}
      options={store.options}
      onToggle={actions.toggleIntent}
      onExpand={() => trackCampusRecruit(CampusRecruitEvent.IntentCityExpandClick)}
    />
  )
})

const Student = observer(function Student({ store }: StageProps) {
  const change: typeof store.setProfile = fields => {
    // Only the first changed field is named: { school, school_id } is recorded as 'school'.
    trackCampusRecruit(CampusRecruitEvent.ProfileEditClick, { field: Object.keys(fields)[0] })
    store.setProfile(fields)
  }
  return <CampusProfileForm profile={store.profile} degrees={store.options.degree} onChange={change} />
})

/** The first visit: what the student looks for, then who the student is. */
export const FirstStages = observer(function FirstStages(props: StageProps) {
  const { store, actions } = props
  // Any stage but 'intent' falls to the education form, so this suits only the first two stages.
  // The first form has no sending state, as its submit action does not wait for anything.
  return store.stage === 'intent' ? (
    <FormFrame title="想找什么样的工作？" step="第1步，共2步" button="下一步" onSubmit={actions.submitIntent}>
      <Wishes {...props} />
    </FormFrame>
  ) : (
    <FormFrame
      title="你的教育背景"
      step="第2步，共2步"
      button="完成"
      isSending={store.savingProfile}
      onSubmit={actions.submitProfile}
    >
      <Student {...props} />
    </FormFrame>
  )
})

/** Both again, from the jobs. */
export const EditStage = observer(function EditStage(props: StageProps) {
  const { store, actions } = props
  return (
    <FormFrame button="保存" isSending={store.savingProfile} onSubmit={actions.submitEdit}>
      <Wishes {...props} />
      <Student {...props} />
    </FormFrame>
  )
})
