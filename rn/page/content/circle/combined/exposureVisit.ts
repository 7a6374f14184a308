import { forRun } from '@/core/storage/runMemory'

// The page of the circle may have been closed and opened again when the member comes back to it.
const awaited = forRun(() => ({ h5Session: false, modal: false }))

const taken = (name: 'h5Session' | 'modal') => {
  const was = awaited()[name]
  awaited()[name] = false
  return was
}

/** The member goes to choose the companies that shall see their post. */
export const setBigCompanyExposureH5Session = () => {
  awaited().h5Session = true
}
export const takeBigCompanyExposureH5Session = () => taken('h5Session')

/** The circle of the interns offers to show a post to big companies when it is next in front. */
export const setBigCompanyExposureModalFlag = () => {
  awaited().modal = true
}
export const takeBigCompanyExposureModalFlag = () => taken('modal')
