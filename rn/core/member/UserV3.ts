import { readEduExp } from '@/core/member/EduExp'
import { choice } from '@/core/member/professionPath'
import { month, readWorkExp } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'

const userV3 = record({
  id,
  name: text,
  realname: text,
  avatar: text,
  avatar_src: text,
  /** Above 0 once the member has a photo. */
  figure: number,
  /** Of the uploaded photo. */
  fid: id,
  company: text,
  cid: id,
  position: text,
  company_info: record({ stdname: text }),
  email: text,
  trackable_token: text,
  address: text,
  headline: text,
  /** The month in which the first job began. */
  first_work_time: month,
  profession2: choice,
  /** A choice as `profession2`, or a bare code. */
  profession: asItCame<unknown>(),
  major2: choice,
  work_exp: listOf(readWorkExp),
  education: listOf(readEduExp),
  vip_level: number,
  vip_status: number,
  /** 1 while a membership lasts. */
  mem_st: number,
  mem_id: number,
  /** How far the card is filled in. */
  status: number,
  /** How the card's verification stands: 0 for none, 1 for verified. */
  judge: number,
  /** How many friends the member has. */
  dist1_count: number,
})

/** The member's own record, which the host keeps. What a page does not know of it is passed on untouched. */
export interface UserV3 extends Shaped<typeof userV3> {
  [field: string]: unknown
}

export const readUserV3 = userV3
