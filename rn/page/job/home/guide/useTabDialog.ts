import { useCallback, useState } from 'react'
import type { JobApplicationData } from '@/page/job/home/jobTabRequests'

/** What the job tab opens by itself, with what it is about. */
export type TabDialog =
  | { kind: 'opportunities'; config: object }
  | { kind: 'inwardPosition'; info: object }
  | { kind: 'careerVip'; pop_up: object }
  | { kind: 'resumeAssistant' }
  | { kind: 'weChat'; intention_type: string }
  | { kind: 'profileSync'; sync_id: string }
  | { kind: 'firstInterest' }
  | { kind: 'workTags' }

export type OfferDialog = (dialog: TabDialog) => void

/** The one place for them all: what comes while another is open does not show. */
export function useTabDialog() {
  const [dialog, setDialog] = useState<TabDialog>()
  const offer: OfferDialog = useCallback(next => setDialog(open => open ?? next), [])
  const release = useCallback(() => setDialog(undefined), [])
  return { dialog, offer, release }
}

/** What a start opens, if anything. */
export function startDialog(application: JobApplicationData): TabDialog | undefined {
  const { showMCGuidePopup, mcGuidePopupConfig = {}, inwardPositionDialogInfo, careerVipDialogInfo } = application
  if (showMCGuidePopup) return { kind: 'opportunities', config: mcGuidePopupConfig }
  if (inwardPositionDialogInfo?.show) return { kind: 'inwardPosition', info: inwardPositionDialogInfo }
  const { ret, pop_up } = careerVipDialogInfo ?? {}
  if (ret === 0 && pop_up) return { kind: 'careerVip', pop_up }
}
