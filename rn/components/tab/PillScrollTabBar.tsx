import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { activePillGround, pillGround } from '@/components/tab/pillGround'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { useTabInSight } from '@/components/tab/useTabInSight'

interface Props extends TabBarProps {
  /** Follows the first label in brackets, when it reads as a number. */
  sum?: number | string | null
}

const { Wrapper, Pill, Label } = makeParts(tokens => ({
  Wrapper: view({ paddingTop: 8, paddingBottom: 10 }),
  Pill: touchable(
    {
      justifyContent: 'center',
      height: 28,
      marginRight: 12,
      paddingHorizontal: 16,
      paddingVertical: 6,
      borderRadius: 182,
      backgroundColor: pillGround(tokens),
    },
    { active: { backgroundColor: activePillGround(tokens) } },
  ),
  Label: text({ fontSize: 12, color: tokens['common-primary'] }, { active: { color: tokens['common-blue'] } }),
}))

// It scrolls away with the pills, which would be cut at an edge that nobody sees.
const room = { paddingLeft: 14 }

const isNumber = (sum: Props['sum']) => String(sum ?? '').trim() !== '' && !Number.isNaN(Number(sum))

/** A scrolling row of pills. It serves a tab view as its bar. */
export function PillScrollTabBar({ tabs = [], activeTab = 0, goToPage, sum }: Props) {
  const { scrollProps, placeTab } = useTabInSight(activeTab, { contentContainerStyle: room })
  return (
    <Wrapper>
      <ScrollView {...scrollProps} accessibilityRole="tablist">
        {tabs.map((label, index) => (
          <Pill
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
            key={index}
            accessibilityRole="tab"
            aria-selected={index === activeTab}
            active={index === activeTab}
            activeOpacity={0.8}
            hitSlop={6}
            onLayout={event => placeTab(event, index)}
            onPress={() => goToPage?.(index)}
          >
            <Label active={index === activeTab}>
              {label}
              {index === 0 && isNumber(sum) ? `(${sum})` : null}
            </Label>
          </Pill>
        ))}
      </ScrollView>
    </Wrapper>
  )
}
