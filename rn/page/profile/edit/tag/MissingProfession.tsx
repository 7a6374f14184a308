/*
 * Keeps a dialog over the page while the member has a job but lacks a named industry or direction.
 * The member is judged once from the host's reply and again at each userInfoChanged, so the dialog
 * goes away when the news brings the missing parts.
 */
import { useEffect, useRef } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { getMajorOrProfession, isStudent } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import { RootDialog } from '@/core/message/RootDialog'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openEditWorkExp } from '@/page/person/editExperience'

/**
 * Both names are needed: a job with a named profession2 but an unnamed major2 counts as missing.
 * Students and members without any job are left alone.
 */
const isMissing = ({ profession2, major2, work_exp = [] }: UserV3) =>
  work_exp.length > 0 &&
  !isStudent(profession2) &&
  !(getMajorOrProfession(profession2).name && getMajorOrProfession(major2).name)

/** Tags are stored with a job: whoever has told no industry or direction is sent to its editor first. */
export function MissingProfession() {
  const { react_id } = usePageContext()
  const dialog = useRef<RootDialog>(null)
  /** News of the member is newer than what the host was asked for. */
  const isTold = useRef(false)
  const complete = useTapOnce(openEditWorkExp)

  const ask = useEffectEvent((member: UserV3) => {
    // Hides a dialog from an earlier call; the ref may still be empty, hence the optional call.
    if (!isMissing(member)) return dialog.current?.hide()
    const { work_exp = [] } = member
    // Prefers the job marked as current and falls back to the first; isMissing has made sure that
    // there is one.
    const job = work_exp.find(({ cur }) => cur === 1) ?? work_exp[0]
    const buttons = [
      { text: '关闭', onPress: () => goBack(react_id) },
      { text: '立即完善', onPress: () => complete(job?.id), noClose: true },
    ]
    dialog.current?.show('请先完善经历信息', '', buttons, { hideClose: true })
  })
  useEffect(() => {
    getMyInfoPromise('SelectTag').then(member => member && !isTold.current && ask(member))
  }, [])
  useBroadcast(userInfoChanged, member => {
    isTold.current = true
    ask(member)
  })
  return <RootDialog ref={dialog} />
}
