/*
 * Compares a job or an education with its state before the edit and reports what differs and what
 * is empty. Both exports feed a list of keys to one loop, which compares plain fields by value,
 * choices by a code and tags as JSON. Without an old entry the answer is an empty string, not an
 * object.
 */
import { toJson } from '@/core/host/Json'
import type { EduExp } from '@/core/member/EduExp'
import { type Choice, getMajorOrProfession } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'

// What a member has changed since the editor opened, for the records.

/** A skill that the member can choose. */
export interface TagOption {
  name: string
  checked?: boolean
}

interface Edited<Exp> {
  exp: Exp
  oldExp?: Exp
  tags?: readonly TagOption[]
}

const workKeys = [
  'company',
  'position',
  'start_date',
  'end_date',
  'department',
  'profession',
  'major',
  'subMajors',
  'description',
  'tags',
] as const
const eduKeys = ['degree', 'school', 'department', 'start_date', 'end_date', 'major2', 'description', 'tags'] as const

/** The field by which two choices are compared. */
const codeFields: Readonly<Record<string, 'code' | 'mj_code'>> = {
  profession: 'code',
  major: 'code',
  major2: 'code',
  subMajors: 'mj_code',
}

function changeSet<Exp extends object>(keys: readonly string[], { exp, oldExp, tags = [] }: Edited<Exp>) {
  if (!oldExp) return ''
  const [before, after] = [oldExp, exp] as Record<string, unknown>[]
  const modify: Record<string, unknown> = {}
  const empty: string[] = []
  for (const key of keys) {
    const [was, is] = [before?.[key], key === 'tags' ? tags.filter(({ checked }) => checked) : after?.[key]]
    const codeField = codeFields[key]
    // Two choices can be separate arrays and still mean the same, so identity would report a
    // change where there is none.
    const codeOf = (value: unknown) => codeField && getMajorOrProfession(value as Choice)[codeField]
    const isSame =
      key === 'tags' ? toJson(tags) === toJson(was) : codeField ? codeOf(was) === codeOf(is) : Object.is(was, is)
    // Zero counts as empty too, and a choice is empty when it yields no code.
    const isEmpty = key === 'tags' ? (is as unknown[]).length === 0 : !(codeField ? codeOf(is) : is)
    // A company changed from A to B adds company: B and old_company: A.
    if (!isSame) Object.assign(modify, { [key]: is, [`old_${key}`]: was })
    if (isEmpty) empty.push(key)
  }
  return { modify, empty }
}

export const getWorkExpChangeSet = (edited: Edited<WorkExp>) => changeSet(workKeys, edited)
export const getEduExpChangeSet = (edited: Edited<EduExp>) => changeSet(eduKeys, edited)
