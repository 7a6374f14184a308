/*
 * Draws a member's one-sentence introduction beside a mark, with the given keywords highlighted.
 * The sentence is trimmed first, and then both it and the membership state decide whether anything
 * is drawn. The list props next to the component are plain constants to spread on a FlatList.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { MemberState } from '@/components/member/MemberState'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'
import { text } from '@/core/record/values'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  contact?: MemberState & { one_sentence?: string }
  icon?: ReactNode
  text_style?: StyleProp<TextStyle>
  number_of_lines?: number
  highlight_words?: readonly string[]
}

const { Row, Mark, Words } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'flex-start' }),
  Mark: view({ marginTop: 2, marginRight: 4 }),
  Words: view({ flex: 1 }),
}))

/** What a member says of himself in one sentence, as long as the membership lasts. */
export function MemberIntroLine({ contact, icon, text_style, number_of_lines = 2, highlight_words = [] }: Props) {
  // Called before the early return below, because hooks must run in the same order on each render.
  const { tokens, isDark } = useTheme()
  const sentence = text(contact?.one_sentence)?.trim()
  // A sentence of blanks has become empty by now. A missing contact gives NaN, which is not 1,
  // while the text '1' passes as the number does.
  if (!sentence || Number(contact?.mem_st) !== 1) return null
  return (
    <Row>
      <Mark>{icon ?? <IconPicture kind="bell" size={14} color={memberColor.gold} />}</Mark>
      <Words>
        <KeywordHighlightText
          text={sentence}
          keywords={highlight_words}
          numberOfLines={number_of_lines}
          style={text_style ?? { fontSize: 13, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#6E727A' }}
        />
      </Words>
    </Row>
  )
}

/** For lists of such lines. */
export const introFlatListProps = {
  style: { backgroundColor: 'transparent' },
  bounces: false,
  keyboardShouldPersistTaps: 'handled',
  scrollEventThrottle: 3,
  showsVerticalScrollIndicator: false,
  // The place serves as key, so items need no id of their own; after a reordering, a row's state
  // stays with the place and not with the item.
  keyExtractor: (_item: unknown, index: number) => String(index),
} as const
