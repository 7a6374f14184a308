/*
 * Wraps CollapsibleCard with one look, and passes the press through useTapOnce on every render, as
 * a hook requires.
 */
import type { ReactNode } from 'react'
import { CollapsibleCard } from '@/components/layout/CollapsibleCard'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  subtitle?: string
  onPress: () => void
  /** What the card unfolds. */
  children?: ReactNode
}

/** A setting that leads on, or unfolds below. */
export const SettingCard = ({ title, subtitle, onPress, children }: Props) => (
  <CollapsibleCard
    title={title}
    subTitle={subtitle}
    onPress={useTapOnce(onPress)}
    style={apart}
    arrowStyle={children ? turned : undefined}
  >
    {children}
  </CollapsibleCard>
)

const apart = { marginHorizontal: 12, marginBottom: 12 }
/**
 * Given only while children is truthy, so a caller that passes null gets the arrow unturned.
 */
const turned = { transform: [{ rotate: '90deg' }] }
