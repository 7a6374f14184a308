/*
 * Draws the rising number and bar with the task cards below, and reports what was shown and
 * tapped. When the block first comes into view `showed` turns true, which lets the title animate
 * and the reports of the tasks go out. Later answers pass through the same effect, so a new task
 * is reported when it arrives.
 */
import { useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useInView } from '@/core/exposure/useInView'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ProfileCompletionItem } from '@/page/person/completionTasks'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { Profile_MODULE_PADDING_HORIZENTAL } from '@/page/profile/frame/measures'
import {
  type Completion,
  createProgressProps,
  isGuideUpdateShowProgressBlock,
} from '@/page/profile/progress/completionGrade'
import { ProgressTitle } from '@/page/profile/progress/ProgressTitle'
import { TaskCards } from '@/page/profile/progress/TaskCards'

interface Props extends Completion {
  /** The block stands also where nothing is missing. */
  showComplete?: boolean
  skinName?: string
  canStartAnimation?: boolean
}

const { Tasks } = makeParts(() => ({
  // The cards go on under the edge of the screen.
  Tasks: view({ marginTop: 12, marginRight: -Profile_MODULE_PADDING_HORIZENTAL }),
}))

/** How far the member's own profile is filled in, and what is missing. */
export function ProfileProgressBlock({ showComplete, skinName, canStartAnimation = true, ...known }: Props) {
  const { uinfo, profile_completion, profile_completion_context = [] } = known
  const tellShown = useContactDetailPing({ event_name: 'profile_detail_progress_block_show' })
  const tellClick = useContactDetailPing({ event_name: 'profile_detail_progress_block_click' })
  const [showed, setShowed] = useState(false)
  // The set is changed in place and lasts as long as the component; adding to it draws nothing
  // anew.
  const [guideTypeShowMap] = useState(() => new Set<string>())
  const grade = useMemo(
    () => createProgressProps({ uinfo, profile_completion, profile_completion_context }),
    [uinfo, profile_completion, profile_completion_context],
  )
  const isShown = isGuideUpdateShowProgressBlock({ ...known, showComplete })

  const ref = useInView({
    once: true,
    inviewKey: 'ProfileProgressBlock',
    onShow() {
      setShowed(true)
      // The block's own report goes out from here and needs `isShown`; the tasks are reported
      // apart, by the effect below.
      if (isShown) tellShown({ ping_type: 'progress_block' })
    },
  })
  const handleStatus = useEffectEvent(() => {
    for (const { guide_type } of profile_completion_context) {
      // Entries without a type are skipped, and each type is told once. If avatar was told and the
      // next answer names avatar and voice, only voice goes out.
      if (!guide_type || guideTypeShowMap.has(guide_type)) continue
      guideTypeShowMap.add(guide_type)
      tellShown({ ping_type: guide_type })
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: also for what a later answer names
  useEffect(() => {
    // Tasks do not count as shown while the block has yet to come into view.
    if (showed) handleStatus()
  }, [showed, profile_completion_context])

  const handlePress = useEffectEvent((item: ProfileCompletionItem) => {
    item.goto()
    tellClick({ ping_type: 'progress_block', buttonName: item.txt, completeType: item.key })
  })
  // This return stands after the hooks, since React needs the same hooks in the same order on each
  // draw.
  if (!grade || !isShown) return null
  // Android may drop a view that only holds others from the native tree; `collapsable={false}`
  // keeps it there for the ref.
  return (
    <View ref={ref} collapsable={false}>
      <ProgressTitle grade={grade} skinName={skinName} canStartAnimation={showed && canStartAnimation} />
      {grade.swipableCardsList.length > 0 ? (
        <Tasks>
          <TaskCards items={grade.swipableCardsList} onPress={handlePress} />
        </Tasks>
      ) : null}
    </View>
  )
}
