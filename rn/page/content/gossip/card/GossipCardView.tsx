/*
 * Draws an anonymous post as one touchable card, with its marks, header, body, wish action and
 * action bar from top to bottom. The post comes out of useGossipContent, and useGossipTaps
 * supplies the like, share and long-press handlers. Taps on the text or the header first go to
 * pressPing, which sends the records, and may then open the post through openDetailPage.
 * Navigation itself is left to the owner's callbacks; the card keeps just one piece of state,
 * whether it was tapped.
 */
import { pick } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { logSchema, logV2 } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { confirmGossipDeletion } from '@/page/content/gossip/actions/deleteGossip'
import { handleGossipCommonUnwillAction } from '@/page/content/gossip/actions/handleGossipCommonUnwillAction'
import { BeforeGossipHeader } from '@/page/content/gossip/card/BeforeGossipHeader'
import { GossipActionBar } from '@/page/content/gossip/card/GossipActionBar'
import { GossipBody } from '@/page/content/gossip/card/GossipBody'
import { circleTitle, GossipHeaderCore, type GossipHeaderProps } from '@/page/content/gossip/card/GossipHeaderCore'
import { GossipWishAction } from '@/page/content/gossip/card/GossipWishAction'
import { useGossipContent } from '@/page/content/gossip/card/useGossipContent'
import { useGossipTaps } from '@/page/content/gossip/card/useGossipTaps'
import { cardInset } from '@/page/post/cardInset'
import { unwillThanks } from '@/page/post/FeedUnwill'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { Gossip, GossipMenuEntry } from '@/page/record/gossip/Gossip'

/**
 * Each key that starts with "on" is taken out, because the card wires those handlers itself. What
 * is left must match headerSettings at the end, which does the picking at run time.
 */
type HeaderSettings = Omit<GossipHeaderProps, 'gossip' | 'avatarSize' | 'theme' | `on${string}`>

interface GossipCardViewProps extends HeaderSettings {
  gossip: Gossip
  /** Goes with every record that the card sends. */
  pingParams?: object
  clickEventName: string
  /**
   * The area values for the click records. Text is required since a tap on the card sends it;
   * without header or unwill those taps are still recorded, with an undefined area.
   */
  GossipClickArea: { text: number; header?: number; unwill?: number }
  /** Of an ad: 5 for a tap, 15 for a reason not to see it. */
  pingAd?: (event: number) => void
  /** Unless false, the post names its topics. */
  showTopics?: boolean
  /** What was tapped once is written paler. */
  markRead?: boolean
  /** Answers whether it has taken the tap. */
  onPressCardAction?: (gossip: Gossip) => boolean
  /**
   * When it is missing, taps are still recorded but open nothing.
   */
  openDetailPage?: () => void
  /** Without it a tap on the comments opens the post. */
  pressComment?: () => void
  /** Comes after a like with 1, after one taken back with 0. */
  pressLikePing?: (liked: number) => void
  pressSharePing?: () => void
  /** Takes the entries of the menu whose types `customizeUnwillType` names. */
  onClickUnwillItem?: (entry: GossipMenuEntry, tip: string) => void
  /**
   * Works only together with onClickUnwillItem. If either is missing, the common action handles
   * the entry.
   */
  customizeUnwillType?: readonly number[]
  disableLongPress?: boolean
  onPublishFinish?: () => void
  rePublishFeed?: () => void
  renderTopTag?: () => ReactNode
  renderAfterActionBar?: () => ReactNode
  /** When it is not that of the page. */
  semanticTheme?: Theme
  /** The room inside of the card. */
  contentWidth?: number
  videoRef?: Ref<InlineVideoHandle>
  /** What the picture viewer shows below the pictures. */
  getActionBarData?: () => object
  style?: StyleProp<ViewStyle>
}

const { Card } = makeParts(tokens => ({
  Card: touchable({ padding: cardInset, paddingBottom: 4, backgroundColor: tokens['bg-card'] }),
}))

/**
 * Kept outside of the component so that the body gets the same object on each render.
 */
const bodyStyle = { marginTop: 10 }

/** An anonymous post in a list. What depends on the list comes with its properties. */
export const GossipCardView = observer(function GossipCardView(props: GossipCardViewProps) {
  const context = usePageContext()
  const pageTheme = useTheme()
  // useTheme runs before the choice, so the order of hooks stays the same with or without
  // semanticTheme. The result is handed to the parts through ThemeContext.
  const theme = props.semanticTheme ?? pageTheme
  // The handlers and parts below take this value, not props.gossip.
  const gossip = useGossipContent(props.gossip)
  // Lasts as long as the card is mounted; nothing here sets it back to false.
  const [hasRead, setRead] = useState(false)
  const { GossipClickArea, pingParams = {}, pingAd } = props
  const { id, local_task_status } = gossip

  // Sends the click event, the post's own click ping and, for an ad, event 5. A post that fails
  // the online check sends none of them. The fields are spread after pingParams, so an area given
  // here wins over one in pingParams.
  const pressPing = (fields: object) => {
    if (!checkGossipIsOnline(local_task_status, true)) return
    logV2(context, props.clickEventName, { ...pingParams, ...fields })
    logSchema('fake_ping_id', gossip.ping?.click)
    pingAd?.(5)
  }
  const { isTaken, openSharePanel, handleShare, handleLike, handleLongPress } = useGossipTaps(gossip, {
    pingParams,
    onPressCardAction: props.onPressCardAction,
    onLiked: props.pressLikePing,
    onShare: props.pressSharePing,
  })

  // Given to the card and to the body, so a tap on either does the same. The record goes out
  // before isTaken is asked, so a tap that leads elsewhere is counted too. A post that is not
  // online never gets as far as isTaken.
  const onPressCard = useTapOnce(() => {
    if (props.markRead) setRead(true)
    pressPing({ area: GossipClickArea.text })
    if (checkGossipIsOnline(local_task_status) && !isTaken()) props.openDetailPage?.()
  })
  // Falls back to the whole card tap, so without pressComment the tap is also recorded with the
  // text area and may mark the post as read.
  const onPressComment = () => {
    if (checkGossipIsOnline(local_task_status, true)) (props.pressComment ?? onPressCard)()
  }
  // GossipHeaderCore calls this first and then opens the author's page itself when there is no
  // circle title. Both ask circleTitle with the same setting; if they disagreed, one tap could
  // open two pages or none.
  const onClickHeader = () => {
    pressPing({ area: GossipClickArea.header })
    // A circle has no page of its own here: its name belongs to the post.
    if (circleTitle(gossip, props.showCircleInfo) && !isTaken()) props.openDetailPage?.()
  }
  // The card and the body share this handler, so the one flag silences both.
  const onLongPressCard = () => {
    if (!props.disableLongPress) handleLongPress()
  }
  // The owner's callback gets the entry only when its type is listed: with [3], type 3 goes to the
  // callback and type 4 to the common action. An entry without a type counts as 0. A complaint
  // arrives from the header as type -1 without a tip, and so takes unwillThanks.
  const onClickUnwillItem = (entry: GossipMenuEntry, tip = unwillThanks) => {
    pingAd?.(15)
    trackEvent('feedback_card_click', { click: entry.type, gid: id, ...pingParams })
    if (props.onClickUnwillItem && props.customizeUnwillType?.includes(entry.type ?? 0))
      props.onClickUnwillItem(entry, tip)
    else handleGossipCommonUnwillAction({ context, gossip, unWill: entry, tip, shareCard: openSharePanel })
  }

  return (
    <ThemeContext value={theme}>
      <Card
        activeOpacity={1}
        accessibilityRole="none"
        onPress={onPressCard}
        onLongPress={onLongPressCard}
        style={props.style}
      >
        {props.renderTopTag?.()}
        <BeforeGossipHeader
          gossip={gossip}
          onPublishFinish={props.onPublishFinish}
          rePublishFeed={props.rePublishFeed}
        />
        <GossipHeaderCore
          {...pick(props, headerSettings)}
          gossip={gossip}
          onClickHeader={onClickHeader}
          onClickUnwillIcon={() =>
            checkGossipIsOnline(local_task_status) && pressPing({ area: GossipClickArea.unwill })
          }
          onClickUnwillItem={onClickUnwillItem}
          onDelCard={() => confirmGossipDeletion({ context, gossip })}
        />
        <GossipBody
          gossip={gossip}
          numberOfLines={5}
          voteLimit={4}
          hideTopic={props.showTopics === false}
          contentWidth={props.contentWidth}
          textColor={hasRead ? theme.tokens['common-tertiary'] : undefined}
          videoRef={props.videoRef}
          getActionBarData={props.getActionBarData}
          onPress={onPressCard}
          onLongPress={onLongPressCard}
          style={bodyStyle}
        />
        <GossipWishAction gossip={gossip} />
        <GossipActionBar
          gossip={gossip}
          semanticTheme={theme}
          onLikePress={handleLike}
          onCommentPress={onPressComment}
          onSharePress={handleShare}
        />
        {props.renderAfterActionBar?.()}
      </Card>
    </ThemeContext>
  )
})

/**
 * Names the properties that pass through to the header unchanged. A new one has to be added here
 * as well, or the type accepts it while the header never receives it. Standing below the component
 * does no harm, as the list is read only while rendering.
 */
const headerSettings = [
  'showCircleInfo',
  'showTime',
  'showViews',
  'showMyGossipViews',
  'showMyGossipLimitTip',
  'showNewMessage',
  'showUnwill',
  'showDelBtn',
  'prohibitOpenProfile',
  'renderHeaderRightIcon',
] as const
