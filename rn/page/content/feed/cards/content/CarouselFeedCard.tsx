/*
 * Draws a titled carousel of posts from the style26 record and logs slides as they come up.
 * Whoever holds the ref tells the card when it is shown and hidden, and that flag decides whether
 * a change of slide is logged. The content is handed to OlderCardFrame as a function, together
 * with the target of the whole card.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import { Dimensions } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import { SlideCard } from '@/page/content/feed/cards/content/SlideCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import spark from '@/resource/feed/ground/spark.png'

/**
 * The title row ends 20 + 64 = 84 from the right edge. The icon reaches 48 inwards, or 48 + 28 =
 * 76 when it makes room for the not-interested control, so a long title does not run under it. The
 * side padding of 20 is also behind the 40 taken from the window for a slide, 350 of 390: change
 * them together.
 */
const { Container, TitleBox, Title, Icon, ContentBox, SwiperDot, SwiperActiveDot } = makeParts((tokens, isDark) => ({
  Container: view({ paddingHorizontal: 20, paddingTop: 21, paddingBottom: 16 }),
  TitleBox: view({ flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 64 }),
  Title: text({
    flexShrink: 1,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  Icon: image({ position: 'absolute', top: 19, right: 20, width: 28, height: 28 }, { besideUnwill: { right: 48 } }),
  ContentBox: part(Carousel, { height: 279, marginTop: 12, borderRadius: 8 }),
  SwiperDot: view({
    width: 5,
    height: 5,
    marginHorizontal: 3,
    borderRadius: 2.5,
    backgroundColor: tokens['common-disabled'],
  }),
  SwiperActiveDot: view({
    width: 12,
    height: 5,
    marginHorizontal: 3,
    borderRadius: 2.5,
    backgroundColor: tokens['common-blue'],
  }),
}))

/**
 * Kept outside the component, so that each render hands the carousel the same object.
 */
const dotsPlace = { bottom: 14 }

/** Posts that take turns. */
export function CarouselFeedCard({ ref, data, idx }: OlderCardProps) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  // With no cards the carousel is left out, while title and icon are still drawn. A missing icon
  // is replaced by the bundled spark.
  const { title, icon, target, cards = [] } = data.style26 ?? {}
  // A card keeps the width with which it was made, whatever becomes of the window.
  const [card_width] = useState(() => Dimensions.get('window').width - 40)

  // A ref and not state: the carousel's callback reads the current value, and a change causes no
  // new render.
  const showing = useRef(false)
  const _onBeginShowCard = () => {
    showing.current = true
  }
  const _onEndShowCard = () => {
    showing.current = false
  }
  // Has no dependency list, so the handle is made anew with each render. Its functions touch
  // nothing but the ref, so an older handle works just as well.
  useImperativeHandle(ref, () => ({ onWillShowCard: _onBeginShowCard, onDidHideCard: _onEndShowCard }))

  // The carousel turns by itself, with a timeout of 3, so a change of slide does not prove that
  // anyone saw it. It is logged just between the show and hide calls, and an index without a card
  // has no pings to give.
  const onCardIndexChanged = (index: number) => {
    if (showing.current) logSchema(react_id, cards[index]?.show_pings)
  }

  const renderContent = () => (
    <Container>
      <TitleBox>
        <Title numberOfLines={1}>{title}</Title>
        <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
      </TitleBox>
      <Icon source={icon ? { uri: icon } : spark} resizeMode="contain" besideUnwill={FeedUnwill.canShowUnwill(data)} />
      {cards.length > 0 ? (
        <ContentBox
          autoplay
          autoplayTimeout={3}
          dot={<SwiperDot />}
          activeDot={<SwiperActiveDot />}
          paginationStyle={dotsPlace}
          onIndexChanged={onCardIndexChanged}
        >
          {cards.map((post, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
            <SlideCard key={index} post={post} width={card_width} />
          ))}
        </ContentBox>
      ) : null}
    </Container>
  )
  return <OlderCardFrame {...{ data, idx, target, renderContent }} />
}
