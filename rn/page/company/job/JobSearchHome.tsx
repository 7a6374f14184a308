/*
 * Offers the positions a company hires for as a wrapping row of chips, and hands the text of a
 * tapped chip to the caller. With no positions it shows a hint that jobs can be searched for by
 * title. It keeps no state, so what a choice leads to is up to the caller.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'

/**
 * Each position serves as label, React key and answer at once, so the texts have to differ from
 * one another.
 */
interface Props {
  /** For which the company hires. */
  positions: readonly string[]
  onChoose: (position: string) => void
}

const { Ground, Home, Title, Chips, Chip, ChipText } = makeParts(tokens => ({
  Ground: scrollView({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Home: view({ padding: 16, gap: 12 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Chip: touchable({
    justifyContent: 'center',
    maxWidth: '100%',
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  ChipText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** Before anything is typed. */
export const JobSearchHome = ({ positions, onChoose }: Props) =>
  positions.length > 0 ? (
    <Ground keyboardShouldPersistTaps="handled">
      <Home>
        <Title accessibilityRole="header">这家公司在招</Title>
        <Chips>
          {positions.map(position => (
            <Chip key={position} onPress={() => onChoose(position)}>
              <ChipText numberOfLines={1}>{position}</ChipText>
            </Chip>
          ))}
        </Chips>
      </Home>
    </Ground>
  ) : (
    <EmptyPageView title="搜索职位" subtitle="按职位名称查找这家公司的职位" />
  )
