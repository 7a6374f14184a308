/*
 * Decides whether a sign-up page has what it needs, and names the first thing missing. One
 * function holds the rules for all four pages; the small checks beside it are shared with the
 * rows, so that what a row shows and what the button allows rest on the same tests.
 */
import { pathOf } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { isStudying, type NewcomerInfo } from '@/page/profile/register/complete/newcomerInfo'

export const pageNumbers = { BasicInfo: 1, CompanyPosition: 2, ProfessionMajor: 3, RichInfo: 4 } as const

const { BasicInfo, CompanyPosition, ProfessionMajor, RichInfo } = pageNumbers

interface Checked {
  pageNumber: number
  info: NewcomerInfo
  /** Of a page that cannot do without a photo. */
  needsAvatar?: boolean
}

export const hasAvatar = ({ avatar, figure }: NewcomerInfo) => Boolean(avatar && figure)

/** As the rows show them. */
export const professionName = ({ profession2 }: NewcomerInfo) => pathOf(profession2).at(-1)?.name ?? ''
export const majorName = ({ major2 }: NewcomerInfo) => pathOf(major2)[0]?.name ?? ''

/** What page 4 asks for. Each counts by itself. */
export const hasExperience = (info: NewcomerInfo) => {
  // Only the first entry counts, and only if it has a start date. A missing list is treated as an
  // empty one.
  const [first] = (isStudying(info) ? info.education : info.work_exp) ?? []
  return Boolean(first?.start_date)
}
export const hasIntroduction = ({ headline }: NewcomerInfo) => Boolean(headline)
/**
 * Province or city is enough for the place, but the birthday is required: 浙江 alone gives false.
 */
export const hasPersonalInfo = ({ ht_province, ht_city, birthday }: NewcomerInfo) =>
  Boolean((ht_province || ht_city) && birthday)

/**
 * Three outcomes: undefined means filled, a text names the first gap in the order of the checks,
 * and an empty text stands for an unknown page number, which is not filled but has nothing to say.
 */
function faultOf({ pageNumber, info, needsAvatar }: Checked) {
  const { realname, gender = 0, province, city, company, position } = info
  switch (pageNumber) {
    case BasicInfo:
      if (needsAvatar && !hasAvatar(info)) return '请选择头像'
      if (!realname) return '请填写姓名'
      if (gender <= 0) return '请选择性别'
      return province && city ? undefined : '请选择地区'
    case CompanyPosition:
      if (!company) return isStudying(info) ? '请填写学校' : '请填写公司'
      if (!position) return isStudying(info) ? '请填写专业' : '请填写职位'
      return undefined
    case ProfessionMajor:
      if (!professionName(info)) return '请选择行业'
      return majorName(info) ? undefined : '请填写方向'
    case RichInfo:
      return hasExperience(info) || hasIntroduction(info) || hasPersonalInfo(info) ? undefined : '请填写任意一项信息'
    default:
      return ''
  }
}

/** Whether a page can be saved. With toasts it says what is missing. */
export function checkInfoFilled(checked: Checked, withToast = false) {
  // The result is compared with undefined and not tested for truth, because the empty text of an
  // unknown page must count as unfilled while raising no toast.
  const fault = faultOf(checked)
  if (fault && withToast) toast(fault)
  return fault === undefined
}
