/*
 * Joins the identity choice, the form that suits it and the button into one page around a single
 * store. Answers from other pages arrive as events and go into the store, which draws the forms
 * anew. The button checks the entry first, then registers, then opens the next step, in one of two
 * ways depending on the platform.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, scrollView } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSending } from '@/core/form/useSending'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { leavingPages } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { cmpTimes } from '@/core/util/months'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { useProfessionMajorEvents } from '@/page/profile/edit/profession/useProfessionMajorEvents'
import { RegEduFormRows } from '@/page/profile/edit/RegEduFormRows'
import { nameChosen } from '@/page/profile/edit/suggest/suggestAnswers'
import { CareerForm, careerSource } from '@/page/profile/register/CareerForm'
import { findMissing, registrationInfos } from '@/page/profile/register/careerRules'
import { hasRegistered } from '@/page/profile/register/hasRegistered'
import { IdentityChoice } from '@/page/profile/register/IdentityChoice'
import { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import { goToStep, nextStep, stepLink } from '@/page/profile/register/nextStep'
import { ProfessionStore } from '@/page/profile/register/ProfessionStore'
import { registerPing } from '@/page/profile/register/registerHost'
import { StepFrame } from '@/page/profile/register/StepFrame'
import { type Identity, identities } from '@/page/profile/register/stepTexts'

const route = record({ uid: id })

/**
 * The foot lies over the scrolling content; the content's padding of 122 at the bottom keeps the
 * last row from staying hidden behind it.
 */
const { Content, Foot } = makeParts(tokens => ({
  Content: scrollView({ paddingHorizontal: 38, paddingBottom: 122 }),
  Foot: animatedView({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    paddingHorizontal: 38,
    paddingBottom: 12 + calcPaddingBottom(),
    backgroundColor: tokens['bg-card'],
  }),
}))

const makeMotions = () =>
  Object.fromEntries(identities.map(identity => [identity, new IdentityMotion()])) as Record<Identity, IdentityMotion>

/** The second step: what somebody works, or studies. */
export const RegisterV7BasicPage = observer(() => {
  const context = usePageContext()
  const { react_id, req, auth_info, pageAB } = context
  // The uid in the link goes first, else that of the signed-in member. It decides under which key
  // the entries are stored.
  const { uid = auth_info.u } = useRoute(route)
  const scroll = useRef<ScrollView>(null)
  // One motion for each identity, made once, so that the animated values last as long as the page.
  const [motions] = useState(makeMotions)
  const [professionStore] = useState(() => new ProfessionStore())
  const { identity, entry, isValidationFailed } = professionStore
  const motion = motions[identity]

  // `keep` reacts to changes only and writes nothing when it starts, so the empty entries of a new
  // store do not replace the stored ones while `init` is still reading. What `init` restores is a
  // change and is written back.
  useEffect(() => {
    void professionStore.init(motions, uid)
    const stop = professionStore.keep(uid)
    return () => {
      stop()
      for (const motion of Object.values(motions)) motion.dispose()
    }
  }, [professionStore, motions, uid])

  useBroadcast(nameChosen, chosen => professionStore.take(chosen, context))
  useProfessionMajorEvents(
    edit => {
      // The event brings nested lists; `saveProfession` wants one path from the broadest entry to
      // the last.
      if (edit.type === 'profession') professionStore.saveProfession(edit.profession.flat())
    },
    undefined,
    careerSource,
  )
  // A category chosen on the wishes page serves as the position type and counts as the member's
  // own choice.
  useChosenWishes({ onCategory: professionStore.savePositionType })

  const { isSending, send: register } = useSending(async () => {
    const infos = registrationInfos(identity, entry, pageAB)
    logV2(react_id, 'edu_recommend_log_test', { debugid: 1001, ...infos })
    // Without a successful answer the member stays on this step, and the button can be used again.
    if (!(await showProgressWithDefaultTips(hasRegistered(infos)))) return
    if (!isIOS()) return goToStep(3, context)
    // The page may have begun to leave while the request ran; the broadcast would then open a step
    // that nobody waits for.
    if (leavingPages().has(react_id)) return
    // There the host puts the next step above this one.
    const nextPage = stepLink(nextStep(req, 3))
    sendNativeBroadcast('Notification_RegisterV7_Basic_Done', { nextPage, avoid_push: 0 })
  })

  const goOn = () => {
    registerPing(context, 'register_profile_v7.bottom.next_step.click', { work_status: identity, step: 'career' })
    const missing = findMissing(identity, entry)
    // Set on each try in both directions, so the marks vanish once nothing is missing.
    professionStore.changeValidation(missing !== undefined)
    if (missing === 'end') scroll.current?.scrollToEnd()
    else if (typeof missing === 'number') scroll.current?.scrollTo({ y: missing, animated: true })
    if (missing !== undefined) return
    // Only after the check for missing fields, so that an incomplete form is marked before its
    // dates are compared. A start of 2021-9 with an end of 2020-6 stops here with the message.
    if (identity === 'student' && cmpTimes(entry.start_date ?? '', entry.end_date ?? '') === 1) {
      return toast('毕业时间不能早于入学时间')
    }
    void register()
  }
  // The ping takes the parameter, as the `identity` of this render is still the old one.
  const changeIdentity = (identity: Identity) => {
    professionStore.changeIdentity(identity)
    registerPing(context, 'register_profile_v7.career.work_status.click', { work_status: identity })
  }

  // The key gives `working` and `resigned` a form each, so local state in one is not carried into
  // the other. Entry, motion and marks all belong to the same identity in one render.
  return (
    <StepFrame step={2}>
      <Content ref={scroll}>
        <IdentityChoice identity={identity} curAnimeModel={motion} onChoose={changeIdentity} />
        {identity === 'student' ? (
          <RegEduFormRows data={entry} curAnimeModel={motion} verifyedFailed={isValidationFailed} />
        ) : (
          <CareerForm
            key={identity}
            data={entry}
            identity={identity}
            curAnimeModel={motion}
            saveFirstTime={professionStore.saveFirstTime}
            verifyedFailed={isValidationFailed}
          />
        )}
      </Content>
      <Foot style={motion.btnStyle}>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={goOn}>
          下一步
        </Button>
      </Foot>
    </StepFrame>
  )
})
