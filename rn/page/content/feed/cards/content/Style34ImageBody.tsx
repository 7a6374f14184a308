import { View } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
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
export const Style34ImageBody = ({ cardData: { title, imgs }, contentWidth, ...presses }: Props) => (
  <TapBox activeOpacity={0.9} accessibilityRole="link" accessibilityLabel={title || '图片'} {...presses}>
    <View pointerEvents="none" aria-hidden>
      <FeedImageGrid images={imgs} list_width={contentWidth} imageStyle={withinBody} />
    </View>
  </TapBox>
)

Style34ImageBody.showCard = ({ imgs }: CardBody) => Boolean(imgs?.length)
