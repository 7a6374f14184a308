import { KeltoNative } from '@/core/host/KeltoNative'
import { goBack } from '@/core/navigation/goBack'

/** Leaves the question under the page that has just opened. Older hosts close the one in front: there it stays. */
export function leaveQuestion(react_id: string, delay?: number) {
  if (KeltoNative.close_self) goBack(react_id, delay)
}
