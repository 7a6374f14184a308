import { createContext, use } from 'react'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { PhoneQuestion } from '@/page/recruit/virtualPhone/askByHost'

interface ListPosition {
  /** The project, as newer requests know the position. */
  id?: number | string
  jid?: number | string
  ejid?: string
  name?: string
}

/** Whether more chats can begin today, and why not. */
export interface ChatAllowance {
  canSend?: boolean
  limitTip?: string
}

/** The server's own words on why a chat does not begin. */
export interface ChatLimit {
  info: {
    header?: string
    content: { main?: string; sub?: string }
    footer: { positiveBtn?: string; nagativeBtn?: string }
  }
  /** Of the first button; without it that only closes. */
  onPress?: () => void
}

/** What a list says of itself. A card reads it when it is tapped: only the switches by which it looks draw it anew. */
export interface TalentListFacts {
  /** One of `PingScenes`. It goes into records, and tells the server where a chat has begun. */
  pingScene?: string
  /** The position that the list works for. */
  position?: ListPosition
  /** The source of the list, sent with coupons. */
  fr?: string
  /** The log id of this visit of the list. */
  sid?: string
  /** How the list was entered. */
  initFrom?: string
  /** Goes into every record of the cards. Its `eventName` replaces their own names. */
  pingData?: { eventName?: string; [field: string]: unknown }
  /** Of the workbench: 4 unless the server says otherwise. */
  dataVersion?: number
  /** Nobody may be written to from here, save who is known: set it unless the viewer is an `EnterpriseMember`. */
  disableDCChat?: boolean
  fastContactFromForDisableDCChat?: string
  /** The source of fast contacts. */
  goFastFr?: string
  /** 2: the paid mode of immediate communication. */
  communicateNowCommercializeSwitch?: number | string
  /** 1: who cannot phone a talent is offered the phone service for companies. */
  virPhoneConsultationForJobIndexRecommended?: number | string
  jumpMemberCenterFr?: string
  /** Whether the talent bank is in use: cards then name the groups. */
  talentBankFeature?: boolean
  showMatchTags?: boolean
  /** The list's own record of who was seen. */
  exposurePing?: (talent: TalentItem) => void
  /** May take over when somebody's profile or a chat is about to open: a true answer opens nothing. */
  onDirectChatClick?: (kind: number) => unknown
  isUidHasFromNewDC?: (uid: TalentItem['uid']) => boolean
  /** Opens the groups of the talent bank. Without it the card has no way there. */
  openGroups?: (talent: TalentItem) => void
}

export interface TalentList {
  /** The newest facts: call it at the tap, not while drawing. */
  facts: () => TalentListFacts
  allowance: () => ChatAllowance
  /** Writes into every record of the person in this list. */
  change: (talent: TalentItem, fields: Partial<TalentItem>) => void
  showChatLimit: (limit: ChatLimit) => void
  askPhoneQuestion: (question: PhoneQuestion) => void
}

/** For a card that stands alone. */
const alone: TalentList = {
  facts: () => ({}),
  allowance: () => ({}),
  change: () => {},
  showChatLimit: () => {},
  askPhoneQuestion: () => {},
}

/** What a list lends its cards. `TalentListProvider` makes it, once for each list. */
export const TalentListContext = createContext(alone)
export const useTalentList = () => use(TalentListContext)
