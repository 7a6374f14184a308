/*
 * Draws a card's pictures as one grid inside one press box. The grid takes no touches and is
 * hidden from screen readers, so the box gets the tap and speaks for the pictures: its label is
 * the title, or a general word without one, with +n when gridOf counts more.
 */
import { View } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'
import { nameWith } from '@/core/util/nameWith'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { gridOf } from '@/page/post/blocks/media/gridOf'
import type { CardBody } from '@/page/record/feed/contentBlocks'

interface Props {
  cardData: CardBody
  contentWidth?: number
  /** The pictures open what the card leads to, and no viewer. */
  onPress?: () => void
  onLongPress?: () => void
}

const withinBody = { maxWidth: '100%' } as const

/** The pictures of a body card. */
export function Style34ImageBody({ cardData: { title, imgs = [] }, contentWidth, ...presses }: Props) {
  const { more } = gridOf(imgs, true)
  const name = nameWith(title || '图片', more > 0 ? `+${more}` : '')
  return (
    <TapBox activeOpacity={0.9} accessibilityRole="link" accessibilityLabel={name} {...presses}>
      <View pointerEvents="none" aria-hidden>
        <FeedImageGrid images={imgs} list_width={contentWidth} imageStyle={withinBody} />
      </View>
    </TapBox>
  )
}

// False for missing and for empty imgs; Style34ListCard asks this first, so no empty press box is
// drawn.
Style34ImageBody.showCard = ({ imgs }: CardBody) => Boolean(imgs?.length)
