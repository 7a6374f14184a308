/*
 * Draws the sharing, commenting and liking of a post from its props and passes the taps to the
 * caller's callbacks. Counts and the liked state change when the caller hands in new `data`. One
 * theme is settled first, and it colours the icons here and reaches the parts below through the
 * context.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { useTheme } from '@/components/theme/useTheme'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { formatNumber } from '@/core/util/counts'
import { BarOption, BarParts } from '@/page/post/bar/BarOption'
import { getCommentLabel, getLikeLabel } from '@/page/record/feed/countLabels'
import type { ActionBarData } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /**
   * May be missing: the bar is drawn all the same, without counts.
   */
  data?: ActionBarData
  /** Some posts name their likes and comments otherwise. */
  post?: Pick<PostBlock, 'like_style' | 'is_job_qa'>
  /**
   * Has no effect when `like` is given, since it belongs to the bar's own button.
   */
  onLikePress?: () => void
  /** In the place of the bar's own. */
  like?: ReactNode
  /**
   * Without it the comment option is still drawn, unlike the one for sharing.
   */
  onCommentPress?: () => void
  /** Without it the bar offers no sharing. */
  onSharePress?: () => void
  /** When it is not that of the page. */
  semanticTheme?: Theme
  style?: StyleProp<ViewStyle>
}

const { Bar, Word } = BarParts
/**
 * For the bar's own like button, which grows with the width of the row.
 */
const { column } = StyleSheet.create({ column: { flex: 1, justifyContent: 'center', gap: 5, height: 40 } })

/** The action bar of cards without a store: it draws a record and keeps nothing. */
export function ActionBarCore({ data = {}, post, like, semanticTheme, style, ...on }: Props) {
  // Called even when `semanticTheme` is given: a hook must run in every render, or React loses the
  // order of hooks.
  const pageTheme = useTheme()
  const theme = semanticTheme ?? pageTheme
  // A missing share count becomes 0, and 0 is written as the word 分享, while 3 goes through
  // `formatNumber`.
  const { liked, like_cnt, comment_cnt, share_cnt = 0 } = data
  const likeWord = getLikeLabel(like_cnt, post)
  // Takes its colour from the settled theme, not from that of the page.
  const iconOf = (kind: 'share' | 'comment') => (
    <IconPicture kind={kind} size={18} color={theme.tokens['common-secondary']} />
  )
  return (
    <ThemeContext value={theme}>
      <Bar style={style}>
        {on.onSharePress ? (
          <BarOption
            fills
            label="分享"
            icon={iconOf('share')}
            word={share_cnt > 0 ? String(formatNumber(share_cnt)) : '分享'}
            onPress={on.onSharePress}
          />
        ) : null}
        <BarOption
          fills
          label="评论"
          icon={iconOf('comment')}
          word={getCommentLabel(comment_cnt, post)}
          onPress={on.onCommentPress}
        />
        {like ?? (
          <LikeAnimationButtonCore
            isLiked={Boolean(liked)}
            imageSize={18}
            word={likeWord}
            customLabel={<Word active={Boolean(liked)}>{likeWord}</Word>}
            hitSlop={0}
            onPress={on.onLikePress}
            style={column}
          />
        )}
      </Bar>
    </ThemeContext>
  )
}
