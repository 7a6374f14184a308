/*
 * Draws a short list of people with the member's own tile in it. The others come packed in the
 * route, and the member's name and picture come from the form scope. Only his tile answers a
 * press, and it hands the press to `onChange`, so nothing is changed or stored here.
 */
import { Image } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { readRoute } from '@/core/config/routeFields'
import { record } from '@/core/record/record'
import { id, listOf, text as words } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { hasPicture } from '@/page/profile/card/form/FormAvatar'
import type { FormScope } from '@/page/profile/card/form/FormItem'
import { packed } from '@/page/profile/edit/profession/packed'
import addPhoto from '@/resource/kit/badge/addPhoto.png'
import photo from '@/resource/kit/people/photo.png'

/**
 * `words` is the `text` of the record values, renamed because the `text` of the style parts is
 * used here too.
 */
const person = record({ id, name: words, realname: words, avatar: words })
const route = record({ relatedUinfosForOnlyNoAvatar: packed(listOf(person)) })

/**
 * Tile and Name have a second set of styles under `own`, the prop that marks the member's tile
 * below.
 */
const { Tiles, Tile, Frame, Badge, Name } = makeParts((tokens, isDark) => ({
  Tiles: view({ paddingHorizontal: 20, gap: 12 }),
  Tile: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      padding: 12,
      borderRadius: 8,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F5F8FF',
    },
    { own: { backgroundColor: isDark ? tokens['common-blue-bg'] : '#DBEFFF' } },
  ),
  Frame: view({}),
  Badge: view({ position: 'absolute', right: -2, bottom: -2 }),
  Name: text(
    { flex: 1, fontSize: 15, color: tokens['common-secondary'] },
    { own: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

interface Props {
  scope: FormScope
  onChange: () => void
}

/** The member's picture as others see it: in a list, among people whom he knows. */
export function AvatarTiles({ scope, onChange }: Props) {
  const { userInfo, context } = scope
  const change = useTapOnce(onChange)
  // A route without the list gives an empty one, and the member's tile then stands alone.
  const { relatedUinfosForOnlyNoAvatar: people = [] } = readRoute(context.req, route)
  // The member comes second, after the first of the others. Of five people A to E, A stands above
  // him, B and C below, and D and E are dropped. With A alone, `others` is empty and he is the
  // last.
  const [first, ...others] = people.slice(0, 3)
  // It shares Tile with the member's own entry, but is disabled and has no role, so it does not
  // pass for a button. A person without an id is keyed by his avatar, and an empty `realname`
  // falls back to `name`.
  const tileOf = ({ id, name, realname, avatar }: (typeof people)[number]) => (
    <Tile key={id ?? avatar} disabled accessibilityRole="none">
      <Avatar shape="round" uri={avatar} size={52} />
      <Name numberOfLines={1}>{realname || name}</Name>
    </Tile>
  )
  // One flag rules the label, the picture and the badge, so they cannot contradict each other:
  // without a picture there are the stock photo, the badge and the words for uploading.
  const isThere = hasPicture(userInfo)
  return (
    <Tiles>
      {first ? tileOf(first) : null}
      <Tile own activeOpacity={0.8} accessibilityLabel={isThere ? '更换头像' : '上传头像'} onPress={change}>
        <Frame>
          <Avatar shape="round" uri={isThere ? userInfo.avatar : getResourceUri({ url: photo })} size={52} />
          {isThere ? null : (
            <Badge>
              <Image source={addPhoto} style={square(20)} />
            </Badge>
          )}
        </Frame>
        <Name own numberOfLines={1}>
          {userInfo.realname || '我'}
        </Name>
      </Tile>
      {others.map(tileOf)}
    </Tiles>
  )
}
