/*
 * Chooses what stands in place of friends' posts from the reason it is given. Two reasons lead to
 * a hint with a button, one to a plain notice, and ACQUAINT_CHECK first asks the server and then
 * comes back here with the answer.
 */
import { Button } from '@/components/button/Button'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { AcquaintNoFeedEmptyView } from '@/page/content/feed/pages/friend/AcquaintNoFeedEmptyView'
import {
  checkCircle,
  FRIEND_FEED_EMPTY_TYPE,
  type FriendFeedEmptyType,
} from '@/page/content/feed/pages/friend/friendFeedEmpty'
import { friendFeedEmptyParts } from '@/page/content/feed/pages/friend/friendFeedEmptyParts'
import nobody from '@/resource/kit/state/nobody.png'

const { Container, Content, EmptyBanner, BannerIcon, BannerTipText, RecommendView, RecommendViewTitle } =
  friendFeedEmptyParts

const { NO_CHOOSE_ACQUAINT, ACQUAINT_NO_FEED, ACQUAINT_CHECK } = FRIEND_FEED_EMPTY_TYPE

const top = { marginTop: 64 }

/** Stands in the place of friends' posts, and leads to people. */
export function FrinedFeedEmptyView({ type }: { type: FriendFeedEmptyType }) {
  // The check sits in a component of its own, so its hook and its request run only for this type.
  if (type === ACQUAINT_CHECK) return <CheckedCircle />
  if (type === ACQUAINT_NO_FEED) return <AcquaintNoFeedEmptyView />
  return type === NO_CHOOSE_ACQUAINT ? (
    <WayToPeople
      text="好友圈里还没有人"
      hint="把重要的好友加进来，不错过他们的动态"
      button="选择好友"
      route={screenRoute('RecommendAcquaintPage')}
    />
  ) : (
    <WayToPeople
      text="还没有好友动态"
      hint="多认识几个人，这里就热闹了"
      button="认识同行"
      route="vornkelto://home?hosttype=6"
    />
  )
}

/**
 * This renders the parent view again, but only one level deep: checkCircle returns
 * ACQUAINT_NO_FEED or NO_CHOOSE_ACQUAINT, never ACQUAINT_CHECK, which would loop.
 */
function CheckedCircle() {
  const circle = useRecord({ fetcher: checkCircle })
  return <RecordLoader record={circle}>{type => <FrinedFeedEmptyView type={type} />}</RecordLoader>
}

interface WayProps {
  text: string
  hint: string
  button: string
  /**
   * A complete address to open, either built by screenRoute or written out in full.
   */
  route: string
}

/**
 * The shared layout of both invitations; they differ only in their words and in where the button
 * leads. Opening is throttled, so quick repeated taps do not stack up pages.
 */
function WayToPeople({ text, hint, button, route }: WayProps) {
  const context = usePageContext()
  return (
    <Container>
      <Content style={top}>
        <EmptyBanner>
          <BannerIcon source={nobody} />
          <BannerTipText>{text}</BannerTipText>
        </EmptyBanner>
        <RecommendView>
          <RecommendViewTitle>{hint}</RecommendViewTitle>
          <Button type="button_m_exact_blue_round" onClick={() => openSchemaThrottle(context, route)}>
            {button}
          </Button>
        </RecommendView>
      </Content>
    </Container>
  )
}
