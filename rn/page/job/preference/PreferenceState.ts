import type { HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobConstants } from '@/page/job/huntingPreferenceApi'

/** What the rows of a preference read of the page that they stand in. */
export interface PreferenceState {
  jobWantedSettings?: HuntingPreference
  /** Places and salaries to choose from. */
  constData?: JobConstants
  /** The class of each position that was searched by another name. */
  level3_map_data?: Record<string, string>
  /** The tag for any industry is hidden. */
  hideExpectIndustryEmpty?: boolean
  /** Places are left after one was taken away. */
  hideAddressEmpty?: boolean
}

/** Loads the constants, and hands them over. */
export type GetZhaopinConstData = (callback?: (loaded: { constData: JobConstants }) => void) => unknown

/** Takes a change of the state, and what to record of it. */
export type UpdateStateData = (change?: PreferenceState, tracked?: { action?: string; type: string }) => void
