/*
 * Shows the picture, company and position of the newcomer as one touchable row. The component
 * keeps no state of its own: its parent passes the values and decides what a tap does. Without a
 * usable photo a placeholder stands in, and identityStyle selects which one.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { Pictured } from '@/page/profile/register/complete/registerCells'
import otherAvatar from '@/resource/kit/people/otherAvatar.png'
import photo from '@/resource/kit/people/photo.png'
import addAvatar from '@/resource/profile/register/addAvatar.png'

const { Person, Face, Badge, Lines, Company, Position } = makeParts(tokens => ({
  Person: touchable({ flexDirection: 'row', alignItems: 'center', gap: 14 }),
  Face: view({}),
  Badge: image({ position: 'absolute', right: 0, bottom: 0, ...square(20) }),
  Company: text({ fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: tokens['common-primary'] }),
  Position: text({ fontSize: 17, lineHeight: 24, color: tokens['common-secondary'] }),
  Lines: view({ flex: 1 }),
}))

interface HeaderProps extends Pictured {
  company?: string | null
  position?: string | null
  /** The newcomer has said what he is on cards. */
  identityStyle?: boolean
  onPress: () => void
}

/**
 * Both placeholders are resolved once, when the module loads, and serve all renders.
 */
const photoPlace = getResourceUri({ url: photo })
const otherPlace = getResourceUri({ url: otherAvatar })

/** Who the newcomer is so far. A tap changes the picture. */
export function RegisterPage4Header({ avatar, figure, company, position, identityStyle, onPress }: HeaderProps) {
  // The wrapper calls onPress without arguments, so the press event does not reach the parent.
  const press = useTapOnce(() => onPress())
  // An address alone is not enough: with figure 0 or missing, the placeholder is shown even if
  // avatar is set. hasAvatar in checkInfoFilled follows the same rule, so keep the two alike.
  const hasPhoto = Boolean(avatar && figure)
  // Null and undefined become empty texts and the ends are trimmed: 临江大学 without a position reads
  // 头像 临江大学, and with neither only 头像 is left.
  return (
    <Person activeOpacity={0.8} accessibilityLabel={`头像 ${company ?? ''} ${position ?? ''}`.trim()} onPress={press}>
      <Face>
        <Avatar shape="round" uri={hasPhoto ? avatar : identityStyle ? otherPlace : photoPlace} size={70} />
        {identityStyle && !hasPhoto ? <Badge source={addAvatar} /> : null}
      </Face>
      <Lines>
        <Company numberOfLines={1}>{company}</Company>
        <Position numberOfLines={1}>{position}</Position>
      </Lines>
    </Person>
  )
}
