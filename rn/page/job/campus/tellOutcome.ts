import { toast } from '@/core/message/toast'
import type { Outcome } from '@/page/job/campus/CampusJobs'

/** A refusal says why. */
export function tellOutcome({ message }: Outcome) {
  if (message) toast(message)
}
