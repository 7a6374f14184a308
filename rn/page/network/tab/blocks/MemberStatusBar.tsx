/*
 * Draws a bar that tells a paying member that the rights are active and invites others to join.
 * The status comes from the parent as a prop; both versions of the bar open the same member centre
 * and differ just in their words.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import type { MemberStatus } from '@/page/network/data/useFetchMemberStatus'
import { useArrival } from '@/page/network/module/ArriveTogether'
import ModuleWrapperV6 from '@/page/network/module/ModuleWrapperV6'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'

const { TitleText, ActionContainer, ActionText } = V7ModuleParts

/** Whether the member pays, and the way to the rights of those who do. */
export function MemberStatusBar({ member_status }: { member_status?: MemberStatus }) {
  const { tokens } = useTheme()
  // An undefined prop counts as still on its way, while a status without mem_st has arrived but
  // leaves nothing to show.
  useArrival(member_status === undefined)
  if (member_status?.mem_st === undefined) return null
  // The conversion makes 1 and "1" alike; any other value counts as not paying.
  const isPaying = Number(member_status.mem_st) === 1
  return (
    <ModuleWrapperV6 isV6Style onClick={() => openMemberCentre('network_tab')}>
      <TitleText numberOfLines={1}>{isPaying ? '会员权益生效中' : '开通会员，认识更多人'}</TitleText>
      <ActionContainer>
        <ActionText>{isPaying ? '查看权益' : '去开通'}</ActionText>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </ActionContainer>
    </ModuleWrapperV6>
  )
}
