/*
 * Shows a visitor the gifts on another member's wall, or a line saying that none are set up with a
 * link to send one. Being shown and being pressed are recorded with the same details. After a gift
 * is sent, the wall is asked for again.
 */
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { ping } from '@/core/tracking/ping'
import { useSendGift } from '@/page/growth/useSendGift'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchGiftWall } from '@/page/person/data/useFetchGiftWall'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { GiftStrip } from '@/page/profile/gift/GiftStrip'
import {
  GiftSecendLine,
  GiftSetting,
  GiftSettingText,
  GiftSubTitle,
  GiftTitle,
  GiftWallContainer,
  pressed,
  TitleWrap,
} from '@/page/profile/gift/giftParts'

interface Props {
  is_open: boolean
  gifts_on_wall: readonly (number | string)[]
  total: number
  /** Whose wall it is. */
  uid2?: number | string
}

/** The gifts of another member, who shows them. */
export function OtherGiftWall({ is_open, gifts_on_wall, total, uid2 = '' }: Props) {
  // In a preview the link for sending a gift is left out.
  const { isPreview } = useFetchBasic().data ?? {}
  const { mutate } = useFetchGiftWall()
  const { handleSendGift } = useSendGift(() => void mutate())
  // Stands below the hooks, because React needs them to run in the same order at each render, also
  // when the wall is closed.
  if (!is_open) return null
  // Gifts 3, 3 and 8 become '3,3,8', duplicates included, while `gift_num` is the total and may
  // differ from the length of that list.
  const record = { u2: uid2, gift_id: gifts_on_wall.join(','), gift_num: total }
  // The list decides, not the total: with a total of 5 and nothing on the wall, the text for an
  // empty wall appears.
  const hasGifts = gifts_on_wall.length > 0
  return (
    <ProfileModule name="profile_gift_wall">
      <ExposureTracker event="profile_gift_wall_show" extra={record} once click={false}>
        <GiftWallContainer accessibilityRole="none" {...pressed}>
          <TitleWrap>
            <GiftTitle>Ta的礼物墙</GiftTitle>
            <GiftSecendLine>
              <GiftSubTitle numberOfLines={1}>{hasGifts ? `${total}个礼物 ` : 'Ta还没有设置礼物墙哦'}</GiftSubTitle>
              {hasGifts || isPreview ? null : (
                <GiftSetting {...pressed} hitSlop={10} onPress={handleSendGift}>
                  <GiftSettingText>{'去送礼>'}</GiftSettingText>
                </GiftSetting>
              )}
            </GiftSecendLine>
          </TitleWrap>
          {hasGifts ? (
            <GiftStrip
              gifts={gifts_on_wall}
              owner={uid2}
              onPress={() => ping({ event_name: 'profile_gift_wall_click', ...record })}
            />
          ) : null}
        </GiftWallContainer>
      </ExposureTracker>
    </ProfileModule>
  )
}
