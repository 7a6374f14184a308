import { Profiling } from '@/core/tracking/Profiling'

export const PROF_MODULE_DETAIL_OPEN = 'headline_detail_open'

/** How long articles take to open. */
export const articleOpening = Profiling('feed_module_duration')
