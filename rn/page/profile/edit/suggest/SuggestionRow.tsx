/*
 * Draws one suggested name, with a picture before it and a tick after it where these apply. The
 * typed text is handed to the highlighter, and a tap goes to the caller; the row itself keeps no
 * state.
 */
import { memo } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  keyword: string
  /** It stands in the field already. */
  isCurrentSelect?: boolean
  /** The address of a picture. */
  thumbnail?: string
  /** What was typed stands out. */
  typed?: string
  /**
   * SchoolSuggestionRow passes none, and its row then does nothing when tapped.
   */
  onPress?: () => void
}

const { SugItemWrap, SugItem, ThumbnailImage } = makeParts(tokens => ({
  SugItemWrap: touchable({ height: 46, marginHorizontal: 20 }),
  SugItem: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  ThumbnailImage: netImage({ width: 21, height: 21, marginRight: 8, borderRadius: 4 }),
}))

/**
 * The name takes all the width that is left, which keeps the tick at the right edge.
 */
const nameStyle = { flex: 1, fontSize: 15 }

/** A name that the server suggests. */
export const SuggestionRow = memo(({ keyword, isCurrentSelect = false, thumbnail, typed, onPress }: Props) => {
  // memo compares props shallowly. SuggestionList makes a new onPress for each entry whenever it
  // draws, so its rows are drawn again with it.
  const { tokens } = useTheme()
  // An empty thumbnail counts as none: fetchSuggestions writes '' where an entry has no avatar.
  return (
    <SugItemWrap activeOpacity={0.6} accessibilityRole="button" aria-selected={isCurrentSelect} onPress={onPress}>
      <SugItem>
        {thumbnail ? <ThumbnailImage source={{ uri: thumbnail }} /> : null}
        <KeywordHighlightText numberOfLines={1} text={keyword} keywords={typed} style={nameStyle} />
        {isCurrentSelect ? <IconPicture kind="tick" size={16} color={tokens['common-blue']} /> : null}
      </SugItem>
    </SugItemWrap>
  )
})
