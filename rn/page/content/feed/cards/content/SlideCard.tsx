/*
 * Draws one post as a rounded card with an icon, name and note on top, then up to three lines of
 * text, then its pictures. The caller gives the width, from which the room for the pictures is
 * worked out. The content takes no touches itself, so a press anywhere lands on the container,
 * which logs the click pings and then opens the target.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, part, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'
import type { SmallPost } from '@/page/record/feed/contentBlocks'

interface Props {
  post: SmallPost
  /**
   * The width of the whole card, its padding included.
   */
  width: number
}

/**
 * The two header lines fit the 36 of the icon: 18 for the name, a gap of 4 and 13 for the note
 * make 35.
 */
const { Style26CardContainer, CardHeaderBox, CardHeaderLineBox, HeaderIcon, Name, Note, Content } = makeParts(
  (tokens, isDark) => ({
    Style26CardContainer: touchable({
      flex: 1,
      padding: 12,
      borderRadius: 8,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
    }),
    CardHeaderBox: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 36 }),
    CardHeaderLineBox: view({ flex: 1, gap: 4 }),
    HeaderIcon: image({ width: 36, height: 36, borderRadius: 18 }),
    Name: part(DrefLegacyText, {
      fontSize: 16,
      lineHeight: 18,
      color: isDark ? tokens['common-primary'] : '#222222',
    }),
    Note: part(DrefLegacyText, {
      fontSize: 12,
      lineHeight: 13,
      color: isDark ? tokens['common-tertiary'] : '#999EAA',
    }),
    // All of the card is one press.
    Content: view({ gap: 12, pointerEvents: 'none' }),
  }),
)

/**
 * Kept outside the component so that each render passes the same object.
 */
const memberIcon = { width: 15, height: 15 }
/** A list may leave its cards less room than the window has. */
const inSlide = { maxWidth: '100%' } as const

/** A post among those that take turns. */
export function SlideCard({ post: { header, text, imgs, target, click_pings }, width }: Props) {
  const { react_id } = usePageContext()
  const press = useTapOnce(() => {
    logSchema(react_id, click_pings)
    openSchema(react_id, target)
  })
  // A blank name or note draws no line, yet the header box keeps its height of 36, so the text
  // starts equally far down in every card.
  const name = header?.title?.trim()
  // Takes off the padding of 12 on both sides. A width of 327 leaves 303; two pictures then get a
  // list width of 202, and any other number gets the full 303.
  const room = width - 24
  const note = header?.desc?.trim()
  return (
    <Style26CardContainer activeOpacity={1} accessibilityRole="link" onPress={press}>
      <Content>
        <CardHeaderBox>
          {header?.icon ? <HeaderIcon source={{ uri: header.icon }} /> : null}
          <CardHeaderLineBox>
            {name ? <Name text={name} numberOfLines={1} memImageStyle={memberIcon} /> : null}
            {note ? <Note text={note} numberOfLines={1} /> : null}
          </CardHeaderLineBox>
        </CardHeaderBox>
        <CardText text={text} lightColor="#222222" fontSize={16} lineSpace={4} numberOfLines={3} />
        {/* There is no height for pictures larger than a third of the width. */}
        <FeedImageGrid
          images={imgs}
          single_mode="square"
          list_width={imgs?.length === 2 ? (room * 2) / 3 : room}
          imageStyle={inSlide}
        />
      </Content>
    </Style26CardContainer>
  )
}
