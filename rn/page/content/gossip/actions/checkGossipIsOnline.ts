import { checkOnline, isOnline } from '@/page/post/actions/isOnline'

/** Whether the server has the post. With `tells`, a tap on one that it lacks is told why nothing happens. */
export const checkGossipIsOnline = (local_task_status?: number, tells = false) =>
  (tells ? checkOnline : isOnline)({ local_task_status })
