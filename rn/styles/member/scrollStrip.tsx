import { AngleGradient } from '@/components/motion/AngleGradient'
import { useTheme } from '@/components/theme/useTheme'

/** For the content of a horizontal strip. */
export const main_styles = { flexDirection: 'row', flexGrow: 0, width: '100%' } as const

const place = { position: 'absolute', top: 0, right: 0, width: 24, height: 28, pointerEvents: 'none' } as const
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

/** Lets a strip fade out at its right edge. */
export function Cover() {
  const { tokens } = useTheme()
  const ground = tokens['bg-card']
  return <AngleGradient colors={[`${ground}00`, ground]} start={left} end={right} style={place} />
}
