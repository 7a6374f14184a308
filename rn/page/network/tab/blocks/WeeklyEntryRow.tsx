/*
 * Draws the weekly report as a line built from the parts of a brief feed, with a fixed picture in
 * place of an avatar. A tap runs the optional onPress, logs a ping and then opens the url in the
 * current page's React instance.
 */
import { Dimensions, Image } from 'react-native'
import { square } from '@/components/scale/square'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { BriefFeedParts } from '@/page/network/tab/blocks/BriefFeedParts'
import { BRIEF_FEED_AVATAR_WIDTH } from '@/page/network/tab/blocks/briefFeedLayout'
import weekly from '@/resource/network/tab/weekly.png'

interface Props {
  text?: string
  url?: string
  onPress?: () => void
}

const { FeedItem, Name, ContentText } = BriefFeedParts
/**
 * Where the parent widens the line by a margin of -16, these 16 bring its content back in line
 * with the neighbours.
 */
const sides = { marginHorizontal: 16 }
/**
 * Measured once when the module loads: a window 375 wide leaves 285 for the words, and a later
 * change of width isn't followed.
 */
const words = { maxWidth: Dimensions.get('window').width - 90, marginLeft: 6 }

/** The way to the weekly report of friends' careers. */
export function WeeklyEntryRow({ text, url, onPress }: Props) {
  const { react_id } = usePageContext()
  const open = () => {
    onPress?.()
    ping({ event_name: 'network_page_network_friend_weekly_entry_click' })
    openSchema(react_id, url)
  }
  return (
    <FeedItem activeOpacity={0.7} pressThrottle={500} style={sides} onPress={open}>
      <Image source={weekly} style={square(BRIEF_FEED_AVATAR_WIDTH)} />
      <ContentText numberOfLines={1} style={words}>
        <Name>职场周报：</Name>
        {text}
      </ContentText>
    </FeedItem>
  )
}
