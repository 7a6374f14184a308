import { leavingPages } from '@/core/navigation/goBack'
import { pageTrackOf } from '@/core/page/PageTrack'

/** Whether the member has left the page, by a button or by a swipe: he is led nowhere any more. */
export const hasLeft = (react_id: string) => leavingPages().has(react_id) || pageTrackOf(react_id) === undefined
