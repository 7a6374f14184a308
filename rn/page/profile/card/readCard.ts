/*
 * Reads a business card out of a larger user record. One table of fields serves twice: it gives
 * the reader for each value, and its keys decide what is kept.
 */
import { pick } from 'es-toolkit'
import { choice } from '@/core/member/professionPath'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

/**
 * A field missing from this table never reaches the card, even if the record has it. Jobs and
 * studies go through asItCame, not a reader of their own.
 */
const fields = {
  figure: id,
  avatar: text,
  avatar_src: text,
  realname: text,
  gender: number,
  identity_type: number,
  company: text,
  position: text,
  exp_id: id,
  former: number,
  degree: number,
  profession: number,
  major: number,
  profession2: choice,
  major2: choice,
  country_region: text,
  province: text,
  city: text,
  ht_country_region: text,
  ht_province: text,
  ht_city: text,
  address: text,
  email: text,
  mobile: text,
  birthday: text,
  first_work_time: text,
  custom_title: text,
  headline: text,
  skills: listOf(text),
  job_tags: listOf(text),
  work_exp: asItCame<BusinessCard['work_exp']>(),
  education: asItCame<BusinessCard['education']>(),
  update_rule: record({ cur_realname_update_time: number, max_realname_update_time: number }),
}

const known = record(fields)

/** The card in a member's own record. */
export const readCard: Shape<BusinessCard> = value => {
  // A record that can't be read is passed on as it is, before pick would touch it.
  const user = known(value)
  return user && pick(user, Object.keys(fields) as (keyof typeof fields)[])
}
