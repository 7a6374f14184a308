import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

/** What is known of a member before the first answer. */
export type PreLoadData = Pick<ProfileBasicData, 'card' | 'uinfo' | 'dstWorkTimeData'>
