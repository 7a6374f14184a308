import { readJson } from '@/core/host/Json'
import { readEduExp } from '@/core/member/EduExp'
import { type Choice, choice, hasMajorOrProfession, isStudent } from '@/core/member/professionPath'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import { readWorkExp } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

const uinfo = record({
  id,
  ktid: text,
  realname: text,
  name: text,
  company: text,
  position: text,
  avatar: text,
  /** Above 0 once the member has a photo. */
  figure: number,
  /** What members write of themselves. */
  headline: text,
  custom_title: text,
  weibo_tags: listOf(text),
  work_exp: listOf(readWorkExp),
  education: listOf(readEduExp),
  account: text,
  mobile: text,
  email: text,
  companyaddress: text,
  country_region: text,
  province: text,
  city: text,
  ht_country_region: text,
  ht_province: text,
  ht_city: text,
  birthday: text,
  gender: number,
  profession: asItCame<unknown>(),
  major: asItCame<unknown>(),
  professions: asItCame<unknown>(),
  profession2: choice,
  major2: choice,
  status: number,
  /** 0 once the member is gone. */
  state: number,
  judge: number,
  judge_status: number,
  trackable_token: text,
  skills: listOf(text),
  /** Where the member stands in the ranking of an industry. */
  rank_order: record({ profession: id, major: id }),
})

/** The member whom a profile shows, as far as members fill it in themselves. */
export interface UInfo extends Shaped<typeof uinfo> {}

export const readUInfo = uinfo

/** Records have the industry in one of three fields: the newest that is filled in counts. */
export const isStudying = ({ professions, profession2, profession }: UInfo = {}) =>
  isStudent(([professions, profession2, profession] as Choice[]).find(hasMajorOrProfession))

const sameFields = [
  'work_exp',
  'education',
  'account',
  'mobile',
  'email',
  'province',
  'city',
  'ht_province',
  'ht_city',
  'profession',
  'major',
  'profession2',
  'major2',
  'birthday',
  'rights',
  'status',
  'meeting_all_count',
  'meeting_partake_count',
  'job_all_count',
  'balance',
  'judge_status',
  'judge',
  'info_ratio',
  'complete_info_tips',
  'rank_order',
  'domains',
  'skills',
  'figure',
]

/** The own record as a host's text, or as it is. */
const recordOf = (json?: string | null, user?: UserV3 | null): UserV3 | undefined =>
  readUserV3(json ? readJson<unknown>(json, null) : user)

const present = (user: UserV3, fields: readonly string[]) =>
  Object.fromEntries(fields.flatMap(field => (user[field] === undefined ? [] : [[field, user[field]]])))

/** The own record as the profile shows it. What it lacks stays out. */
export function formatUserV3ToUInfo(json?: string | null, user?: UserV3 | null): UInfo | undefined {
  const own = recordOf(json, user)
  if (!own) return undefined
  const { avatar_src, address, weibo_tags } = own
  return readUInfo({
    ...present(own, sameFields),
    ...(avatar_src && { avatar: avatar_src }),
    ...(address !== undefined && { companyaddress: address }),
    weibo_tags: typeof weibo_tags === 'string' && weibo_tags ? weibo_tags.split(',') : [],
  })
}

const cardFields = ['judge', 'position', 'profession', 'company', 'title', 'ktid', 'status']

/** The same as a card. */
export function formatUserV3ToCard(json?: string | null, user?: UserV3 | null): ContactCardData | undefined {
  const own = recordOf(json, user)
  if (!own) return undefined
  const { avatar, figure, realname, rank } = own
  return contactCardData({
    ...present(own, cardFields),
    ...(avatar && { avatar, avatar_large: avatar.replace('-a160', '-a480'), figure }),
    name: realname,
    ...(rank !== undefined && rank !== null && { rank: Number.parseInt(String(rank), 10) }),
    dist: 0,
  })
}
