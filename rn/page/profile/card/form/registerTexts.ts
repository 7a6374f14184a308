/*
 * Builds the short header texts of a registration from the card and the form's values. The page
 * number decides which lines are put together. In the profession and study lines a missing piece
 * gives way to the name of its field, so that line keeps its shape.
 */
import { getEduDegree } from '@/core/member/degrees'
import { getEduExpCellDateRangeText } from '@/core/member/experiences'
import { isMajorValid, isProfessionValid, pathOf } from '@/core/member/professionPath'
import { toDate } from '@/core/util/months'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { areaText } from '@/page/profile/card/cardTexts'
import type { FormParams } from '@/page/profile/card/form/FormItem'

// What the registration tells of a member whose page is filled in.

const separator = ' • '

/**
 * Three parts come out whatever the card holds: an empty card gives '行业 • 方向 • 地区'. A province
 * without its city counts as no area.
 */
export function formatProfessionSummary({ profession2, major2, province, city }: BusinessCard) {
  return [
    (isProfessionValid(profession2) && pathOf(profession2)[0]?.name) || '行业',
    (isMajorValid(major2) && pathOf(major2)[0]?.name) || '方向',
    province && city ? areaText({ province, city }) : '地区',
  ].join(separator)
}

type Exp = NonNullable<FormParams['exp']>

const monthText = (date: string) => date.replace('-', '.')

/**
 * '2022-5' without an end reads '2022.5 - ' and then `toDate`. Without a start, a given end is not
 * shown either.
 */
const workDates = ({ start_date, end_date }: Exp) =>
  start_date ? `${monthText(start_date)} - ${monthText(end_date || toDate)}` : `入职时间 - ${toDate}`

function studyTexts({ school, department, start_date, end_date, degree }: Exp) {
  // One date alone is not enough for a range.
  const dates = start_date && end_date ? getEduExpCellDateRangeText(start_date, end_date) : '时间段'
  return [
    [school || '学校', department || '专业'].join(separator),
    [dates, getEduDegree(degree) || '学历'].join(separator),
  ] as const
}

/** The two lines below the name. */
export function headerLines(
  card: BusinessCard,
  { regPage, exp = {} }: FormParams,
  flowtype?: number,
): readonly [string, string] {
  if (regPage === 4) return studyTexts(exp)
  // Dropping the empty one first leaves no stray space.
  const work = [card.company, card.position].filter(Boolean).join(' ')
  if (regPage === 2) return [work, formatProfessionSummary(card)]
  return regPage === 3 ? [work, flowtype === 21 ? workDates(exp) : ''] : ['', '']
}
