import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { GiftIcon } from '@/page/growth/GiftIcon'
import { GiftArrow, GiftItem, GiftList, pressed } from '@/page/profile/gift/giftParts'

interface Props {
  gifts: readonly (number | string)[]
  /** Whose gifts they are. */
  owner: number | string
  onPress?: () => void
}

/** The first gifts of a wall, which lead to all. */
export function GiftStrip({ gifts, owner, onPress }: Props) {
  const { tokens } = useTheme()
  const open = () => {
    onPress?.()
    openNodePage('n/platform/gift-wall', { dst_uid: owner }, { title: '礼物墙', flag: false, data: '' })
  }
  return (
    <GiftList accessibilityLabel="全部礼物" {...pressed} onPress={open}>
      {gifts.slice(0, 3).map((gift, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a member may have got the same gift twice
        <GiftItem key={place}>
          <GiftIcon giftId={gift} />
        </GiftItem>
      ))}
      <GiftArrow>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </GiftArrow>
    </GiftList>
  )
}
