import { when } from 'mobx'
import { useBroadcast } from '@/core/events/useBroadcast'
import { chosenKey } from '@/page/job/industry/industrySelection'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'
import { hunterApplied } from '@/page/recruit/publish/data/hunterApplied'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { followCategory } from '@/page/recruit/publish/hiringDirections'
import { getMappingPfsFunction } from '@/page/recruit/publish/loadForm'

/** Takes what the pages of fields answer. */
export function useFieldAnswers(store: PublishStore) {
  const onParamsChange = (params: JobParams) => {
    // A page of a field may have opened while the position was sent: if that is refused, its answer counts.
    when(
      () => !store.isSending,
      () => !store.saved && store.set(params),
    )
    // It may have failed before, and nobody can choose an industry without it.
    if (store.isV41 && !store.isGetMappingFps) void getMappingPfsFunction(store)
  }
  useBroadcast(jobFieldFilled, ({ react_id, params }) => {
    if (react_id === store.page.react_id) onParamsChange(params)
  })
  useBroadcast(hunterApplied, ({ is_hunter }) => store.update({ is_hunter: is_hunter === 1 }))
  useChosenWishes({
    onPosition([first, second, third]) {
      const levels = { 0: first, 1: second, 2: third }
      onParamsChange({ position_type: levels })
      void followCategory(store, levels)
    },
    onIndustries: list => onParamsChange({ industry: list.map(chosenKey).join(',') }),
  })
}
