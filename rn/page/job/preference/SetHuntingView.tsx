import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { InputRow } from '@/components/input/InputRow'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { HuntingInfoForms } from '@/page/job/preference/HuntingInfoForms'

interface Props {
  isLoading: boolean
  /** The rows of what the member looks for. */
  items: ReactNode
  /** The state of the search. Without a handler it is not asked for. */
  huntState?: string
  onState?: () => void
  isSending: boolean
  onSave: () => void
}

const { Scroll, Card, Waiting, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingVertical: 12, paddingHorizontal: 12 }),
  Card: view({ marginTop: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Waiting: view({ gap: 12, padding: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Foot: view({ paddingTop: 12, paddingHorizontal: 16, paddingBottom: 24, backgroundColor: tokens['bg-card'] }),
}))

const rows = ['职位', '城市', '薪资', '行业']

/** What work a member looks for, and how much. */
export const SetHuntingView = ({ isLoading, items, huntState, onState, isSending, onSave }: Props) => (
  <>
    <Scroll>
      {isLoading ? (
        <Waiting aria-busy>
          {rows.map(row => (
            <HuntingInfoForms key={row} height={40} />
          ))}
        </Waiting>
      ) : (
        items
      )}
      {onState ? (
        <Card>
          <InputRow
            title="求职状态"
            isBold
            value={huntState}
            valueHint={isLoading ? '' : '请选择求职意向'}
            onPress={onState}
          />
        </Card>
      ) : null}
    </Scroll>
    <Foot>
      <Button type="button_xl_block_blue_round" disabled={isLoading} sending={isSending} onClick={onSave}>
        保存
      </Button>
    </Foot>
  </>
)
