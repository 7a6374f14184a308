/*
 * Draws the member's picture in a round, tappable ring with a badge, and hands a tap to
 * avatarTapAction with the form's scope. One test for an existing picture steers the image, the
 * badge and the accessibility label, so they agree with each other. The route can add a band above
 * the ring, and the caller can ask for a bigger version.
 */
import { Image } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import { readRoute } from '@/core/config/routeFields'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { avatarTapAction } from '@/page/profile/card/form/avatarTapAction'
import type { FormScope } from '@/page/profile/card/form/FormItem'
import addPhoto from '@/resource/kit/badge/addPhoto.png'
import changePhoto from '@/resource/kit/badge/changePhoto.png'
import photo from '@/resource/kit/people/photo.png'

interface Props {
  scope: FormScope
  /**
   * Enlarges the ring, the picture and the badge for changing, and gives the surroundings the
   * card's background.
   */
  big?: boolean
}

/**
 * Ring and picture sizes belong together: circle(74) goes with an Avatar of 72, the big circle(92)
 * with 88. Changing one alone shifts the visible rim.
 */
const { Place, Band, Ring, Badge } = makeParts((tokens, isDark) => ({
  Place: view({ alignItems: 'center' }, { big: { backgroundColor: tokens['bg-card'] } }),
  Band: view({ alignSelf: 'stretch', height: 32, backgroundColor: tokens['bg-card'] }),
  Ring: touchable(
    {
      ...circle(74),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDark ? tokens['common-blue-bg'] : '#DBEFFF',
    },
    { big: circle(92) },
  ),
  Badge: view({ position: 'absolute', right: 0, bottom: 0 }),
}))

/**
 * highHead is read as text, so only the string "1" brings the band.
 */
const route = record({ highHead: text })

/**
 * Both fields must be filled. An avatar address without a figure counts as no picture, and the
 * placeholder is drawn though an address is there.
 */
export const hasPicture = ({ figure, avatar }: FormScope['userInfo']) => Boolean(figure && avatar)

/** The member's picture. A tap changes it. */
export function FormAvatar({ scope, big = false }: Props) {
  const { userInfo, context } = scope
  // With a picture the badge is changePhoto at 23, or 33 when big; without one it is addPhoto at
  // 20 in both versions.
  const isThere = hasPicture(userInfo)
  const change = useTapOnce(() => avatarTapAction(scope))
  return (
    <Place big={big}>
      {readRoute(context.req, route).highHead === '1' ? <Band /> : null}
      <Ring big={big} activeOpacity={0.8} accessibilityLabel={isThere ? '更换头像' : '上传头像'} onPress={change}>
        <Avatar shape="round" uri={isThere ? userInfo.avatar : getResourceUri({ url: photo })} size={big ? 88 : 72} />
        <Badge>
          <Image source={isThere ? changePhoto : addPhoto} style={square(isThere ? (big ? 33 : 23) : 20)} />
        </Badge>
      </Ring>
    </Place>
  )
}
