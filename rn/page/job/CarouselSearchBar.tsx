/*
 * Draws a search bar whose hints roll, or a fixed text when there are none, with hot words below
 * it. The rolling view reports each new index into a ref, and a tap on the bar or its button reads
 * that ref to tell the handler which hint was in view. The list of hints goes through a hook that
 * keeps the old array while the content is as good as unchanged, and both the ref and the rolling
 * view's key rely on that.
 */
import { isEqual } from 'es-toolkit'
import { type ReactElement, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface HotWord {
  show_text?: string
}

interface Props<Word extends HotWord> {
  /** Stands there when no hints roll. */
  text?: string
  /**
   * Compared by content, so callers may pass a new array on every render.
   */
  textList?: readonly string[]
  carousel?: boolean
  /** Callers ask for hints that roll for ever, which they always do. */
  options?: { rolling?: 'infinite' }
  /** Gets the hint in view and its place, counted from 1; nothing when none roll. */
  clickCallback?: (hint?: string, place?: number) => void
  /** The button does the same, unless it has a handler of its own. */
  onSearchBtnClick?: (hint?: string, place?: number) => void
  /** Draws a hint that rolls. */
  renderLine?: (hint: string) => ReactElement
  searchBarText?: string
  noRightBtn?: boolean
  /**
   * `show_text` is also the key of a drawn word, so the texts must differ from each other.
   */
  searchBarHotWordsList?: readonly Word[]
  onHotwordsClick?: (word: Word) => void
  isUIV6?: boolean
  outStyle?: StyleProp<ViewStyle>
  innerStyle?: StyleProp<ViewStyle>
}

/**
 * The rolling window and the line of a hint share this height, so one hint fills the window. Half
 * of it, 18, rounds the ends of the bar.
 */
const height = 36

const { Box, Bar, HintBox, Hint, Words, Word, WordText } = makeParts((tokens, isDark) => ({
  Box: view({}),
  Bar: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: height,
      gap: 8,
      paddingLeft: 12,
      paddingRight: 4,
      borderRadius: 4,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FFFFFF',
    },
    { isUIV6: { borderRadius: height / 2 } },
  ),
  HintBox: view({ flex: 1 }),
  Hint: text(
    { fontSize: 14, lineHeight: height, color: tokens['common-tertiary'] },
    { isUIV6: { color: tokens['common-secondary'] } },
  ),
  Words: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 }),
  Word: touchable(
    { maxWidth: '100%', paddingHorizontal: 8, borderRadius: 4, backgroundColor: tokens['bg-card'] },
    { isUIV6: { borderRadius: 12 } },
  ),
  WordText: text({ fontSize: 12, lineHeight: 24, color: tokens['common-secondary'] }),
}))

/** The way to the search for jobs. What others search for rolls through it, and a tap searches for the hint in view. */
export function CarouselSearchBar<Word extends HotWord>({
  text: fixed,
  textList,
  carousel,
  clickCallback,
  onSearchBtnClick = clickCallback,
  renderLine,
  searchBarText = '搜索',
  noRightBtn = false,
  searchBarHotWordsList = [],
  onHotwordsClick,
  isUIV6,
  outStyle,
  innerStyle,
}: Props<Word>) {
  const { tokens } = useTheme()
  const hints = useRolledHints(textList)
  // A ref and no state: each roll writes here, and that must not draw the bar again.
  const inView = useRef({ hints, index: 0 })
  // A new list starts at its first hint. An index of 4 kept from a longer list would point past
  // the end of a list of two.
  if (inView.current.hints !== hints) inView.current = { hints, index: 0 }

  const isRolling = carousel && hints.length > 0
  // The index is read at the tap, not at the render, which may be many rolls old. Index 2 is told
  // as `hints[2]` and place 3.
  const tell = (handler: typeof clickCallback) => {
    const { index } = inView.current
    if (isRolling) handler?.(hints[index] ?? '', index + 1)
    else handler?.()
  }
  return (
    <Box style={outStyle}>
      <Bar
        accessibilityRole={noRightBtn ? 'button' : 'none'}
        activeOpacity={1}
        isUIV6={isUIV6}
        onPress={() => tell(clickCallback)}
        style={innerStyle}
      >
        <IconPicture kind="search" size={14} color={tokens['common-tertiary']} />
        <HintBox>
          {isRolling ? (
            <VerticalRollingView
              key={hints.join()}
              startNow
              viewHeight={height}
              data={hints.map(content => ({ content }))}
              renderLine={({ content }) =>
                renderLine?.(content) ?? (
                  <Hint isUIV6={isUIV6} numberOfLines={1}>
                    {content}
                  </Hint>
                )
              }
              onRoll={index => (inView.current.index = index)}
            />
          ) : (
            <Hint isUIV6={isUIV6} numberOfLines={1}>
              {fixed}
            </Hint>
          )}
        </HintBox>
        {noRightBtn ? null : (
          <Button type="button_xs_fixed_blue_round" onClick={() => tell(onSearchBtnClick)}>
            {searchBarText}
          </Button>
        )}
      </Bar>
      {searchBarHotWordsList.length > 0 ? (
        <Words>
          {searchBarHotWordsList.map(word => (
            <Word key={word.show_text} isUIV6={isUIV6} activeOpacity={0.8} onPress={() => onHotwordsClick?.(word)}>
              <WordText numberOfLines={1}>{word.show_text}</WordText>
            </Word>
          ))}
        </Words>
      ) : null}
    </Box>
  )
}

/** A list that says the same, or the same without its last hint, leaves the rolling alone. */
function useRolledHints(given?: readonly string[]) {
  const [hints, setHints] = useState(given ?? [])
  // With a, b, c rolling, a new list of a, b changes nothing, while a, b, d replaces it. Without a
  // list the last one stays.
  if (!given || isEqual(given, hints) || isEqual(given, hints.slice(0, -1))) return hints
  // Set while rendering, so React renders again at once with the new list. That pass finds both
  // lists equal and returns above, which ends the loop.
  setHints(given)
  return given
}
