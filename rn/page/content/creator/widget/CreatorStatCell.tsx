/*
 * Shows a number over its name and, on request, yesterday's increase below. Missing numbers count
 * as 0, so the cell can be drawn before its data is there.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import rise from '@/resource/creator/rise.png'

interface Props {
  cnt?: number
  name?: string
  /** Yesterday's. */
  increment?: number
  /**
   * An increase of 0 still shows the line with its 0, but without the arrow. The arrow depends
   * only on the value not being 0.
   */
  showIncrement?: boolean
  /**
   * Without it the cell is disabled and loses its button role.
   */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Cell, Count, Name, Increase, Rise, Grey } = makeParts(tokens => ({
  Cell: touchable({ alignItems: 'center' }),
  Count: text({ fontSize: 20, fontWeight: 'bold', lineHeight: 28, color: tokens['common-primary'] }),
  Name: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Increase: view({ flexDirection: 'row', alignItems: 'center', marginTop: 2 }),
  Rise: image({ width: 11, height: 11, marginLeft: 2 }),
  Grey: text({ fontSize: 11, lineHeight: 16, color: tokens['common-tertiary'] }),
}))

/** A number of a creator, and what yesterday has added to it. */
export const CreatorStatCell = ({ cnt = 0, name, increment = 0, showIncrement, onPress, style }: Props) => (
  <Cell disabled={!onPress} accessibilityRole={onPress ? 'button' : 'none'} onPress={onPress} style={style}>
    <Count numberOfLines={1}>{cnt}</Count>
    <Name numberOfLines={1}>{name}</Name>
    {showIncrement ? (
      <Increase>
        <Grey>昨日新增</Grey>
        {increment ? <Rise source={rise} accessibilityLabel="上升" /> : null}
        <Grey style={apart}>{increment}</Grey>
      </Increase>
    ) : null}
  </Cell>
)

/**
 * May stand below the component, because it is read only when the cell renders, after the module
 * has been evaluated.
 */
const apart = { marginLeft: 2 }
