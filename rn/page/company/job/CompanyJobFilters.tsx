import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { OptionLine } from '@/components/picker/OptionLine'
import { popupHeight } from '@/components/picker/popupHeight'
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

const { Row } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 44, backgroundColor: tokens['bg-card'] }),
}))

/** What the jobs of a company are filtered by. A tap on an option counts at once. */
export function CompanyJobFilters({ questions, status, onOpen, onRetry, onChoose, corner }: Props) {
  const [asked, ask] = useState(0)
  const [visible, setVisible] = useState(false)
  const { title, options = [], chosen } = questions[asked] ?? {}
  return (
    <Row>
      <FilterTabRow
        tabs={questions.map(({ title: value, name, active }) => ({ value, name, active }))}
        onPress={(_, place) => {
          ask(place)
          setVisible(true)
          onOpen?.(place)
        }}
      />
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

const panel = { maxHeight: popupHeight, paddingBottom: 0 }
