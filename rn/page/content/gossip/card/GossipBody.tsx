import type { ReactNode, Ref } from 'react'
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { GossipQuote } from '@/page/content/gossip/card/GossipQuote'
import { GossipTopicList } from '@/page/content/gossip/card/GossipTopicList'
import { GossipVoteView } from '@/page/content/gossip/card/GossipVoteView'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'
import { useMarkedTexts } from '@/page/post/blocks/text/MarkedTexts'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import { cardInset } from '@/page/post/cardInset'
import { FeedVideoView } from '@/page/post/video/FeedVideoView'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import { compactText } from '@/page/record/feed/compactText'
import type { Gossip, GossipTopic } from '@/page/record/gossip/Gossip'

declare module '@/core/page/PageContext' {
  interface PageContextValue {
    /** Of the pages of a circle: false where the member may only look at it. */
    has_authority?: boolean
  }
}

interface Props {
  gossip: Gossip
  /** Lists cut the text; the post's own page shows all of it. */
  numberOfLines?: number
  /** The room for its pictures and its video; without it, that of a card as wide as the screen. */
  contentWidth?: number
  /** A poll with more options is used on the post's page only. */
  voteLimit?: number
  /** In the place of the poll as lists draw it. */
  poll?: ReactNode
  hideTopic?: boolean
  /** Of what was read already. */
  textColor?: string
  videoRef?: Ref<InlineVideoHandle>
  /** What the picture viewer shows below the pictures. */
  getActionBarData?: () => object
  /** Comes before the viewer opens. */
  onPressImage?: () => void
  onPress?: () => void
  onLongPress?: () => void
  onPressTopic?: (topic: GossipTopic) => void
  style?: StyleProp<ViewStyle>
}

const { Body, Apart, Source, SourceText } = makeParts(tokens => ({
  Body: view({}),
  Apart: view({ marginTop: 10 }),
  Source: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 }),
  SourceText: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

const belowTitle = { marginTop: 6 }
const belowMedia = { marginTop: 12 }

/** Links of anonymous posts open unrecorded. */
const unrecorded = () => {}

/** What an anonymous post says, in lists and on its own page. */
export function GossipBody({ gossip, numberOfLines, contentWidth, textColor, onPress, ...props }: Props) {
  const { width } = useWindowDimensions()
  const { tokens } = useTheme()
  const { has_authority } = usePageContext()
  const { is_job_qa, pics = [], video, vote, create_source } = gossip
  const { title, text } = useMarkedTexts(gossip)
  const written = numberOfLines ? compactText(text) : text?.trim()
  return (
    <Body style={props.style}>
      <TitleCore
        title={title}
        displayIcon={Boolean(is_job_qa)}
        icon="提问"
        numberOfLines={numberOfLines ? 2 : 0}
        textColor={textColor}
      />
      <RenderGuard name="gossip_text" data={written}>
        <CardText
          text={written}
          folds={Boolean(numberOfLines)}
          numberOfLines={numberOfLines}
          fontSize={16}
          lineSpace={2}
          lightColor="#15161F"
          {...(textColor && { textColor })}
          style={title ? belowTitle : undefined}
          onPress={onPress}
          onLongPress={props.onLongPress}
          onPressUrl={unrecorded}
        />
      </RenderGuard>
      {video ? (
        <Apart>
          <FeedVideoView
            ref={props.videoRef}
            data={video}
            fid={gossip.id}
            list_width={contentWidth ?? width - 2 * cardInset}
          />
        </Apart>
      ) : pics.length > 0 ? (
        <Apart>
          <FeedImageGrid
            images={pics}
            isHidden={Boolean(numberOfLines)}
            list_width={contentWidth}
            // One that is on its way can be neither liked nor opened yet.
            getActionBarData={checkGossipIsOnline(gossip.local_task_status) ? props.getActionBarData : undefined}
            onPress={props.onPressImage}
          />
        </Apart>
      ) : null}
      {vote ? (
        <RenderGuard name="gossip_vote" data={vote}>
          {props.poll ?? (
            <GossipVoteView
              gossip={gossip}
              info={vote}
              limit={props.voteLimit}
              accessable={has_authority}
              onClickTitle={onPress}
              style={title || video || pics.length > 0 ? belowMedia : undefined}
            />
          )}
        </RenderGuard>
      ) : null}
      <GossipQuote gossip={gossip} />
      {create_source ? (
        <Source>
          <IconPicture kind="link" size={12} color={tokens['common-tertiary']} />
          <SourceText numberOfLines={1}>{create_source}</SourceText>
        </Source>
      ) : null}
      <GossipTopicList gossip={gossip} hideTopic={props.hideTopic} onPressTopic={props.onPressTopic} />
    </Body>
  )
}
