/*
 * Lays a faint black shade over its children in dark mode and draws them alone otherwise. The
 * shade comes after them, so it lies on top, and it lets touches through.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /**
   * Should match the radius of the child: the frame does not clip, so a square shade would darken
   * the corners.
   */
  borderRadius?: number
  children: ReactNode
}

const { Frame, Shade } = makeParts(() => ({
  Frame: view({ position: 'relative' }),
  Shade: view({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.1)' }),
}))

/** Takes the glare from pictures in dark mode. */
export const DarkModeDimmer = ({ borderRadius = 0, children }: Props) => (
  <Frame>
    {children}
    {useTheme().isDark ? <Shade pointerEvents="none" style={{ borderRadius }} /> : null}
  </Frame>
)
