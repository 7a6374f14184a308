/*
 * Draws its children over a gradient that fades from the given colour to transparent, with a dark
 * shade between the two in dark mode.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * Taken out of the layout, the band adds no height: the children start at its top edge and, coming
 * later in the View, are painted over it.
 */
const band = { position: 'absolute', top: 0, right: 0, left: 0, height: 89 } as const
const { Colour, Shade } = makeParts(() => ({
  Colour: part(AngleGradient, band),
  Shade: view({ ...band, backgroundColor: 'rgba(0,0,0,0.1)' }),
}))

interface Props {
  /** That of the circle. */
  color?: string
  children: ReactNode
}

/** The first entry of the list stands on the colour of the circle. */
export function FirstOnColour({ color = '#D3DAF5', children }: Props) {
  const { isDark } = useTheme()
  return (
    <View>
      <Colour colors={[color, 'rgba(255,255,255,0)']} />
      {isDark ? <Shade /> : null}
      {children}
    </View>
  )
}
