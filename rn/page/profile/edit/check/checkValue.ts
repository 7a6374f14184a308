import { hasMajorOrProfession } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'

interface Row {
  key: string
  exp: WorkExp
  ifStudent?: boolean
  getSelectedTags: () => readonly string[]
  /** The stored description was refused. */
  refillTip?: boolean
}

/** Whether a row of the form is red: its value is missing, and every value before it is there. */
export function checkValue({ key, exp, ifStudent, getSelectedTags, refillTip }: Row) {
  const hasTags = getSelectedTags().length > 0
  if (refillTip && (hasTags || !exp.description)) return true
  const isTagged = Boolean(ifStudent || exp.description) || hasTags
  const filled: [row: string, isFilled: boolean][] = [
    ['company', Boolean(exp.company)],
    ['profession', hasMajorOrProfession(exp.profession)],
    ['start_date', Boolean(exp.start_date)],
    ['end_date', Boolean(exp.end_date)],
    ['position', Boolean(exp.position)],
    ['lv3_code', Boolean(exp.lv3_code)],
    ['tag', isTagged],
  ]
  return filled.find(([, isFilled]) => !isFilled)?.[0] === key
}
