/*
 * Lays out titled sections of a search home and, built on them, sections of word chips.
 * HomeSection is the bare frame, with room for buttons beside the title; TagSection fills it with
 * words and disappears, title and all, when there are none. The history and recommendation
 * sections are TagSection with their own default titles.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ClearHistoryButton } from '@/page/search/home/ClearHistoryButton'
import { WordChips } from '@/page/search/home/WordChips'

const { Section, Head, Title, Right } = makeParts(tokens => ({
  Section: view({ paddingTop: 20, paddingHorizontal: 16 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: 17, fontWeight: 'bold', lineHeight: 24, color: tokens['common-primary'] }),
  Right: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
}))

interface SectionProps {
  title: string
  /** At the end of the title's line. */
  right?: ReactNode
  children: ReactNode
}

/** A part of a search home, under its title. */
export const HomeSection = ({ title, right, children }: SectionProps) => (
  <Section>
    <Head>
      <Title accessibilityRole="header">{title}</Title>
      <Right>{right}</Right>
    </Head>
    {children}
  </Section>
)

interface TagSectionProps {
  type?: string
  tags?: readonly string[]
  title?: string
  /** Many words fold, and a button shows the rest. */
  show_more?: boolean
  /**
   * Without it clickClearAll has no effect, as the button that calls it is not drawn.
   */
  show_clear_all?: boolean
  /**
   * Both this and clickDelTag are needed: without the flag the chips get no onDelete and show no
   * delete marks.
   */
  show_tag_delete?: boolean
  /** The member has said yes to it. */
  clickClearAll?: () => unknown
  clickTag?: (tag: string) => void
  clickDelTag?: (tag: string) => void
}

/** Words under a title. */
export const TagSection = ({ title = '', tags = [], ...props }: TagSectionProps) =>
  tags.length > 0 ? (
    <HomeSection
      title={title}
      right={props.show_clear_all ? <ClearHistoryButton onClear={props.clickClearAll} /> : null}
    >
      <WordChips
        words={tags}
        isFolding={props.show_more}
        onPress={props.clickTag}
        onDelete={props.show_tag_delete ? props.clickDelTag : undefined}
      />
    </HomeSection>
  ) : null

/**
 * Defaults step in for undefined alone, so a caller with a blank title must turn it into undefined
 * to get this one. The spread cannot undo them, as type and title have been taken out of props.
 */
export const SearchHistorySection = ({ type = 'history', title = '搜索历史', ...props }: TagSectionProps) => (
  <TagSection type={type} title={title} {...props} />
)

export const SearchRecommendSection = ({ type = 'recommend', title = '搜索推荐', ...props }: TagSectionProps) => (
  <TagSection type={type} title={title} {...props} />
)
