import { experienceFields } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, number, text, textIfAny } from '@/core/record/values'

const eduExp = record({
  ...experienceFields,
  school: text,
  sid: id,
  /** The review of a school that the member has submitted. */
  school_entry_censor_id: id,
  /** A `DegreeId`; 255 and what is below 0 mean that none was chosen. */
  degree: number,
  mj_code: text,
  mj_name: text,
  sus_school: textIfAny,
  refill_school: flag,
  /** The circle of those who went there too. */
  alumni_card: record({ org_id: id }),
})

/** Studies of a member. They are new while their id is missing or not above 0. */
export interface EduExp extends Shaped<typeof eduExp> {}

export const readEduExp = eduExp
