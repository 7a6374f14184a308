import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { BadgeParts } from '@/components/tag/BadgeParts'
import { BadgeShape } from '@/components/tag/BadgeShape'

interface Props {
  show?: boolean
  /** A dot without a number. */
  dot?: boolean
  count?: number
  /** The badge's place. */
  outerStyle?: StyleProp<ViewStyle>
  /** What it lies over. Without, it stands beside the text that it follows. */
  children?: ReactNode
}

const numberAtCorner = { top: -8, right: -8 }

export function CountBadge({ show = true, dot, count, outerStyle, children }: Props) {
  const place = children && !dot ? [numberAtCorner, outerStyle] : outerStyle
  const badge = show ? <BadgeShape dot={dot} count={count} fixed={Boolean(children)} style={place} /> : null
  if (!children) return badge
  return (
    <BadgeParts.Wrapper>
      {children}
      {badge}
    </BadgeParts.Wrapper>
  )
}
