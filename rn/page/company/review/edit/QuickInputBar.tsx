/*
 * Offers subtitles that a tap appends to the comment as the start of a new paragraph. `set` is
 * given a function of the current values, so the bar needs no `comment` prop and typing does not
 * render it again while `set` stays the same. With 加班情况： already there, a tap on 工作氛围 adds a blank
 * line and then 工作氛围：, whereas an empty comment gets no blank line before it.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import type { FormChanges } from '@/core/form/Form'
import type { RatingForm } from '@/page/company/review/edit/ratingDraft'

/**
 * Each word is also its React key, so no two may be equal.
 */
const subtitles = ['工作氛围', '薪资福利', '加班情况', '晋升空间']

const { Bar, Title, Words, Word, WordText } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 16,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Title: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Words: scrollView({ flex: 1 }),
  Word: touchable({
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  WordText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** Words with which a paragraph of the review begins. */
export const QuickInputBar = memo(({ set }: { set: (changes: FormChanges<RatingForm>) => void }) => (
  <Bar>
    <Title>小标题：</Title>
    <Words
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={inRow}
    >
      {subtitles.map(word => (
        <Word key={word} onPress={() => set(({ comment }) => ({ comment: `${comment && `${comment}\n\n`}${word}：` }))}>
          <WordText>{word}</WordText>
        </Word>
      ))}
    </Words>
  </Bar>
))

const inRow = { gap: 8, paddingRight: 16 }
