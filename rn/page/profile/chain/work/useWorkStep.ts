import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { usePageContext } from '@/core/page/PageContext'
import { advanceGuideFlow, skipOlderStep } from '@/page/profile/chain/advanceGuideFlow'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { useGuideParamsHandle } from '@/page/profile/chain/useGuideParamsHandle'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

interface Save {
  /** Whether the job may be saved. What is wrong has been told. */
  check: () => boolean
  /** Fields that the server may hold back. */
  reviewed?: readonly string[]
}

/** The ways on from a step about a job: it is saved, or passed by. */
export function useWorkStep({ exp, ping, onDone }: WorkFormProps) {
  const page = usePageContext()
  const { from: guide_type, sub_page, progress, isOlder } = useGuideStep()
  const { onGuideSave, onGuideSaveNew } = useGuideParamsHandle('guideComplete')
  const onClosePage = useGuideStepClose()

  return {
    save: ({ check, reviewed }: Save) =>
      onDone(true, check, ({ res }) => {
        if (isOlder) return onGuideSave({ res, exp, ping })
        ping({ ping_type: 'new_guide_save', guide_type, sub_page })
        return onGuideSaveNew({ res, exp, ping, prev_guide_type: guide_type }, progress !== 1, reviewed)
      }),
    skip: () => {
      if (isOlder) skipOlderStep(page, { guide_type, onClosePage })
      else advanceGuideFlow(page, { guide_type, option: 'skip', onClosePage })
    },
  }
}
