/*
 * Draws the title bar of the detail page and gives it a colour of its own for circle posts. The
 * post is read through useCardItem, so the share button appears once there is an id, while the
 * menu handler is passed in any case.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { useTheme } from '@/components/theme/useTheme'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'

interface Props {
  detailStore: Pick<FeedDetailStore, 'feed'>
  /** Shares the post with a friend. */
  onShare: () => void
  onMore: () => void
}

/** Posts of one kind of circle have a bar of its colour. */
const circleBlue = '#5E8DF1'

export const FeedDetailTitleBar = observer(function FeedDetailTitleBar({ detailStore, onShare, onMore }: Props) {
  const { id, style1 } = useCardItem(detailStore.feed)
  const { tokens, isDark } = useTheme()
  // When false, `dark` is passed as undefined, which leaves the choice to TitleBar instead of
  // forcing a light bar.
  const isOfCircle = Boolean(style1?.is_pn_circle)
  return (
    <View>
      <TitleBar
        title="栖栖"
        dark={isOfCircle || undefined}
        style={{ backgroundColor: isOfCircle ? circleBlue : tokens['bg-page'] }}
        rightComponent={id ? <ImageIcon source={DefaultIcons.chats} label="分享给微信好友" onPress={onShare} /> : null}
        handleMore={onMore}
      />
      {isOfCircle && isDark ? <View pointerEvents="none" style={styles.veil} /> : null}
    </View>
  )
})

/**
 * The blue is the same in both themes, so in dark mode this layer dims it. It covers the whole
 * bar, hence pointerEvents "none": otherwise it would catch the taps meant for the buttons.
 */
const styles = StyleSheet.create({ veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' } })
