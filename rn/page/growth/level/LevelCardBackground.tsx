/*
 * Lays the pictures of a level behind whatever children it is given. Order does the stacking:
 * shadow first, then the ground, then the children on top. Only the children take up room, so they
 * set the card's size and the pictures stretch to it, the shadow 5 further on each side.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { cardLooks } from '@/page/growth/level/levelThemes'

interface Props {
  level: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { Card, Behind, Around, Picture } = makeParts(() => ({
  Card: view({ position: 'relative' }),
  Behind: view({ position: 'absolute', inset: 0 }),
  Around: view({ position: 'absolute', inset: -5 }),
  Picture: image({ width: '100%', height: '100%' }),
}))

/** The ground of a level's card. */
export function LevelCardBackground({ level, style, children }: Props) {
  // A level without a look yields neither picture, yet the children are still drawn.
  const { background, shadow } = cardLooks[level] ?? {}
  return (
    <Card style={style}>
      {shadow ? (
        <Around>
          <Picture source={shadow} resizeMode="stretch" />
        </Around>
      ) : null}
      <Behind>
        <Picture source={background} resizeMode="stretch" />
      </Behind>
      {children}
    </Card>
  )
}
