/** Full turns are 360, 0 points right, and 90 down, as the screen's y grows. */
export const angleToRad = (degrees: number) => (degrees * Math.PI) / 180

/** Where a flight ends that leaves in a direction, given in radians. */
export const calculateDiffXY = (angle: number, distance: number) => ({
  diffX: toHundredths(Math.cos(angle) * distance),
  diffY: toHundredths(Math.sin(angle) * distance),
})

// There is no negative zero.
const toHundredths = (value: number) => Math.round(value * 100) / 100 + 0

const flight = (angle: number, distance: number, rotate: number) => ({
  angle,
  distance,
  rotate,
  diffXY: calculateDiffXY(angleToRad(angle), distance),
})

/** The eight ways that the pictures of a firework fly. */
export const TrajectoryConfig = [
  flight(255, 80, -15),
  flight(285, 70, 15),
  flight(225, 70, -35),
  flight(315, 60, 30),
  flight(195, 70, -40),
  flight(345, 70, 30),
  flight(165, 80, -35),
  flight(15, 70, 35),
]
