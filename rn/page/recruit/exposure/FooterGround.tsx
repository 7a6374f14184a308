import type { ReactNode } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { useTheme } from '@/components/theme/useTheme'

/** Lies over the end of a page, whose last lines fade beneath it. */
export function FooterGround({ children }: { children: ReactNode }) {
  const ground = useTheme().tokens['bg-page']
  return (
    <AngleGradient colors={[`${ground}00`, ground, ground]} pointerEvents="box-none" style={place}>
      {children}
    </AngleGradient>
  )
}

const place = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  left: 0,
  height: 118,
  paddingTop: 32,
  paddingHorizontal: 28,
} as const
