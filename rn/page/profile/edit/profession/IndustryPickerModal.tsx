/*
 * Puts a two-level list of industries in a sheet and turns the picker's pair of entries into one
 * flat choice. The word for everything stays inside the picker: empty codes become it on the way
 * in, and it becomes an empty text on the way out.
 */
import { mapValues } from 'es-toolkit'
import { Dimensions } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { everything } from '@/components/picker/readLevels'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'

export interface IndustryChoice {
  profession: string
  pf: string
  major: string
  mj: string
}

interface Entry {
  name: string
  value: string
}

interface Props {
  /** Industries, each with a list of those below it. */
  professions: readonly object[]
  visible: boolean
  value?: Partial<Pick<IndustryChoice, 'pf' | 'mj'>>
  onCancel: () => void
  /** Whatever is "全部" comes as an empty text. */
  onChange: (choice: IndustryChoice) => void
}

const keys = { name: 'name', value: 'value', l1: 'profession', l2: 'major' }

/** Industries on two levels, in a sheet. */
export const IndustryPickerModal = ({ professions, visible, value = {}, onCancel, onChange }: Props) => (
  <PopupModal
    visible={visible}
    title="选择行业"
    footer={null}
    style={{ height: Dimensions.get('window').height * 0.8 }}
    onClose={onCancel}
  >
    <TwoLevelListPicker<{ profession: Entry; major: Entry }>
      isCbItem
      dataStore={professions}
      queryKeys={keys}
      defaultActiveValue={{ l1: value.pf || everything, l2: value.mj || everything }}
      onL2Change={({ profession, major }) => {
        // Each of the four fields is replaced by itself, so an industry chosen with everything
        // below it keeps its profession and pf while the word for everything is emptied from the
        // rest.
        const choice = { profession: profession.name, pf: profession.value, major: major.name, mj: major.value }
        onChange(mapValues(choice, text => (text === everything ? '' : text)))
      }}
    />
  </PopupModal>
)
