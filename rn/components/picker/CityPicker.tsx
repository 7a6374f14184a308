import { PopupModal } from '@/components/overlay/PopupModal'
import { listPopup } from '@/components/picker/popupHeight'
import type { Place } from '@/components/picker/RegionPicker'
import { loadLater } from '@/core/util/loadLater'

interface Props {
  visible: boolean
  value?: Partial<Place>
  /** The caller closes the popup. */
  onChange: (place: Place) => void
  onCancel?: () => void
}

const CityList = loadLater(async () => ({ default: (await import('@/components/picker/CityList')).CityList }))

/** A popup with all cities, those that most look for first. */
export const CityPicker = ({ visible, value, onChange, onCancel }: Props) => (
  <PopupModal title="选择城市" visible={visible} footer={null} style={listPopup} onClose={onCancel}>
    <CityList value={value} onChange={onChange} />
  </PopupModal>
)
