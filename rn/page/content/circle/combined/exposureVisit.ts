import { forRun } from '@/core/storage/runMemory'

/** Something that the page of the circle does when it is next in front, even if it was closed and opened again by then. */
function reminderOf() {
  const state = forRun(() => ({ isSet: false }))
  return {
    set() {
      state().isSet = true
    },
    take() {
      const { isSet } = state()
      state().isSet = false
      return isSet
    },
  }
}

/** The member has gone to choose the companies that shall see their post. */
export const companiesChosen = reminderOf()
export const setBigCompanyExposureH5Session = companiesChosen.set

/** The member has gone to tell their school, or to prove it. */
export const educationChanged = reminderOf()

/** The circle of the interns offers to show a post to big companies. */
export const exposureOffered = reminderOf()
export const setBigCompanyExposureModalFlag = exposureOffered.set
