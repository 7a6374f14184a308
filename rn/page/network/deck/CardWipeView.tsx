/*
 * Chooses what the wiping game shows, and below it invites the member to complete the profile.
 * `CardWipeView` checks the right to wipe first, then whether a card is waiting, and otherwise
 * says that none is left. `ImproveBlock` reads the same `can_wipe` the other way round, and one
 * animated value drives its height, shift and opacity.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { cardWipeParts } from '@/page/network/deck/cardWipeParts'
import { ImproveProfileProgress } from '@/page/network/deck/ImproveProfileProgress'
import { WipeCard } from '@/page/network/deck/WipeCard'
import type { WipeGame } from '@/page/network/deck/wipeGame'

const { Content, CayiCaText, CayiCaDescription, CayiCaBtn, CayiCaBtnText } = cardWipeParts

interface BlockProps {
  title: string
  description: string
  button?: string
  onPress?: () => void
}

const Block = ({ title, description, button, onPress }: BlockProps) => (
  <Content style={block}>
    <CayiCaText>{title}</CayiCaText>
    <CayiCaDescription>{description}</CayiCaDescription>
    {button ? (
      <CayiCaBtn activeOpacity={0.7} onPress={onPress}>
        <CayiCaBtnText>{button}</CayiCaBtnText>
      </CayiCaBtn>
    ) : null}
  </Content>
)
const block = { width: 280 }

interface Props {
  game: WipeGame
  onNext: () => void
}

/** The card to wipe, or what keeps the member from it. */
export function CardWipeView({ game: { can_wipe, card, remain }, onNext }: Props) {
  const context = usePageContext()
  const openSoulmates = useTapOnce(() => openRNPage(context, 'SoulmatePage', { fr: 'card_wipe' }))
  if (!can_wipe) return <Block title="擦一擦" description="擦开卡片，认识藏在后面的人" />
  // The key gives each new card a fresh `WipeCard`, so no state of one carries over to the next.
  if (card) return <WipeCard key={card.id} person={card} remain={remain} onNext={onNext} />
  return (
    <Block
      title="今天的卡片擦完了"
      description="明天再来，还有新的人在等你"
      button="去认识灵魂伙伴"
      onPress={openSoulmates}
    />
  )
}

/** Comes and goes with the member's right to wipe. */
export function ImproveBlock({ game: { can_wipe, grade } }: Pick<Props, 'game'>) {
  const [presence] = useState(() => new Animated.Value(0))
  // True at first, so whoever may wipe from the start never sees the block.
  const [isGone, setGone] = useState(true)
  useEffect(() => {
    // Height is layout, which the native driver cannot animate.
    const move = Animated.timing(presence, { toValue: can_wipe ? 0 : 1, duration: 300, useNativeDriver: false })
    // Only a finished move takes the block away; one cut short by a new `can_wipe` leaves that to
    // the next.
    move.start(({ finished }) => finished && setGone(Boolean(can_wipe)))
    return () => move.stop()
  }, [presence, can_wipe])
  if (can_wipe && isGone) return null

  const [task] = grade?.swipableCardsList ?? []
  // Maps the presence to a range: with a task, half way in gives a height of 85 out of 170.
  const to = (from: number, to: number) => presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  return (
    <ImproveProfileProgress
      completion_rate={grade?.completion_rate}
      swipableCard={task}
      height={to(0, task ? 170 : 110)}
      translateY={to(24, 0)}
      opacity={presence}
    />
  )
}
