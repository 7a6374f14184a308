import { useSending } from '@/core/form/useSending'
import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { ping_catch_error } from '@/core/tracking/ping'
import { saveTags } from '@/page/person/tag/saveTags'
import { type ChosenTag, namesOf } from '@/page/person/tag/skillTags'
import { answerTags } from '@/page/person/tag/tagAnswers'
import type { TagRoute } from '@/page/person/tag/tagRoute'

export type RecordTags = (fields: { ping_type: string; [field: string]: unknown }) => void

/** The toast is read on the page that has asked. */
const closingTime = 500

/** Stores the choice or hands it back, as the page was asked to, and closes the page. */
export function useConfirmTags(route: TagRoute, record: RecordTags) {
  const context = usePageContext()
  return useSending(async (chosen: readonly ChosenTag[]) => {
    const checkedTags = toJson(chosen)
    record({ ping_type: 'save_click', checkedTags })
    if (chosen.length === 0) return toast('请选择技能标签')

    const save = () =>
      saveTags(chosen, route, context).catch(e => {
        ping_catch_error({ e, error_from: 'SelectTag handleSave' })
        throw e
      })
    if (route.editMode) await save()
    else {
      // Nobody waits for it, but a failure must be told.
      if (route.progressFlag || route.from === 'exposure_card') save().catch(toast_error_handler)
      answerTags(namesOf(chosen), route)
    }
    record({ ping_type: 'save_success', checkedTags })
    goBack(context.react_id, closingTime)
  })
}
