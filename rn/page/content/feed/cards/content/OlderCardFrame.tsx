import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { clickPing } from '@/page/post/actions/feedPings'
import type { CardHandle } from '@/page/post/FeedCard'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Of the cards that gather something. They draw an item and follow no news of it. */
export interface OlderCardProps {
  ref?: Ref<CardHandle>
  data: FeedItem
  idx?: number
}

interface Props extends Omit<OlderCardProps, 'ref'> {
  /** What the card opens, in the place of the item's own route. */
  target?: string
  /** The content, when a press anywhere on it opens the card. Its texts need that press themselves. */
  renderContent?: (onPress?: () => void) => ReactNode
  /** The content, when only parts of it can be pressed. */
  renderContentWithoutTouchable?: () => ReactNode
  /** The card has a place of its own for the not-interested control. */
  hidesUnwill?: boolean
  style?: StyleProp<ViewStyle>
}

const { Ground, Press, Unwill } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }),
  Press: part(TapBox, {}),
  // Beside the author of a card that has one.
  Unwill: view({ position: 'absolute', top: 7, right: 6, zIndex: 1 }),
}))

/** The ground of a card that gathers something, with its press and the control for those who do not want it. */
export function OlderCardFrame(props: Props) {
  const { data, idx, target = data.config?.target, hidesUnwill, style } = props
  const { renderContent, renderContentWithoutTouchable } = props
  const context = usePageContext()
  const open = () => {
    clickPing({ context, feed: data, position: idx })
    openSchemaThrottle(context, target)
  }
  const onPress = target ? open : undefined
  return (
    <Ground style={style}>
      {renderContentWithoutTouchable?.()}
      {renderContent ? (
        <Press activeOpacity={0.9} accessibilityRole="none" onPress={onPress}>
          {renderContent(onPress)}
        </Press>
      ) : null}
      {hidesUnwill ? null : (
        <Unwill>
          <UnwillButton data={data} />
        </Unwill>
      )}
    </Ground>
  )
}
