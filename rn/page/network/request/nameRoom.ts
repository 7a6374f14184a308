interface Room {
  /** 0 until it is measured. */
  containerWidth: number
  activeStatusWidth: number
  hasVipLevel?: boolean
  hasCertification?: boolean
}

const levelWidth = 28
const certificationWidth = 16
const gap = 6
/** Four characters of the name. */
const leastName = 64

const roomBesideMarks = ({ containerWidth, hasVipLevel, hasCertification }: Room) =>
  containerWidth - (hasVipLevel ? levelWidth : 0) - (hasCertification ? certificationWidth : 0)

/** Whether there is room beside the name for when somebody was here. */
export const shouldShowActiveStatus = (room: Room) =>
  room.activeStatusWidth > 0 && roomBesideMarks(room) - room.activeStatusWidth - gap >= leastName

/** How wide the name may be, or nothing while the row is not measured. */
export const getHighlightNameMaxWidth = ({ showActiveStatus, ...room }: Room & { showActiveStatus: boolean }) =>
  room.containerWidth > 0
    ? Math.max(0, roomBesideMarks(room) - (showActiveStatus ? room.activeStatusWidth + gap : 0))
    : undefined
