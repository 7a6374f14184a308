/*
 * Draws a round avatar, and with `blur` hides it in three ways at once: the image is blurred,
 * drawn at half opacity and covered by `LineMask`. The clip around both cuts the square mask to
 * the circle of the face.
 */
import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { LineMask } from '@/components/avatar/LineMask'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'

interface Props {
  url?: string | null
  size?: number
  blur?: boolean
  style?: StyleProp<ViewStyle>
}

const { Clip, Face } = makeParts(tokens => ({
  Clip: view({ overflow: 'hidden' }),
  Face: part(Image, { backgroundColor: tokens['bg-card'] }, { blur: { opacity: 0.5 } }),
}))

/**
 * Other platforms get three times the radius of iOS: 3 × 6.92 = 20.76.
 */
const blurRadius = () => (isIOS() ? 6.92 : 20.76)

/** An avatar that can be hidden from who may not see it. */
export function BlurAvatar({ url, size = 72, blur, style }: Props) {
  // Called whether or not there is a `url`, as a hook must be. An empty `url` takes the
  // placeholder too.
  const placeholder = useAvatarPlaceholder()
  return (
    <View style={style}>
      <Clip style={circle(size)}>
        <Face
          source={{ uri: url || placeholder }}
          resizeMode="cover"
          blur={blur}
          blurRadius={blur ? blurRadius() : 0}
          style={circle(size)}
        />
        {blur ? <LineMask width={size} height={size} /> : null}
      </Clip>
    </View>
  )
}
