/*
 * Offers the experiences behind a business card and reports the chosen one through onConfirm,
 * which leaves changing the card to the caller. The list joins the card's own jobs and studies
 * with the member's record, which is read again at each opening. Whatever opens after the chooser
 * goes through afterModal, so that two modals don't overlap. A correction to the picked experience
 * comes back through the record and is confirmed without a tap.
 */
import dayjs from 'dayjs'
import { useEffect } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { isStudent } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { type Candidate, candidatesOf, endsTooEarly, identityOf } from '@/page/profile/card/identity/currentExperiences'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'
import { saveJobEnd } from '@/page/profile/card/identity/saveJobEnd'
import { useAfterModal } from '@/page/profile/card/identity/useAfterModal'
import { useOwnRecord } from '@/page/profile/card/identity/useOwnRecord'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'

export interface ChooserProps extends IdentityAnswers {
  visible: boolean
  /** As it is being edited. */
  card: BusinessCard
  onClose: () => void
  /** The end of a job is on its way to the server: the list comes back. */
  onReturn: () => void
}

const route = record({ from: text })

/** What the member can choose from, and what he does with it. */
export function useIdentityChooser({ visible, card, onClose, onReturn, onConfirm, onCancel }: ChooserProps) {
  const page = usePageContext()
  const { work_exp, education, selected_exp_id } = card
  const { user, read, merge } = useOwnRecord({})
  const afterModal = useAfterModal(visible)
  // The record is spread last, so its jobs and studies win over the card's. Until the first
  // reading arrives it is an empty object and the card's lists are used.
  const { list, firstId } = candidatesOf({ work_exp, education, ...user }, card)

  const readLatest = useEffectEvent(read)
  useEffect(() => {
    if (visible) void readLatest()
  }, [visible])

  // Who corrects the experience that he has picked, or says that it has ended, corrects the card.
  const picked = list.find(({ id }) => isSameId(id, selected_exp_id))
  // Comparing with the card first keeps a mere reload from confirming again what the card already
  // says. The chooser isn't closed here, as nothing was tapped.
  const follow = useEffectEvent(() => {
    if (!picked) return
    const { id, company, position } = picked
    const kind = identityOf(picked)
    const isSame = company === card.company && position === card.position && kind === Number(card.identity_type)
    if (!isSame) onConfirm(kind, company, position, id)
  })
  // The three values are joined into one string because each reading may bring new objects. The
  // effect then runs when a value differs, not when an object does.
  const pickedNow = picked && [picked.company, picked.position, identityOf(picked)].join('\n')
  useEffect(() => {
    if (pickedNow) follow()
  }, [pickedNow])

  const track = (event: string, fields?: object) =>
    contact_detail_new_ping({
      event_name: `edit_business_card.${event}.click`,
      req: page.req,
      isStudent: isStudent(card.profession2),
      ...fields,
    })

  return {
    list,
    shownId: selected_exp_id ?? firstId,

    pick(one: Candidate) {
      track('choose_exp')
      const { id, company, position } = one
      const kind = identityOf(one)
      // A job that has ended since it was picked makes somebody else of the member.
      const isSameKind = kind === Number(card.identity_type)
      // Nothing is reported only if kind, first candidate and selected id all agree. If the
      // selected job has ended since, identityOf gives another kind and the same id is confirmed
      // again.
      if (isSameKind && isSameId(id, firstId) && isSameId(id, selected_exp_id)) return
      onConfirm(kind, company, position, id, { card_exp_updated: 1, card_exp_id: firstId, selected_exp_id: id })
      onClose()
    },

    /** Asks when a job ended, and saves it. */
    end({ exp }: Candidate) {
      const save = async (month: string) => {
        if (endsTooEarly(month, exp)) return toast('离职时间不能小于入职时间')
        // The list is set to come back after the modal's delay without waiting for the server. The
        // saved record is merged whenever it arrives, and a failed save merges nothing.
        afterModal(onReturn)
        const news = await saveJobEnd(exp, month, page)
        if (news) merge(news)
      }
      const thisMonth = dayjs().format('YYYY-MM')
      // The chooser has to close before the picker is scheduled, since opening it again would
      // clear the timer and the picker would never show.
      onClose()
      afterModal(() => showExpDateYearMonthPicker(page.react_id, thisMonth, true, false, false, save, '选择离职时间'))
    },

    /** Without an id the experience is a new one. */
    openEditor(isWork: boolean, id?: number | string) {
      track('modal_button', { btn_type: isWork ? 'work_exp' : 'edu_exp' })
      const clickType = `profile_card_${id ? 'edit' : 'add'}`
      const open = isWork ? openEditWorkExp : openEditEduExp
      onClose()
      // limit_end_date is 1 only for a new experience when the list already holds something.
      // Editing, or adding the very first one, sends 0.
      afterModal(() =>
        open(id ?? -1, {
          showTips: false,
          from: `${page.req.component ?? ''}_${clickType}`,
          srcFrom: `${readRoute(page.req, route).from ?? ''}_${clickType}`,
          clickType,
          limit_end_date: Number(!id && list.length > 0),
          hideFriendsTagsPage: true,
          scene: 'Editbusiness_card',
        }),
      )
    },

    cancel() {
      onClose()
      onCancel?.(card.identity_type, card.company, card.position)
    },
  }
}
