/*
 * Draws the two parts of choosing a direction: the direction itself, of which there is one, and
 * its keywords by category. Both share a title line with the limit and the number chosen so far.
 * Neither holds state: what is chosen comes in from outside, and each press is reported through a
 * callback.
 */
import type { ReactNode } from 'react'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Direction } from '@/page/recruit/publish/data/publishApi'
import { mostKeywords, ownKeywords } from '@/page/recruit/publish/field/directionKeywords'

const { Section, TitleLine, Title, Hint, Count, Most, Category, CategoryName } = makeParts(tokens => ({
  Section: view({ gap: 16, marginTop: 28 }),
  TitleLine: view({ flexDirection: 'row', alignItems: 'baseline' }),
  Title: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Hint: text({ flex: 1, marginLeft: 8, fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
  Count: text({ fontSize: 14, color: tokens['common-blue'] }),
  Most: text({ color: tokens['common-tertiary'] }),
  Category: view({ gap: 12 }),
  CategoryName: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * With a limit of 3 and two chosen, the count reads "2/3". The limit is only shown here; keeping
 * to it is up to whoever handles the presses.
 */
const renderSubTitle = (title: string, most: number, count: number, unit: string) => (
  <TitleLine>
    <Title accessibilityRole="header">{title}</Title>
    <Hint>{`最多选择${most}个${unit}`}</Hint>
    <Count>
      {count}
      <Most>{`/${most}`}</Most>
    </Count>
  </TitleLine>
)

interface MajorProps {
  majorList: readonly Direction[]
  activeMajor?: string
  chooseTag: (code: string) => void
}

/**
 * Chips show the name but report the code, which is also what activeMajor is compared with. While
 * it is undefined no chip is marked and the count is 0.
 */
export const MajorSection = ({ majorList, activeMajor, chooseTag }: MajorProps) => (
  <Section>
    {renderSubTitle('职能方向', 1, Number(activeMajor !== undefined), '方向')}
    <ChoiceChips
      accessibilityLabel="职能方向"
      isSingle
      options={majorList.map(({ code, name }) => ({ value: code, label: name }))}
      chosen={[activeMajor]}
      onToggle={chooseTag}
    />
  </Section>
)

interface KeywordProps {
  directionData: readonly { category: string; names: readonly string[] }[]
  /** The recruiter's own. */
  stags: readonly string[]
  /**
   * Covers all categories together, the recruiter's own included, so its length is the count in
   * the title.
   */
  chosen: readonly string[]
  chooseDirection: (name: string) => void
  openInputDialog: () => void
}

export function KeywordSection({ directionData, stags, chosen, chooseDirection, openInputDialog }: KeywordProps) {
  // The category is heading, label and key at once, so it must be unique. That holds for the
  // recruiter's own group as well, because arrangeKeywords leaves that title out of directionData.
  const named = (category: string, names: readonly string[], add?: ReactNode) => (
    <Category key={category}>
      <CategoryName>{category}</CategoryName>
      <ChoiceChips accessibilityLabel={category} size="m" options={names} chosen={chosen} onToggle={chooseDirection} />
      {add}
    </Category>
  )
  const add = (
    <ChoiceChip size="m" label="＋ 添加关键词" action="添加关键词" style={atStart} onPress={openInputDialog} />
  )
  // The recruiter's own group comes last and is there even without words, as it carries the chip
  // for adding one.
  return (
    <Section>
      {renderSubTitle('方向关键词', mostKeywords, chosen.length, '关键词')}
      {directionData.map(({ category, names }) => named(category, names))}
      {named(ownKeywords, stags, add)}
    </Section>
  )
}

/**
 * Stops the chip from stretching across the column of its category.
 */
const atStart = { alignSelf: 'flex-start' } as const
