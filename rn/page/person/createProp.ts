import { completionTasks, type ProfileCompletionItem } from '@/page/person/completionTasks'
import type { CompletionContextEntry, ProfileCompletion } from '@/page/person/data/ProfileBasicData'
import type { UInfo } from '@/page/person/data/UInfo'

interface Options {
  uinfo?: UInfo
  profileCompletion?: ProfileCompletion
  profile_completion_context?: readonly CompletionContextEntry[]
  /** The texts are those of the server. */
  inGuideUpdate?: boolean
}

/** How far a profile is filled in. */
export interface CompletionGrade {
  /** From 0 to 1. */
  completedPercent: number
  completion_rate: number
  /** What is left to add. */
  swipableCardsList: ProfileCompletionItem[]
}

/** Nothing where the server did not count. */
export function createProp({
  uinfo = {},
  profileCompletion,
  profile_completion_context: context = [],
  inGuideUpdate = false,
}: Options): CompletionGrade | undefined {
  if (profileCompletion?.base_info_complete === undefined) return undefined

  const swipableCardsList = context.flatMap(entry => {
    const { guide_type = '', button, title, sub_title } = entry
    if (!Object.hasOwn(completionTasks, guide_type)) return []
    // Of several of one kind, all are about what the last one names.
    const last = context.findLast(other => other.guide_type === guide_type) ?? entry
    const task = completionTasks[guide_type]?.(last, uinfo)
    if (!task) return []
    return inGuideUpdate ? { ...task, txt: button, suggestion: title, suggestionTitle: sub_title, guide_type } : task
  })
  const { completion_rate = 0 } = profileCompletion
  return { completedPercent: Math.trunc(completion_rate) / 100, completion_rate, swipableCardsList }
}
