/*
 * Explains why a found person is out of reach and offers at most one way on. limitOf picks the
 * words and the name of the way from the person's limit and the member's own membership, and the
 * ways here carry it out. Two ways lead to another screen, one to an adviser, and unlocking stays
 * in the list and reports to the caller. Leaving without a way is recorded.
 */
import { ConfirmBody } from '@/components/overlay/ConfirmBody'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useMyCard } from '@/core/member/useMyCard'
import { afterSheet } from '@/core/message/afterSheet'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping_by_key } from '@/core/tracking/ping'
import { askAdviser, openMemberCentre, unlockHighTalent } from '@/page/member/lock/highTalentWays'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { isRecruiter, type Limited, limitOf } from '@/page/search/list/limitOf'

interface Props {
  visible: boolean
  person: Limited & Pick<ContactCardData, 'id' | 'avatar' | 'blur_avatar'>
  onClose: () => void
  /** The server has opened the person. */
  onUnlock: (unlock: HighTalentUnlock) => void
}

/** Says why somebody who was found cannot be seen, and offers the way that this member has. */
export function LimitDialog({ visible, person, onClose, onUnlock }: Props) {
  const { react_id } = usePageContext()
  const { mem_id, mem_st } = useMyCard().data
  const { high_talent_block, high_talent_equity, avatar, blur_avatar, id } = person
  const recruits = isRecruiter({ mem_id, mem_st })
  // The rest are the texts for the dialog's body. Without a way, onOk below is undefined.
  const { way, ...words } = limitOf(person, recruits)

  // The dialog is closed first and the next step is left to afterSheet, so that it does not start
  // over an open sheet.
  const leaveTo = (open: () => void) => {
    onClose()
    afterSheet(open)
  }
  const ways = {
    talentSearch: () => leaveTo(() => openSchema(react_id, screenRoute('JobTalentSearch'))),
    memberCentre: () => leaveTo(openMemberCentre),
    adviser: () => leaveTo(askAdviser),
    async unlock() {
      const opened = await unlockHighTalent(id)
      // A refused unlock leaves the dialog open and the person locked, and the member can still go
      // back.
      if (!opened) return
      onClose()
      onUnlock(opened)
    },
  }
  const cancel = () => {
    const told = { type: 3, pos: 1, high_talent_block, ...high_talent_equity, mem_id, mem_st }
    // Spread last, so it replaces the 3 above: with block 1 a recruiter is recorded as 2 and
    // others as 1, while block 2 keeps 3. The ways call onClose directly and so leave no such
    // record.
    const type = high_talent_block === 1 ? { type: recruits ? 2 : 1 } : {}
    ping_by_key('recruiter_hightalentcard_click', { ...told, ...type })
    onClose()
  }
  return (
    <PopupModal visible={visible} showTitleLine={false} footer={null} onClose={cancel}>
      <ConfirmBody
        {...words}
        avatar={avatar}
        blursAvatar={Boolean(blur_avatar)}
        cancelText="返回搜索结果"
        onOk={way && ways[way]}
        onCancel={cancel}
      />
    </PopupModal>
  )
}
