import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

interface Props {
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

const { Ground, Foot } = makeParts(tokens => ({
  Ground: view({
    flexShrink: 1,
    paddingBottom: calcPaddingBottom(),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  Foot: view({ position: 'absolute', top: '100%', left: 0, right: 0, height: 60, backgroundColor: tokens['bg-card'] }),
}))

/** The ground of a panel as wide as the screen. It goes on below the edge, where a panel that springs would show a gap. */
export const Sheet = ({ children, style }: Props) => (
  <>
    <Foot />
    <Ground style={style}>{children}</Ground>
  </>
)
