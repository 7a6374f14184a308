import type { RecruiterPosition } from '@/page/recruit/position/recruiterPositions'

interface Props {
  visible: boolean
  /** None: applicants of all positions. */
  selectPosition?: RecruiterPosition
  onChoose: (position?: RecruiterPosition) => void
  onClose: () => void
}

/** Which position's résumés are shown. Still to be built. */
export const SwitchJobPanel = (_props: Props) => null
