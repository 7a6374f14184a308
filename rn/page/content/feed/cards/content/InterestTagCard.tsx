/*
 * Draws a panel of interest tags with a close button and turns what happens there into broadcasts.
 * Closing logs the click and announces the removal of this card; posts that a tag has fetched are
 * announced together with this card's record. The card changes no list itself, so its effect
 * depends on the lists that listen.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { InterestTag } from '@/page/content/feed/cards/content/InterestTag'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import { broadcastFeedInsert, broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import { cardInset } from '@/page/post/cardInset'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import pictures from '@/resource/feed/interest.json'

/**
 * Close is 40 by 40 for the finger, but its margin of -12 leaves it 16 by 16 in the row. The
 * title's line of 22 therefore still sets the height.
 */
const { Box, TitleRow, TitleIcon, Title, Close, CloseIcon, Tags, Decoration } = makeParts(tokens => ({
  Box: view({ padding: cardInset, overflow: 'hidden' }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  TitleIcon: image({ width: 18, height: 18 }),
  Title: text({ flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Close: touchable({ alignItems: 'center', justifyContent: 'center', width: 40, height: 40, margin: -12 }),
  CloseIcon: image({ width: 14, height: 14 }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 }),
  Decoration: image({ position: 'absolute', right: 0, bottom: 0, width: 96, height: 72 }),
}))

/** Asks for the member's interests. Posts about a chosen one come in below it. */
export function InterestTagCard({ data, idx }: OlderCardProps) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  // Without a style32 record the card has neither title nor tags, but its close button still
  // works.
  const { title, tags = [], click_close_pings } = data.style32 ?? {}

  // Quick presses in a row would log and broadcast more than once. With the leading edge the first
  // acts at once, without waiting for the 500 ms.
  const { run: onClickClose } = useDebounceFn(
    () => {
      logSchema(react_id, click_close_pings)
      broadcastFeedRemoved(data)
    },
    { wait: 500, edges: ['leading'] },
  )
  // InterestTag also passes the tag and its index, which are not needed here. The card stays after
  // a choice, so further tags can each bring in posts.
  const onTagReturnFeeds = ({ feeds }: { feeds?: FeedItem[] }) => broadcastFeedInsert(data, feeds)

  // The decoration comes first, so that title and tags are painted over it. A tag without a tag_id
  // is keyed by its place.
  const renderContent = () => (
    <Box>
      <Decoration source={{ uri: pictures.decoration }} />
      <TitleRow>
        <TitleIcon source={{ uri: pictures.title }} />
        <Title numberOfLines={1}>{title}</Title>
        <Close accessibilityLabel="关闭" onPress={() => onClickClose()}>
          <CloseIcon source={{ uri: pictures.close }} tintColor={tokens['common-tertiary']} />
        </Close>
      </TitleRow>
      <Tags>
        {tags.map((tag, index) => (
          <InterestTag
            key={tag.tag_id ?? `tag_${index}`}
            data={tag}
            index={index}
            onTagReturnFeeds={onTagReturnFeeds}
          />
        ))}
      </Tags>
    </Box>
  )
  // The card has its own close button, so the frame is told to hide the not-interested control.
  return <OlderCardFrame {...{ data, idx, renderContent }} hidesUnwill />
}
