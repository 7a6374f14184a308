/*
 * Holds the state behind a popup in which a kind of identity is picked first and an experience
 * second. It starts from the current identity if that is one of the offered kinds, and otherwise
 * with the kinds showing and nothing picked. The candidates are worked out on each render from the
 * record that useOwnRecord keeps, so edited experiences show up without being copied into the
 * state. The choice reaches the caller only through handleSave.
 */
import { useState } from 'react'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import type { UserV3 } from '@/core/member/UserV3'
import { toast } from '@/core/message/toast'
import { isSameId } from '@/core/util/isSameId'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import {
  type Candidate,
  experiencesFor,
  hasCurrentJob,
  isHeld,
  isOngoing,
} from '@/page/profile/card/identity/currentExperiences'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'
import { useOwnRecord } from '@/page/profile/card/identity/useOwnRecord'

const { InService, Student, FreeLanceWorker, Dimission } = KTUserIdentityType

/** As they are offered. */
export const identityTypes = [InService, Student, FreeLanceWorker, Dimission]

/** In the place of a kind it says that the member chooses none. */
export const noIdentity = 255

export interface ExpSelectorProps extends Pick<IdentityAnswers, 'onConfirm'> {
  /** The member's own record, and the time, when the popup was opened. */
  user: UserV3
  datetime: number
  curIdentityType?: number
  curCompany?: string
  curPosition?: string
  exp_id?: number | string
  close: () => void
}

const nothing = { expId: 0 as number | string, company: '', position: '' }

/** What the member has chosen so far: the kind of identity, then the experience that stands for it. */
export function useExpSelector({ user: opened, datetime, onConfirm, close, ...current }: ExpSelectorProps) {
  const { curIdentityType = 0, curCompany = '', curPosition = '', exp_id = 0 } = current
  const isKnown = identityTypes.some(type => type === Number(curIdentityType))
  const [state, setState] = useState({
    identityType: isKnown ? Number(curIdentityType) : 0,
    ...(isKnown ? { expId: exp_id, company: curCompany, position: curPosition } : nothing),
    showIdentitySelect: !isKnown,
    noPopIdenity2Tip: false,
  })
  const change = (fields: Partial<typeof state>) => setState(state => ({ ...state, ...fields }))
  const { identityType, expId, noPopIdenity2Tip } = state

  // The broadcast names the experience that changed. If the picked one was deleted, the pick is
  // emptied, while the kind of identity stays.
  const { user } = useOwnRecord(opened, ({ id, isDelete }) => {
    if (isDelete && isSameId(id, expId)) change(nothing)
  })
  const list = experiencesFor[identityType]?.(user, datetime) ?? []
  // Who has left his job says first when.
  const isLocked = identityType === Dimission && hasCurrentJob(user)

  const open = (isWork: boolean, id: number | string) => {
    // InService and Student give only from as 'edit_card', Dimission gives both from and source,
    // and FreeLanceWorker gives neither.
    const from = identityType === FreeLanceWorker ? undefined : 'edit_card'
    const source = identityType === Dimission ? from : undefined
    ;(isWork ? openEditWorkExp : openEditEduExp)(id, { bindExpDeny: true, from, source })
  }

  return {
    ...state,
    list,
    isLocked,
    matchSaveCondition: !isLocked && list.some(({ id }) => isSameId(id, expId)),
    popIdenity2Tip: !noPopIdenity2Tip && isLocked,

    showIdentities: () => change({ showIdentitySelect: true }),
    handleSelectIdentityItem(type: number) {
      if (type === noIdentity) return close()
      // Spreading false adds nothing, so the pick survives when the same kind is tapped again.
      // Going from Student with expId 12 to InService resets expId to 0 and both texts to empty.
      const isOther = type !== identityType
      change({ ...(isOther && nothing), identityType: type, showIdentitySelect: false, noPopIdenity2Tip: false })
    },
    handleSelectItem(one: Candidate) {
      if (one.isWork && isHeld(one)) return toast('审核中')
      change({ expId: one.id, company: one.company, position: one.position })
    },
    edit(one: Candidate) {
      if (one.isWork && identityType !== FreeLanceWorker && isHeld(one)) return toast('审核中')
      // Opening an experience that still goes on puts the tip away, though isLocked stays until
      // the record has no current job. Choosing a kind again brings the tip back.
      if (isOngoing(one.exp)) change({ noPopIdenity2Tip: true })
      open(one.isWork, one.id)
    },
    // The id -1 asks the editor for a new experience: studies for Student, a job for the other
    // kinds.
    add: () => open(identityType !== Student, -1),
    handleSave() {
      // It may have been edited since it was picked.
      const { company, position } = list.find(({ id }) => isSameId(id, expId)) ?? state
      if (!company || !position) return toast('请选择一段经历')
      onConfirm(identityType, company, position, expId)
      close()
    },
  }
}
