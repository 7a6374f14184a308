/*
 * Draws one feature as a card with a picture, a name and an arrow, and hands the whole record back
 * when it is pressed. The parent has to be a wrapping row, since the card sets its width as a
 * share of it.
 */
import { Image } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'

export interface Feature {
  icon?: string
  name: string
  /** The member has to apply for it first. */
  can_apply?: boolean | number
}

/**
 * Generic, so that `openTarget` gets the caller's own record type with its further fields.
 */
interface Props<Item extends Feature> {
  item?: Item
  openTarget: (item: Item) => void
}

/**
 * Two cards take 98% of the row, which leaves 2% for the gap. The name takes the free width and so
 * keeps the arrow at the right edge.
 */
const { Card, Name } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    width: '49%',
    marginBottom: px2dpBy393(8),
    paddingVertical: px2dpBy393(6),
    paddingHorizontal: px2dpBy393(12),
    borderRadius: px2dpBy393(8),
    backgroundColor: tokens['bg-card'],
  }),
  Name: text({ flex: 1, fontSize: 16, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

const iconStyle = { width: 56, height: 56, marginRight: 8 }

/** A card of a grid with two in a row. */
export function FeatureGridItem<Item extends Feature>({ item, openTarget }: Props<Item>) {
  const { tokens } = useTheme()
  // Without a record there is no card. For `can_apply` 1, '企业号' reads '申请企业号'; 0 and a missing
  // value add nothing.
  if (!item) return null
  return (
    <Card onPress={() => openTarget(item)}>
      {item.icon ? <Image source={{ uri: item.icon }} style={iconStyle} /> : null}
      <Name numberOfLines={2}>{(item.can_apply ? '申请' : '') + item.name}</Name>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Card>
  )
}
