/*
 * Draws a small button whose word and destination both follow from one decision about the member's
 * state. Pressing it hands the target and the current page to `openSchemaThrottle`.
 */
import type { MemberState } from '@/components/member/MemberState'
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { memberColor } from '@/styles/member/memberColor'

const { Place, Entry, Word } = makeParts(() => ({
  Place: view({ width: 50 }),
  Entry: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 50,
    height: 26,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: memberColor.champagne,
  }),
  Word: text({ fontSize: 12, lineHeight: 17, fontWeight: '600', color: memberColor.brown }),
}))

/** Sellers, by the member centre's own numbers. */
const sellers: readonly number[] = [MemId.Sale, 10]

/** Leads who sells to the leads, and everybody else to the memberships. Until it is known which, it keeps its place. */
export function MemberStatusSwitch({ member_status }: { member_status?: MemberState }) {
  const page = usePageContext()
  // Only a missing record counts as unknown; an empty one is known and gets the membership button.
  // The placeholder has the button's minimum width of 50.
  if (!member_status) return <Place />
  const { mem_st, mem_id } = member_status
  // Both conditions must hold: { mem_st: 1, mem_id: 10 } sells, while { mem_st: 0, mem_id: 10 }
  // does not. `Number` lets numeric texts match too, and a missing state counts as 0.
  const sells = Number(mem_st ?? 0) === 1 && sellers.includes(Number(mem_id ?? 0))
  const target = sells ? screenRoute('SaleLeadPage') : `${AppConfig.node}uh_memlist?fr=member_status`
  return (
    <Entry hitSlop={9} onPress={() => openSchemaThrottle(page, target)}>
      <Word>{sells ? '找线索' : '会员'}</Word>
    </Entry>
  )
}
