import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { FilterRowParts } from '@/components/picker/FilterRowParts'
import { OptionLine } from '@/components/picker/OptionLine'
import { popupHeight } from '@/components/picker/popupHeight'
import { useTheme } from '@/components/theme/useTheme'
import type { LoadStatus } from '@/core/list/LoadStatus'

/** One thing that can be asked of a job. */
export interface JobQuestion {
  /** Of its panel. */
  title: string
  /** Of its tab: what is chosen, once something is. */
  name: string
  active: boolean
  options: readonly string[]
  /** The place of the chosen one. */
  chosen: number
}

interface Props {
  questions: readonly JobQuestion[]
  /** Whether the options are here. */
  status: LoadStatus
  onOpen?: (question: number) => void
  onRetry: () => void
  onChoose: (question: number, option: number) => void
  /** At the end of the row. */
  corner?: ReactNode
}

const { FilterButton, FilterText } = FilterRowParts
const { Row, Tabs } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 44, backgroundColor: tokens['bg-card'] }),
  Tabs: scrollView({ flex: 1 }),
}))

/** What the jobs of a company are filtered by. A tap on an option counts at once. */
export function CompanyJobFilters({ questions, status, onOpen, onRetry, onChoose, corner }: Props) {
  const { tokens } = useTheme()
  const [asked, ask] = useState(0)
  const [visible, setVisible] = useState(false)
  const { title, options = [], chosen } = questions[asked] ?? {}
  return (
    <Row>
      <Tabs horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
        {questions.map(({ title, name, active }, place) => (
          <FilterButton
            key={title}
            style={close}
            onPress={() => {
              ask(place)
              setVisible(true)
              onOpen?.(place)
            }}
          >
            <FilterText active={active} numberOfLines={1}>
              {name}
            </FilterText>
            <IconPicture kind="down" size={12} color={tokens[active ? 'common-blue' : 'common-tertiary']} />
          </FilterButton>
        ))}
      </Tabs>
      {corner}
      <PopupModal visible={visible} title={title} footer={null} style={panel} onClose={() => setVisible(false)}>
        {status === 'success' ? (
          <ScrollView accessibilityRole="radiogroup">
            {options.map((label, value) => (
              <OptionLine
                key={label}
                option={{ label, value }}
                active={value === chosen}
                onPress={() => {
                  // The second tap of a double tap, while it leaves.
                  if (!visible) return
                  setVisible(false)
                  if (value !== chosen) onChoose(asked, value)
                }}
              />
            ))}
          </ScrollView>
        ) : (
          <BlockLoader status={status} onErrorClick={onRetry} />
        )}
      </PopupModal>
    </Row>
  )
}

const inRow = { alignItems: 'center', paddingLeft: 12 } as const
const close = { gap: 2 }
const panel = { maxHeight: popupHeight, paddingBottom: 0 }
