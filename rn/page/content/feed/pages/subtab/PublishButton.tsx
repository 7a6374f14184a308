/*
 * Draws the round button for writing a post and puts the permission check between the tap and the
 * action, unless the caller says it is not needed.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

/**
 * The radius is half of the 52 points, which makes a circle. The bottom adds the safe margin, so
 * the button sits 32 above it.
 */
const { Floating } = makeParts(tokens => ({
  Floating: touchable({
    position: 'absolute',
    right: 16,
    bottom: 32 + getSafeBottomMargin(),
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: tokens['common-main'],
    boxShadow: '0 4px 12px rgba(0, 40, 120, 0.25)',
  }),
}))

interface Props {
  onPress: () => void
  /** What it opens asks by itself whether the member may publish. */
  isAllowed?: boolean
  style?: StyleProp<ViewStyle>
}

/** Floats over a list that members can post to. */
export function PublishButton({ onPress, isAllowed, style }: Props) {
  // Called in either case, because React needs the same hooks in each render.
  const ifAllowed = useIfAllowed()
  return (
    <Floating
      activeOpacity={0.8}
      accessibilityLabel="发布"
      onPress={isAllowed ? onPress : ifAllowed(onPress)}
      style={style}
    >
      <IconPicture kind="plus" size={24} color="white" />
    </Floating>
  )
}
