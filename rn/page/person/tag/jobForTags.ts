import { toJson } from '@/core/host/Json'
import { type Choice, chosenCodes } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'

type Job = Pick<WorkExp, 'company' | 'position' | 'lv3_name'>

/** What the pages that choose tags are told of the job for which they are. */
export const jobForTags = ({ company, position, lv3_name }: Job, profession?: Choice, major?: Choice) => ({
  company,
  position,
  lv3_name,
  pfs: toJson(chosenCodes(profession)),
  mjs: toJson(chosenCodes(major)),
  useLevel3Tags: 1,
})
