/*
 * Draws overlapping circles, one for each person, and a last one for everybody else. People come
 * as addresses or as records, and both are brought to one form before drawing. A person without an
 * address gets the placeholder of the theme in force.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import group from '@/resource/kit/people/group.png'

/**
 * A plain string is the address of the picture.
 */
type Person = string | { id?: number | string; [field: string]: unknown }

interface Props {
  avatars?: readonly Person[]
  /** Where a record has its picture's address. */
  paramName?: string
  /** Ends the row, for all others. An empty text leaves it out. */
  defaultAvatar?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Both fillings are 32 wide: a face by itself, and the group picture as 24 with a padding of 4 on
 * each side. The border adds 2 on each side, so a circle takes 36, and with the pull of 8 the next
 * one starts 28 further on.
 */
const { Row, Circle, Face, Others } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Circle: view(
    { overflow: 'hidden', borderWidth: 2, borderRadius: 32, borderColor: tokens['bg-card'] },
    { layer: (zIndex: number) => ({ zIndex }), pulled: { marginLeft: -8 } },
  ),
  Face: image({ width: 32, height: 32 }),
  Others: view({ padding: 4, backgroundColor: isDark ? tokens['common-border'] : 'rgb(240, 242, 247)' }),
}))

const groupPicture = getResourceUri({ url: group })
const small = { width: 24, height: 24 }

/** Faces in a row, each over the next. */
export function AvatarStack({ avatars = [], paramName = 'uri', defaultAvatar = groupPicture, style }: Props) {
  const placeholder = useAvatarPlaceholder()
  // Leaving `defaultAvatar` out brings in the group picture, so an empty list draws nothing only
  // when the caller passes an empty text.
  if (avatars.length === 0 && !defaultAvatar) return null
  return (
    <Row style={style}>
      {avatars.map((person, index) => {
        // A string is wrapped under `paramName`, so one lookup serves both forms. It has no `id`,
        // and the index alone keeps the keys apart. Layers count down to put earlier faces on top:
        // three people get 3, 2 and 1, and the last circle 0.
        const { id, [paramName]: uri } = typeof person === 'string' ? { [paramName]: person } : person
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same face may come twice
          <Circle key={`${index}${id}`} layer={avatars.length - index} pulled={index > 0}>
            <Face source={{ uri: String(uri || placeholder) }} resizeMethod="resize" />
          </Circle>
        )
      })}
      {defaultAvatar ? (
        <Circle layer={0} pulled>
          <Others>
            <Image source={{ uri: defaultAvatar }} style={small} />
          </Others>
        </Circle>
      ) : null}
    </Row>
  )
}
