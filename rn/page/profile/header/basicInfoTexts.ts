import { getAllDegreesAndIdsArr } from '@/core/member/degrees'
import { type Choice, getMajorOrProfession } from '@/core/member/professionPath'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { isStudying, type UInfo } from '@/page/person/data/UInfo'

// The short texts of a profile's header. Each is empty where the member has told nothing.

type Basic = Pick<ProfileBasicData, 'uinfo' | 'dstWorkTimeData'>

const recruiters = ['人力资源(HR)/人事', '猎头']

/** Whether the viewer hires people. */
export const isSrcJobIdentity = ({ srcJobIdentityData }: Pick<ProfileBasicData, 'srcJobIdentityData'>) =>
  recruiters.includes(srcJobIdentityData?.user_pfmj?.mj_name1 ?? '')

export function getWorkTime({ uinfo, dstWorkTimeData }: Basic) {
  const { work_years = 0 } = dstWorkTimeData ?? {}
  return !isStudying(uinfo) && work_years > 1 ? `工作${work_years}年` : ''
}

/** The year in which the current studies end, else the latest. */
function graduationYear({ education = [] }: UInfo = {}) {
  const current = education.find(({ cur }) => Number(cur) === 1)
  const ends = (current ? [current] : education).map(({ end_date = '' }) => /^\d{4}/.exec(end_date)?.[0] ?? '')
  return ends.sort().at(-1) ?? ''
}

export function getWorkTimeOrEduEndTime(data: Basic) {
  if (!isStudying(data.uinfo)) return getWorkTime(data)
  const year = graduationYear(data.uinfo)
  return year && `${year.slice(2)}年毕业`
}

/** They say nothing about anybody. */
const emptyFields = ['其他', '其它', '不限']

/** The industry, else the direction of work. */
const fieldNameOf = ({ profession, profession2, major, major2 }: UInfo = {}) =>
  [profession2, profession, major2, major].map(choice => getMajorOrProfession(choice as Choice).name).find(Boolean)

export function getPfStr({ uinfo }: Basic) {
  if (isStudying(uinfo)) return '学生'
  const name = fieldNameOf(uinfo)
  if (!name || emptyFields.includes(name)) return ''
  return name.endsWith('业') ? name : `${name}领域`
}

export function getHighestDegree({ uinfo }: Basic) {
  const codes = uinfo?.education?.map(({ degree }) => degree) ?? []
  const highest = getAllDegreesAndIdsArr().findLast(({ degree }) => codes.includes(degree))
  return highest?.degree_desc ?? ''
}

/** Their city has the same name, or says no more. */
const shownAlone = ['北京', '上海', '天津', '重庆', '香港', '澳门', '台湾']
const placeholders = ['其他', '其它', '不限', '全国', '未知']

export function getHometownStr({ uinfo }: Basic, separator = ' · ') {
  if (!uinfo) return ''
  const { ht_country_region, ht_province = '', ht_city = '' } = uinfo
  if (ht_country_region && ht_country_region !== '中国') return ht_country_region
  if (shownAlone.includes(ht_province)) return ht_province
  return [ht_province, ht_city].filter(place => place && !placeholders.includes(place)).join(separator)
}
