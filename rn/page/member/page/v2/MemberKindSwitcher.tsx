/*
 * Shows the current kind of membership as a pill and lets the member pick another in a dialog. The
 * pill opens the dialog through a ref; a confirmed choice is recorded and then handed to the
 * parent, which owns memId and passes it back.
 */
import { useRef } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { MemName } from '@/components/member/MemId'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import type { MemberKind } from '@/page/member/page/v2/newMember'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  memId?: number
  memberList: readonly MemberKind[]
  fr?: string
  onChange: (memId: number) => void
}

const { Pill, Word } = makeParts((_tokens, isDark) => ({
  Pill: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 26,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: memberColor.champagne,
    opacity: isDark ? 0.92 : 1,
  }),
  Word: text({ fontSize: 12, lineHeight: 17, fontWeight: '600', color: memberColor.brown }),
}))

/**
 * An empty name counts as none: the table of names is tried next, and a general word comes last,
 * so the pill is not blank.
 */
const nameOf = ({ mem_id, name }: MemberKind) => name || MemName[mem_id as keyof typeof MemName] || '会员'

/** The kind of membership that the page sells. Another one is chosen in a dialog. */
export function MemberKindSwitcher({ memId, memberList, fr, onChange }: Props) {
  const dialog = useRef<OverlayHandle>(null)
  const kind = memberList.find(({ mem_id }) => mem_id === memId)
  // With an unknown memId or a single kind there is nothing to switch, so neither pill nor dialog
  // is drawn.
  if (!kind || memberList.length < 2) return null
  const change = ({ value }: { value: number }) => {
    // Confirming the current kind is no switch and must not be recorded as one.
    if (value === memId) return
    ping('member_pay_v2', { target_type: 'click_to_switch_member', mem_id: value, fr })
    onChange(value)
  }
  // The pill is 26 high; a hitSlop of 9 on each side makes 26 + 18 = 44 to touch.
  return (
    <>
      <Pill accessibilityLabel={`${nameOf(kind)}，切换会员`} hitSlop={9} onPress={() => dialog.current?.show()}>
        <Word>{nameOf(kind)}</Word>
        <IconPicture kind="down" size={10} color={memberColor.brown} />
      </Pill>
      <SelectionDialog
        ref={dialog}
        title="选择会员"
        value={memId}
        options={memberList.map(item => ({ value: item.mem_id, label: nameOf(item) }))}
        onConfirm={change}
      />
    </>
  )
}
