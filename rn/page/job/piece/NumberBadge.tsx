import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { themes } from '@/core/theme/Theme'

interface Props {
  /** Without one there is something new, with 0 nothing. */
  number?: number
  /** A dot in the place of the count. */
  icon?: boolean
  /** Of the dot. */
  style?: StyleProp<ViewStyle>
}

const { Dot, Pill, Count } = makeParts(tokens => {
  const ground = { position: 'absolute', backgroundColor: themes.light.tokens['common-red'] } as const
  return {
    Dot: view({ ...ground, top: -6, left: 30, width: 8, height: 8, borderRadius: 4 }),
    Pill: view({ ...ground, top: -9, left: 26, minWidth: 16, minHeight: 16, paddingHorizontal: 4, borderRadius: 8 }),
    Count: text({
      fontSize: 11,
      fontWeight: '400',
      lineHeight: 16,
      textAlign: 'center',
      color: tokens['common-text-white'],
    }),
  }
})

/** How many there are, over the upper right of the icon that it stands with. */
export const NumberBadge = memo(function NumberBadge({ number = 1, icon, style }: Props) {
  if (number <= 0) return null
  if (icon) return <Dot style={style} />
  return (
    <Pill>
      <Count numberOfLines={1}>{number > 99 ? '99+' : String(number)}</Count>
    </Pill>
  )
})
