/*
 * Draws one post as a pressable row with a byline, title, text and pictures, inside a ShowPingView
 * that receives its show pings. The number of pictures chooses the layout: one goes to the right
 * of the words as a thumbnail, several go into a grid below them. A press logs the click pings and
 * then opens the post's target.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import type { SmallPost } from '@/page/record/feed/contentBlocks'

interface Props {
  post: SmallPost
  /** A line parts the others from what follows. */
  isLast?: boolean
  /**
   * Goes to the outer ShowPingView, so padding given here lies outside the part that can be
   * pressed.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * The last row drops both the line and the 16 below it, leaving the space at the end to whatever
 * holds the rows.
 */
const { Row, Content, Beside, Words, Author, Avatar, Name, Thumb } = makeParts(tokens => ({
  Row: touchable(
    { paddingBottom: 16, borderBottomWidth: 0.5, borderBottomColor: tokens['common-border'] },
    { isLast: { borderBottomWidth: 0, paddingBottom: 0 } },
  ),
  // All of the row is one press.
  Content: view({ gap: 10, pointerEvents: 'none' }),
  Beside: view({ flexDirection: 'row', gap: 12 }),
  Words: view({ flex: 1, gap: 8 }),
  Author: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Avatar: image({ width: 20, height: 20, borderRadius: 10 }),
  Name: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Thumb: netImage({ width: 80, height: 80, borderRadius: 6 }),
}))

/** A post among several of one card. A single picture stands beside the text, others stand below it. */
export function SmallPostRow({ post, isLast, style }: Props) {
  const { react_id } = usePageContext()
  const { header, title, text, imgs, target, click_pings, show_pings } = post
  const open = useTapOnce(() => {
    logSchema(react_id, click_pings)
    openSchemaThrottle(react_id, target)
  })
  const [first] = imgs ?? []
  // An empty list counts as single too: no thumbnail, no grid and two lines of text. A missing
  // list does not, so the text gets three lines and the grid is handed undefined. Only a list with
  // a first picture draws the thumbnail, from turl when there is one and from url otherwise.
  const isSingle = imgs && imgs.length <= 1
  // A title "A" and a desc "B" give "A · B", and one alone stands without the dot. With neither,
  // the whole author line is left out, icon included.
  const byline = [header?.title, header?.desc].filter(Boolean).join(' · ')
  return (
    <ShowPingView show_pings={show_pings} style={style}>
      <Row activeOpacity={0.9} accessibilityRole="link" isLast={isLast} onPress={open}>
        <Content>
          <Beside>
            <Words>
              {byline ? (
                <Author>
                  {header?.icon ? <Avatar source={{ uri: header.icon }} /> : null}
                  <Name numberOfLines={1}>{byline}</Name>
                </Author>
              ) : null}
              <TitleCore title={title} displayIcon={false} />
              <CardText text={text} fontSize={15} lineSpace={4} numberOfLines={isSingle ? 2 : 3} />
            </Words>
            {isSingle && first ? <Thumb source={{ uri: first.turl || first.url }} /> : null}
          </Beside>
          {isSingle ? null : <FeedImageGrid images={imgs} />}
        </Content>
      </Row>
    </ShowPingView>
  )
}
