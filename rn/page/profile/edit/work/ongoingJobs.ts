import type { UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import { isSameId } from '@/core/util/isSameId'
import { toDate } from '@/core/util/months'

const hidden = 2

/** Jobs that go on beside the one that is edited, as others see them. */
export const getOtherOngoingExps = (myInfo: UserV3, exp: WorkExp, handledExpIds: readonly (number | string)[] = []) =>
  (myInfo.work_exp ?? []).filter(
    ({ id, start_date, end_date, status }) =>
      (!end_date || end_date === toDate) &&
      start_date &&
      status !== hidden &&
      !isSameId(id, exp.id) &&
      !handledExpIds.some(handled => isSameId(handled, id)),
  )
