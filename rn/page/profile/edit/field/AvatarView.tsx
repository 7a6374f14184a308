/*
 * Draws a large round picture, a see-through title bar laid over it and a foot with two buttons.
 * It holds no picture of its own: taps go out through onCamera and onAlbum, and a new picture
 * comes in as the avatar prop.
 */
import { Dimensions, Image, type ImageSourcePropType } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TitleBar } from '@/components/bar/TitleBar'
import { iconPictures } from '@/components/icon/iconPictures'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import camera from '@/resource/profile/camera.png'

interface Props {
  avatar?: string
  onCamera: () => void
  onAlbum: () => void
}

const { width } = Dimensions.get('window')
/**
 * Leaves 36 on either side: at a width of 375 the picture is 303 across. Stage is 375 high there,
 * so with its 20 below the picture 52 remain above.
 */
const diameter = width - 72

/**
 * Two buttons of (width - 70) / 2 within side paddings of 24 leave 22 between them: at 375 each is
 * 152.5 out of 327.
 */
const { Frame, Stage, Over, Foot, Way, WayText } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Stage: view({ justifyContent: 'flex-end', alignItems: 'center', height: width, paddingBottom: 20 }),
  Over: view({ position: 'absolute', top: 0, left: 0, right: 0 }),
  Foot: part(AngleGradient, {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 16,
    paddingHorizontal: 24,
    paddingBottom: calcPaddingBottom(),
  }),
  Way: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: (width - 70) / 2,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['common-main'],
  }),
  WayText: text({ fontSize: 14, color: 'white' }),
}))

const seeThrough = { backgroundColor: 'transparent' }

export function AvatarView({ avatar, onCamera, onAlbum }: Props) {
  const ground = useTheme().tokens['bg-card']
  const take = useTapOnce((open: () => void) => open())
  const way = (icon: ImageSourcePropType, name: string, open: () => void) => (
    <Way activeOpacity={0.8} onPress={() => take(open)}>
      <Image source={icon} tintColor="white" style={square(16)} />
      <WayText>{name}</WayText>
    </Way>
  )
  // The gradient starts from the ground colour with 4d appended as its alpha, about 30 percent, so
  // bg-card has to be a six-digit hex colour.
  return (
    <Frame>
      <Stage>
        <Avatar accessibilityLabel="当前头像" shape="round" uri={avatar} size={diameter} />
      </Stage>
      <Over>
        <TitleBar style={seeThrough} />
      </Over>
      <Foot colors={[`${ground}4d`, ground]}>
        {way(camera, '拍照上传', onCamera)}
        {way(iconPictures.photo, '从相册中选择', onAlbum)}
      </Foot>
    </Frame>
  )
}
