import { readMyCard } from '@/core/member/MyCard'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { visitKind } from '@/page/profile/visit/visitorKinds'
import { contactCardData } from '@/page/record/person/ContactCardData'

const visitRecord = record(
  {
    id,
    card: contactCardData,
    /** 1 until the viewer has unlocked the visitor. */
    lock: number,
    is_online: flag,
    /** 1 once the viewer has written to the visitor. */
    is_chat_before: number,
    /** Who has asked whom to become a friend. */
    frMeWantHe: flag,
    frHeWantMe: flag,
    /** When it was: a date, or in the server's words. */
    visit_time: text,
  },
  'id',
  'card',
)
/** A visitor, somebody whom the viewer has visited, or who is online now. */
export interface VisitRecord extends Shaped<typeof visitRecord> {}

const visitorUnlockInfo = record({
  /** How many visitors the viewer may still unlock. */
  equity_left: number,
  /** 1 to 4 take part in the experiment. */
  experiment_group: number,
})
export interface VisitorUnlockInfo extends Shaped<typeof visitorUnlockInfo> {}

const visitorLockDisplay = record({
  /** The places in the list whose cards are blurred. */
  blur_index: listOf(number),
  type_name: text,
  click_target_btn: text,
  click_target_card: text,
})
/** How a list hides visitors from who has no membership. */
export interface VisitorLockDisplay extends Shaped<typeof visitorLockDisplay> {}

const visitHistoryReply = record({
  docs: listOf(visitRecord),
  mycard: readMyCard,
  mystatus: record({ status: number }),
  my_invisible: record({ anonymous_visit: number }),
  get_member_recommend: visitorLockDisplay,
  get_ab_test_result: asItCame<object | undefined>(),
  get_visitor_count: record({ total: number, online: number }),
  exposure_entry_bar: record({ text, button_text: text, target: text }, 'text'),
  sum_cards: listOf(visitKind),
  visit_history_tip: text,
  visitor_unlock_info: visitorUnlockInfo,
  is_member_new_user: record({ is_member_new_user: flag }),
  is_recruit_mem: flag,
  can_direct_chat: flag,
  more: number,
})
export interface VisitHistoryReply extends Shaped<typeof visitHistoryReply> {}

export const readVisitHistory = visitHistoryReply
