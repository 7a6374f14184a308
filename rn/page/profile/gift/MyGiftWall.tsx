/*
 * Shows the owner the gifts on the wall and a switch for whether others see them. The switch works
 * through `useSetting`, which saves the choice and hands it to the shared gift record. Where the
 * setting's value is unknown, a retry button takes the switch's place.
 */
import { Button } from '@/components/button/Button'
import { KitSwitch } from '@/components/choice/KitSwitch'
import { useSetting } from '@/core/form/useSetting'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { setGiftWall } from '@/page/growth/setGiftWall'
import { useFetchGiftWall } from '@/page/person/data/useFetchGiftWall'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { GiftStrip } from '@/page/profile/gift/GiftStrip'
import { GiftSubTitle, GiftTitle, TitleWrap } from '@/page/profile/gift/giftParts'

interface Props {
  is_open: boolean
  gifts_on_wall: readonly (number | string)[]
  /**
   * Counted apart from `gifts_on_wall`: with 5 here and an empty list, the count is shown without
   * a strip.
   */
  total: number
  uid?: number | string
}

const title = '我的礼物墙'
const apart = { marginBottom: 10 }

/** The gifts that the owner has got, and whether others see them. */
export function MyGiftWall({ is_open, gifts_on_wall, total, uid = '' }: Props) {
  const { mutate, ask } = useFetchGiftWall()
  const { value, wished, isAtWork, choose, retry } = useSetting<boolean>(is_open, {
    title,
    save: setGiftWall,
    // Turns the server's number into the switch's value: 1 gives true, 0 gives false, and a
    // missing one stays undefined, as unknown is not hidden.
    async ask() {
      const { show_gift_wall } = (await ask()) ?? {}
      return show_gift_wall === undefined ? undefined : show_gift_wall === 1
    },
    // Writes the choice back as 1 or 0 and keeps the record's other fields, since
    // `GiftWallSection` reads `is_open` from there.
    tell: isShown => void mutate(now => ({ ...now, show_gift_wall: Number(isShown) }), false),
  })
  const change = useDeliberateTap(wished, choose)
  return (
    <ProfileModule name="profile_gift_wall">
      <TitleWrap>
        <GiftTitle>{title}</GiftTitle>
        {value === undefined ? (
          <Button type="button_xs_exact_gray_round" sending={isAtWork} onClick={retry}>
            重试
          </Button>
        ) : (
          <KitSwitch
            checked={value}
            wished={isAtWork ? wished : undefined}
            checkedText="公开"
            unCheckedText="隐藏"
            onChange={change}
          />
        )}
      </TitleWrap>
      <GiftSubTitle style={apart}>{total > 0 ? `收到${total}个礼物` : '收到的礼物会挂在这里'}</GiftSubTitle>
      {gifts_on_wall.length > 0 ? <GiftStrip gifts={gifts_on_wall} owner={uid} /> : null}
    </ProfileModule>
  )
}
