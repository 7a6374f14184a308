import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/post/actions/serverPaths'

const hotListTips = record({
  text,
  /** Asks its path when it is tapped. */
  button: record({ text, api: text }),
  /** The list is another one afterwards. */
  refresh: flag,
})

/** An offer above the list. Without a text there is none. */
export interface HotListTips extends Shaped<typeof hotListTips> {}

export const getHotListTipsApi = () => kel_get(serverPaths.hotListTips).then(readAs(record({ tip: hotListTips })))

/** What kind of author the member is, and what would get one of them to write. */
const publishEntrance = record({ data: record({ type: asItCame<number | string | undefined>(), tip: text }) })

export const getPublishEntranceApi = () => kel_get(serverPaths.publishEntrance).then(readAs(publishEntrance))

const onboarding = record({
  data: record({
    show: flag,
    abTest: asItCame<number | string | undefined>(),
    requirement_new_ab: number,
    requirement_new_ab_2_to_7: number,
    requirement_old_ab: number,
  }),
})

export const getUserStatusAndAbTest = () => kel_get(serverPaths.onboardingStatus).then(readAs(onboarding))

const topCard = record({
  result: text,
  card_type: text,
  career_data: record({ title: text, text, avatars: listOf(text) }),
  tasks_data: record({ title: text, tasks: listOf(record({ text, done: flag })) }),
})

/** What stands above the feed of the network tab. */
export interface TopCardReply extends Shaped<typeof topCard> {}

/** A member who has seen the tasks often enough gets another card. */
export const getTopCardDataApi = (isLimitReached: boolean) =>
  kel_get(serverPaths.topCard, { limit_reached: Number(isLimitReached) }).then(readAs(topCard))
