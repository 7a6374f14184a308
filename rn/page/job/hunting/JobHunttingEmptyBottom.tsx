import type { Ref } from 'react'
import { type Animated, useWindowDimensions, type View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /** The offset of the list that it stands in. */
  animateScrollY?: Animated.Value
  /** For its place on the page. */
  bottomBtnRef?: Ref<View>
  /** Where it begins to stick to the top of the list. */
  stickyEmptyBtnHeight?: number
  /** To the preference. */
  jumpToSetHunting: () => void
  hasPaddingBottom?: boolean
}

const { Place, Pill, Press, Words } = makeParts(tokens => ({
  Place: view({ alignItems: 'center' }, { padded: { paddingBottom: 130 } }),
  Pill: animatedView({ height: 44, borderRadius: 22, backgroundColor: tokens['tag-gray-bg'] }),
  Press: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 }),
  Words: text({ fontSize: 15, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
}))

const narrow = 128

/** The way to the preference. It becomes a bar of the page's width as it comes to the top. */
export function JobHunttingEmptyBottom(props: Props) {
  const { animateScrollY, bottomBtnRef, stickyEmptyBtnHeight: top = 400, jumpToSetHunting, hasPaddingBottom } = props
  const { tokens } = useTheme()
  const wide = useWindowDimensions().width - 32
  const widening = animateScrollY?.interpolate({
    inputRange: [top - 110, top - 90],
    outputRange: [narrow, wide],
    extrapolate: 'clamp',
  })
  const width = (top > 0 && widening) || narrow
  return (
    <Place ref={bottomBtnRef} padded={hasPaddingBottom} collapsable={false}>
      <Pill style={{ width }}>
        <Press accessibilityRole="button" onPress={jumpToSetHunting}>
          <IconPicture kind="plus" size={12.5} color={tokens['common-primary']} />
          <Words>求职偏好</Words>
        </Press>
      </Pill>
    </Place>
  )
}
