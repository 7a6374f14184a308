import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import stepCard from '@/resource/profile/stepCard.png'
import stepCardNow from '@/resource/profile/stepCardNow.png'
import stepStudies from '@/resource/profile/stepStudies.png'
import stepStudiesNow from '@/resource/profile/stepStudiesNow.png'
import stepWork from '@/resource/profile/stepWork.png'
import stepWorkNow from '@/resource/profile/stepWorkNow.png'

/** The pages that complete a profile one after the other. */
export type StepPage = 'business' | 'work' | 'edu'

interface StepEntry {
  type: StepPage
  icon: string
  editIcon: string
  index: number
}

const pictures = {
  business: [stepCard, stepCardNow],
  work: [stepWork, stepWorkNow],
  edu: [stepStudies, stepStudiesNow],
} as const

/** What those pages hand on to one another. */
export const stepRoute = record({ extendData: text, sourcePage: text })

const progress = record({ work_exp_completed: number, edu_exp_completed: number, is_student: flag })

/** How a section stands that lacks nothing. */
export const completed = 2

/** What the route knows of the profile; nothing from a text that cannot be read. */
const readProgress = (extendData?: string) => progress(readJson<unknown>(extendData, {})) ?? {}

const usual: readonly StepPage[] = ['business', 'work', 'edu']
const studiesFirst: readonly StepPage[] = ['business', 'edu', 'work']

/** The pages in their order. The one at hand has a pencil. */
export function stepsOf(now: StepPage, extendData?: string, sourcePage?: string): StepEntry[] {
  const { edu_exp_completed, is_student } = readProgress(extendData)
  const order = edu_exp_completed === completed && sourcePage !== 'business' ? studiesFirst : usual
  return order
    .filter(type => type !== 'work' || !is_student)
    .map((type, index) => {
      const [icon, editIcon] = pictures[type].map(url => getResourceUri({ url })) as [string, string]
      return { type, icon: type === now ? editIcon : icon, editIcon, index }
    })
}
