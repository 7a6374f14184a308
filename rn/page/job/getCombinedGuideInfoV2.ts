import { type CombinedGuide, getCombinedGuideInfoV1 } from '@/page/job/getCombinedGuideInfoV1'

/** The same for a tap: nothing when it cannot be read. Where the server refuses, everything counts as missing. */
export const getCombinedGuideInfoV2 = (
  query: Parameters<typeof getCombinedGuideInfoV1>[0],
): Promise<CombinedGuide | undefined> => getCombinedGuideInfoV1(query, () => true).catch(() => undefined)

/** Whether a resume can be sent as it is. Who studies needs no job yet. */
export const isResumeComplete = ({ is_student, work, education, base_info }: CombinedGuide) =>
  Boolean(education?.complete && (is_student || work?.complete) && (!base_info || base_info.complete))
