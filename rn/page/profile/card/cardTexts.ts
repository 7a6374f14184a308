import { uniq } from 'es-toolkit'
import { getUserIdentityStr, KTUserIdentityType } from '@/core/member/identityTypes'
import { isStudent } from '@/core/member/professionPath'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

// What stands on the card, in words.

const { Dimission, FreeLanceWorker, Student } = KTUserIdentityType

const isKind = (card: BusinessCard, kind: number) => Number(card.identity_type) === kind

/** A company that the member has left since the card was loaded. The loaded one carries its "前" already. */
const hasLeft = (card: BusinessCard, loaded: BusinessCard) =>
  isKind(card, Dimission) && (!isKind(loaded, Dimission) || loaded.company !== card.company)

/** The current identity: "鹿栈/产品经理 (在职)". Empty while a part of it is missing. */
export function identityText(card: BusinessCard, loaded: BusinessCard = {}) {
  const core = coreOf(card, loaded)
  return core && `${core} (${getUserIdentityStr(card.identity_type)})`
}

/** The same where there is little room. */
export function shortIdentityText(card: BusinessCard, loaded: BusinessCard = {}) {
  const isStudying = isStudent(card.profession2) || isKind(card, Student)
  return isStudying && card.company ? `${card.company}/学生` : identityText(card, loaded)
}

function coreOf(card: BusinessCard, loaded: BusinessCard) {
  const { company, position } = card
  if (!company || !position) return ''
  const core = isKind(card, FreeLanceWorker) ? position : `${company}/${position}`
  return hasLeft(card, loaded) ? `前${core}` : core
}

interface Area {
  country?: string
  province?: string
  city?: string
}

const home = '中国'

/** A place at home with its city, one abroad with its country. What is called the same stands once. */
export const areaText = ({ country = '', province = '', city = '' }: Area, separator = '') =>
  uniq((country && country !== home ? [country, province] : [province, city]).filter(Boolean)).join(separator)

export const workAreaText = ({ country_region, province, city }: BusinessCard, separator?: string) =>
  areaText({ country: country_region, province, city }, separator)

export const hometownText = ({ ht_country_region, ht_province, ht_city }: BusinessCard, separator?: string) =>
  areaText({ country: ht_country_region, province: ht_province, city: ht_city }, separator)
