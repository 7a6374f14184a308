/*
 * Draws the head of a registration form: the picture, the lines about the member and the choice of
 * gender. `regPage` decides what the picture can do: on page 1 a tap changes it, on the others it
 * is only looked at. Picture and lines cannot hold the form back, as their validators return null,
 * while a missing gender can. No state is kept here; what is drawn comes from the scope's card,
 * params and route.
 */
import { Image, type ImageSourcePropType } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import { readRoute } from '@/core/config/routeFields'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { avatarTapAction } from '@/page/profile/card/form/avatarTapAction'
import { hasPicture } from '@/page/profile/card/form/FormAvatar'
import type { FormItem, RenderScope } from '@/page/profile/card/form/FormItem'
import { GenderButton } from '@/page/profile/card/form/GenderButton'
import { headerLines } from '@/page/profile/card/form/registerTexts'
import addPhoto from '@/resource/kit/badge/addPhoto.png'
import photo from '@/resource/kit/people/photo.png'
import female from '@/resource/profile/register/female.png'
import male from '@/resource/profile/register/male.png'

// The head of a form in the registration.

const { Place, Band, Circle, Badge, Texts, NameLine, Name, First, Second, Genders } = makeParts((tokens, isDark) => ({
  Place: view({ alignItems: 'center' }),
  Band: view({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 36.5,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: tokens['bg-card'],
  }),
  Circle: touchable({
    ...circle(73),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens['bg-card'],
  }),
  Badge: view({ position: 'absolute', right: 0, bottom: 0 }),
  Texts: view({ alignItems: 'center', paddingHorizontal: 20, paddingVertical: 8, backgroundColor: tokens['bg-card'] }),
  NameLine: view({ flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' }),
  Name: text({ flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: tokens['common-primary'] }),
  // Empty, it keeps its place.
  First: text({
    minHeight: 20,
    marginTop: 6,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Second: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: isDark ? tokens['common-secondary'] : '#999999' }),
  Genders: view({
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 12,
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * `Band` is placed absolutely and comes before the circle, so it takes up no height and lies
 * beneath the picture.
 */
function HeadAvatar({ scope }: { scope: RenderScope }) {
  const { userInfo, params } = scope
  // Without `params` the page does not count as the first, and the picture cannot be tapped.
  const isFirst = params?.regPage === 1
  // Page 1 applies the same test as `avatarFormItem`, the later pages ask only whether there is an
  // `avatar`. So an `avatar` that `hasPicture` turns down is replaced by the placeholder and its
  // badge on page 1, yet drawn on page 2.
  const isThere = isFirst ? hasPicture(userInfo) : Boolean(userInfo.avatar)
  // `hasChoice` is left out, so the host's editor opens at once, without a sheet. The hook runs on
  // every page, since hooks must not depend on a condition; `disabled` is what keeps the tap from
  // working after page 1.
  const change = useTapOnce(() => avatarTapAction(scope))
  return (
    <Place>
      <Band />
      <Circle
        activeOpacity={0.8}
        disabled={!isFirst}
        accessibilityRole={isFirst ? 'button' : 'image'}
        accessibilityLabel="头像"
        onPress={change}
      >
        <Avatar shape="round" uri={isThere ? userInfo.avatar : getResourceUri({ url: photo })} size={70} />
        {isThere ? null : (
          <Badge>
            <Image source={addPhoto} style={square(20)} />
          </Badge>
        )}
      </Circle>
    </Place>
  )
}

export const RegisterAvatar: FormItem = {
  id: 'avatar',
  // The picture may lack here, unlike in `avatarFormItem`, which asks for one.
  validator: () => null,
  render: scope => <HeadAvatar scope={scope} />,
}

/**
 * The flow matters to the lines on page 3: with 21 they tell the dates, without a flow the second
 * one is empty.
 */
const route = record({ flowtype: number })
const signs: Record<number, ImageSourcePropType> = { 1: male, 2: female }

/**
 * Has no `id`, as it stands for no single field of the card: it puts name, gender and the header's
 * lines together.
 */
export const RegisterHeaderInfoFilled: FormItem = {
  validator: () => null,
  render({ userInfo, params = {}, req }) {
    // The two empty lines are treated differently: the first is drawn and holds its height, the
    // second is left out. On page 1, where both are empty, the name stands above one blank line.
    const [first, second] = headerLines(userInfo, params, readRoute(req, route).flowtype)
    // 2 and '2' both find the female sign; a missing gender becomes NaN, finds none, and no image
    // is drawn.
    const sign = signs[Number(userInfo.gender)]
    return (
      <Texts>
        <NameLine>
          <Name numberOfLines={1}>{userInfo.realname}</Name>
          {sign ? <Image source={sign} style={square(16)} /> : null}
        </NameLine>
        <First numberOfLines={1}>{first}</First>
        {second ? <Second numberOfLines={1}>{second}</Second> : null}
      </Texts>
    )
  },
}

/**
 * Asks for a gender just as `genderFormItem` does, but with the two halves. Their order is fixed:
 * 1 has its round corners on the left and 2 on the right.
 */
export const RegisterGender: FormItem = {
  id: 'gender',
  show_toast: true,
  validator: (_item, { userInfo }) => (userInfo.gender ? null : '请选择性别'),
  render: scope => (
    <Genders accessibilityRole="radiogroup">
      <GenderButton isRadio gender={1} scope={scope} />
      <GenderButton isRadio gender={2} scope={scope} />
    </Genders>
  ),
}
