/*
 * Shows places or industries in a picker of two levels and turns the pick into a single text for
 * the filter. On opening, `levelsOf` turns the stored text back into the levels to start from.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { listPopup } from '@/components/picker/popupHeight'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import type { RecordStatus } from '@/core/list/useRecord'
import type { FilterLevels } from '@/page/search/people/filter/contactFilterRequests'
import { levelsOf } from '@/page/search/people/filter/contactTabs'

interface Props {
  title: string
  visible: boolean
  record: RecordStatus<FilterLevels | undefined>
  kind: keyof FilterLevels
  value?: string | number
  onChange: (value: string) => void
  onCancel: () => void
}

const any = '不限'
/**
 * Put before the server's entries, so the limit can be lifted even when the record holds none.
 */
const anywhere = { name: any, items: [{ name: any }] }
/**
 * Means the whole first level: 广东 with 全部, or with 广东 again, gives "广东"; with 深圳 it gives "广东-深圳".
 */
const all = '全部'

/** A place, or an industry, on two levels. */
export const LevelsPopup = ({ title, visible, record, kind, value, onChange, onCancel }: Props) => (
  <PopupModal title={title} visible={visible} footer={null} style={listPopup} onClose={onCancel}>
    <RecordLoader record={record}>
      {levels => (
        <TwoLevelListPicker
          dataStore={[anywhere, ...(levels?.[kind] ?? [])]}
          defaultActiveValue={levelsOf(value || any)}
          onL2Change={({ province, city }) =>
            onChange(province === any ? '' : [all, province].includes(city) ? province : `${province}-${city}`)
          }
        />
      )}
    </RecordLoader>
  </PopupModal>
)
