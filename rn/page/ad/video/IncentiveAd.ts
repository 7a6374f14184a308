import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, number, text } from '@/core/record/values'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'

/** What ads with a rewarded video have beside the rest. All times are in seconds. */
const rewardFields = record({
  video: record({
    url: text,
    duration: number,
    /** From then on the member may skip the rest, or leave with the reward. */
    skip_min_time: number,
    reward_time: number,
    reward_url: text,
    guide_start_time: number,
    /** Anything but true is silent. */
    sound: asItCame<unknown>(),
  }),
  extra: record({ skip: flag }),
})

export type IncentiveAd = AdRecord & Shaped<typeof rewardFields>

export const incentiveAd = (value: unknown) => rewardFields(adRecord(value)) as IncentiveAd | undefined
