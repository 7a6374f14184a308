/*
 * Shows the exposure entry with no props set, and the ticket card as unused and as expired, both
 * built from one ticket whose time text is replaced for the second.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { DoubleExposureEntry } from '@/page/member/seeker/DoubleExposureEntry'
import { TicketCard } from '@/page/member/seeker/TicketCard'
import { TicketStatus } from '@/page/member/seeker/tickets'

const ticket = { id: 1, title: '定向曝光券', desc: '把你的简历放到招聘方列表的最前面', time_text: '3 月 31 日前可用' }

const samples: Samples[] = [
  samplesOf(DoubleExposureEntry, { 入口: {} }),
  samplesOf(TicketCard, {
    未使用: { ticket, status: TicketStatus.UNUSED },
    已过期: { ticket: { ...ticket, time_text: '已过期' }, status: TicketStatus.EXPIRED },
  }),
]

export default samples
