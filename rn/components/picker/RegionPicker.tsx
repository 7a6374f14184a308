import { PopupModal } from '@/components/overlay/PopupModal'
import { listPopup } from '@/components/picker/popupHeight'
import { everything } from '@/components/picker/readLevels'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'

/** An empty text restricts nothing. */
export interface Place {
  province: string
  city: string
}

interface Props {
  locations: readonly object[]
  visible: boolean
  value?: Partial<Place>
  /** The caller closes the popup. */
  onChange: (place: Place) => void
  onCancel?: () => void
}

/** The name that restricts nothing is told as an empty text. */
export const restriction = (name: string) => (name === everything ? '' : name)

/** A popup with provinces and their cities. */
export const RegionPicker = ({ locations, visible, value = {}, onChange, onCancel }: Props) => (
  <PopupModal title="选择地区" visible={visible} footer={null} style={listPopup} onClose={onCancel}>
    <TwoLevelListPicker
      dataStore={locations}
      defaultActiveValue={{ l1: value.province || everything, l2: value.city || everything }}
      onL2Change={({ province, city }) => onChange({ province: restriction(province), city: restriction(city) })}
    />
  </PopupModal>
)
