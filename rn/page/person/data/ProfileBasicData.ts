import { readMyCard } from '@/core/member/MyCard'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { readUInfo } from '@/page/person/data/UInfo'
import { contactCardData } from '@/page/record/person/ContactCardData'

const lacking = listOf(record({ exp_id: id }))

const showcaseEntry = record({
  /** "job_card" or "cooperate_card". */
  type: text,
  title: text,
  /** How many positions or demands there are. */
  count: number,
})

/** What a member hires for or looks for, in one card. */
export interface ShowcaseEntry extends Shaped<typeof showcaseEntry> {}

const completionTask = record({
  guide_type: text,
  title: text,
  sub_title: text,
  button: text,
  /** The job or the studies that it is about. */
  work_exp_id: id,
  edu_exp_id: id,
})

/** Something that the owner is asked to add. */
export interface CompletionContextEntry extends Shaped<typeof completionTask> {}

const completion = record({
  /** In percent. */
  completion_rate: number,
  /** Absent where the server did not count. */
  base_info_complete: flag,
})

export interface ProfileCompletion extends Shaped<typeof completion> {}

/** How far a profile is filled in, and what is left to add, in this order. */
export const completionFields = { profile_completion: completion, profile_completion_context: listOf(completionTask) }

const shareConfig = record({
  /** The experiments in which the owner is invited to share the own card. */
  bucket_exp2: text,
  bucket_exp3: text,
  group_exp3: text,
  /** Groups that take turns. */
  alternate_group_exp3: listOf(text),
  /** The owner has added an experience and changed the card. */
  add_exp_and_modify_contact: flag,
})

export interface ShareMpConfig extends Shaped<typeof shareConfig> {}

const basicData = record({
  /** Absent until the answer is here: neither owner nor visitor. */
  isMe: flag,
  /** The owner looks at the page as visitors see it. */
  isPreview: flag,
  uid: id,
  card: contactCardData,
  /** The viewer. */
  mycard: readMyCard,
  uinfo: readUInfo,
  srcJobIdentityData: record({ user_pfmj: record({ mj_name1: text }) }),
  dstWorkTimeData: record({ work_years: number }),
  /** A page of the network's that stands in the place of the profile. */
  redirect_url: text,
  activitySkin: id,
  showcase_list: listOf(showcaseEntry),
  /** What a visitor is asked to offer too; nothing once that was asked. */
  showcase_guide_type: text,
  /** What the jobs and the studies of the owner lack. */
  resume_completion_context: record({
    work_guide: record({ work_guide_type: text, work_exps_results: lacking }),
    edu_guide: record({ edu_guide_type: text, edu_exps_results: lacking }),
  }),
  ...completionFields,
  /** 1 once the viewer has written to the member. */
  new_dc_status: number,
  /** The owner's own numbers: the standing in the industry, and who was here. */
  rank_number: number,
  visit_count: number,
  ta: text,
  /** `status` is set once the viewer's own card is complete. */
  mystatus: record({ status: number }),
  /** The look that the member gave the page; `member` is absent for who may not choose one. */
  memlist: record({ mem_info: record({ member: record({ home_style_name: text, home_style: number }) }) }),
  srcu_blocked: flag,
  /** The experiences that the viewer chose for verification. */
  myCertificationInfo: record({ edu_exp_id: id, work_exp_id: id }),
  /** A page of the encyclopedia about a person, and no member's own. */
  is_wiki: flag,
  /** Somebody whose posts are worth following; `is_cue` is 1 for who does already. */
  cue_button: record({ cue_id: id, is_cue: number }),
  share_mp_cfg: shareConfig,
  /** 1 until the owner has followed the red dot at the way to the own card. */
  edit_business_show_red_dot: number,
  business_card_edit: number,
})

/** What a profile shows first, and most of its modules read. */
export interface ProfileBasicData extends Shaped<typeof basicData> {}

export const profileBasicData = basicData

export const isWikiUser = (data?: ProfileBasicData) => Boolean(data?.is_wiki)
