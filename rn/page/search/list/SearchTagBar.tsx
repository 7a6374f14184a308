import { useMemo, useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { SearchTags } from '@/page/search/people/SearchTags'

interface Props {
  tags: readonly { show: string; param: string }[]
  /** Its place; -1 for none. */
  active: number
  onChange: (place: number) => void
  onHeight: (height: number) => void
  /** From `useSliding`. */
  top: Animated.AnimatedInterpolation<number>
}

const { Bar } = makeParts(() => ({ Bar: animatedView({ position: 'absolute', top: 0, right: 0, left: 0 }) }))

/** Words that narrow a search, over its list. They make room while that is scrolled down, and come back as soon as it is scrolled up. */
export const SearchTagBar = ({ tags, active, onChange, onHeight, top }: Props) => (
  <Bar style={{ transform: [{ translateY: top }] }} onLayout={({ nativeEvent: { layout } }) => onHeight(layout.height)}>
    <SearchTags
      tags={tags.map(({ show, param }) => ({ label: show, value: param }))}
      chosen={tags[active]?.param}
      onChange={param => onChange(tags.findIndex(tag => tag.param === param))}
    />
  </Bar>
)

/** Where a bar of that height stands while a list is scrolled. Nothing is drawn anew for it. */
export function useSliding(height: number) {
  const [offset] = useState(() => new Animated.Value(0))
  const top = useMemo(() => {
    // It takes a longer way to hide it on Android, whose lists are thrown farther.
    const way = Math.max(1, height * (isIOS() ? 1.2 : 2))
    return Animated.diffClamp(offset, 0, way).interpolate({ inputRange: [0, way], outputRange: [0, -height] })
  }, [offset, height])
  return {
    top,
    slide: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      offset.setValue(Math.max(0, nativeEvent.contentOffset.y)),
    /** The list begins anew. */
    reset: () => offset.setValue(0),
  }
}
