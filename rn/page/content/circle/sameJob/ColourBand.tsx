import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

const band = { position: 'absolute', top: 0, right: 0, left: 0, height: 89 } as const
const { Edge, Colour, Shade } = makeParts(() => ({
  Edge: view({ height: 0 }),
  Colour: part(AngleGradient, band),
  Shade: view({ ...band, backgroundColor: 'rgba(0,0,0,0.1)' }),
}))

/** Hangs below the header of a list: the first entry stands on the colour of the circle. */
export function ColourBand({ color }: { color?: string }) {
  const { isDark, tokens } = useTheme()
  return (
    <Edge>
      <Colour colors={[isDark ? tokens['common-blue-bg'] : color || '#D3DAF5', 'rgba(255,255,255,0)']} />
      {isDark ? <Shade /> : null}
    </Edge>
  )
}
