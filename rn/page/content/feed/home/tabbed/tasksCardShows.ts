import { getNumber, increment } from '@/core/storage/memberMarks'
import { forRun } from '@/core/storage/runMemory'

const shows = 'network_tasks_card_shows'
const mostShows = 10

/** The card counts once for each time that its page is in front. */
const current = forRun(() => ({ isCounted: false }))

/** Whether the member has seen the tasks card as often as it may be shown. */
export const checkAndInitExposureStatus = async () => (await getNumber(shows)) >= mostShows

/** The card is in sight. Answers the same. */
export async function countTasksCardShow() {
  if (!current().isCounted) {
    current().isCounted = true
    await increment(shows)
  }
  return checkAndInitExposureStatus()
}

/** Another page covers that of the top card. */
export const onVisitorCardPageDisappear = () => {
  current().isCounted = false
}
