/** Where a post in the host's queue stands. Each is a bit, so that a set of them is a mask. */
export const PublishTaskStatus = {
  ONLINE: 1,
  INIT: 2,
  SENDING: 4,
  FAILED: 8,
} as const

/** All but online. */
export const pendingStatuses = PublishTaskStatus.INIT | PublishTaskStatus.SENDING | PublishTaskStatus.FAILED

export const isTaskOnline = (status = 0) => status === PublishTaskStatus.ONLINE

/** Waiting counts too: members see no difference. */
export const isTaskSending = (status = 0) => status === PublishTaskStatus.INIT || status === PublishTaskStatus.SENDING
