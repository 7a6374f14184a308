/*
 * Shows the entry to a team's follow-up records and loads them at a tap. The reply goes into
 * state, from where `TeamFollowRecordsModal` draws it, while a toast covers the two cases in which
 * there is nothing to list. Nothing is fetched before the tap, and every completed load replaces
 * the details of the one before.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { InView } from '@/core/exposure/InView'
import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import type { Lead } from '@/page/network/sale/Lead'
import { TeamFollowRecordsModal } from '@/page/network/sale/lead/TeamFollowRecordsModal'
import { doTrack, getTeamFollowDetails, TEAM_FOLLOW } from '@/page/network/sale/teamFollow'

const { Entry, Words } = makeParts(tokens => ({
  Entry: touchable({
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    marginTop: 6,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: text({ fontSize: 11, lineHeight: 15, color: tokens['common-secondary'] }),
}))

/** Leads to what the member's team has done about a lead. */
export function TeamFollowEntry({ contact }: { contact: Lead }) {
  const { auth_info } = usePageContext()
  const { tokens } = useTheme()
  // Starts as an empty object, so that `list` and `total` can be read before the first load.
  const [{ list, total }, setDetails] = useState<Awaited<ReturnType<typeof getTeamFollowDetails>>>({})
  const [isOpen, setOpen] = useState(false)
  const { send: open } = useSending(async () => {
    doTrack(TEAM_FOLLOW.normal, 'click')
    const details = await showProgressWhenSlow(getTeamFollowDetails(auth_info.u, contact.id))
    // Set before the toasts are chosen, so a failed load also clears what an earlier one had
    // brought.
    setDetails(details)
    setOpen(true)
    // No list means that the load failed, an empty one that the team has done nothing yet. In both
    // cases the modal renders nothing although `isOpen` is true, so the toast is all that the
    // member gets.
    if (!details.list) toast('操作失败，请稍后重试')
    else if (details.list.length === 0) toast('暂无团队跟进记录')
  })
  return (
    <>
      <InView once onShow={() => doTrack(TEAM_FOLLOW.normal, 'show')}>
        <Entry hitSlop={8} onPress={open}>
          <Words>团队跟进记录</Words>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </Entry>
      </InView>
      <TeamFollowRecordsModal list={list} total={total ?? list?.length} visible={isOpen} onChange={setOpen} />
    </>
  )
}
