import { KitSwitch } from '@/components/choice/KitSwitch'
import { useSending } from '@/core/form/useSending'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { setGiftWall } from '@/page/growth/setGiftWall'
import { useFetchGiftWall } from '@/page/person/data/useFetchGiftWall'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { GiftStrip } from '@/page/profile/gift/GiftStrip'
import { GiftSubTitle, GiftTitle, TitleWrap } from '@/page/profile/gift/giftParts'

interface Props {
  is_open: boolean
  gifts_on_wall: readonly (number | string)[]
  total: number
  uid?: number | string
}

const apart = { marginBottom: 10 }

/** The gifts that the owner has got, and whether others see them. */
export function MyGiftWall({ is_open, gifts_on_wall, total, uid = '' }: Props) {
  const { mutate } = useFetchGiftWall()
  const { send } = useSending(async () => {
    await setGiftWall(!is_open)
    mutate(now => ({ ...now, show_gift_wall: Number(!is_open) }), false)
  })
  const change = useDeliberateTap(is_open, send)
  return (
    <ProfileModule name="profile_gift_wall">
      <TitleWrap>
        <GiftTitle>我的礼物墙</GiftTitle>
        <KitSwitch checked={is_open} checkedText="公开" unCheckedText="隐藏" onChange={change} />
      </TitleWrap>
      <GiftSubTitle style={apart}>{total > 0 ? `收到${total}个礼物` : '收到的礼物会挂在这里'}</GiftSubTitle>
      {gifts_on_wall.length > 0 ? <GiftStrip gifts={gifts_on_wall} owner={uid} /> : null}
    </ProfileModule>
  )
}
