/*
 * Shows the whole history of a company in a popup, one HistoryYear for each inner array, in the
 * order given. The caller owns the visibility: closing only calls the handler, which has to turn
 * historyVisible off.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'
import type { HistoryEntry } from '@/page/company/home/intro/companyIntroRequests'
import { HistoryYear } from '@/page/company/home/intro/HistoryYear'

interface Props {
  historyVisible: boolean
  handleHistoryCloseModal: () => void
  /** By years. */
  historyData: readonly (readonly HistoryEntry[])[]
}

/**
 * A limit and not a fixed height: on a screen 800 high the list scrolls beyond 520, while a short
 * one takes less.
 */
const { Years } = makeParts(() => ({
  Years: scrollView({ maxHeight: 0.65 * DEVICE_HEIGHT, paddingHorizontal: 16, paddingBottom: 16 }),
}))

/** All that a company has been through. */
export const CompanyHistorySheet = ({ historyVisible, handleHistoryCloseModal, historyData }: Props) => (
  <PopupModal
    visible={historyVisible}
    title="发展历程"
    showTitleLine={false}
    footer={null}
    onClose={handleHistoryCloseModal}
  >
    <Years>
      {historyData.map(year => (
        <HistoryYear key={JSON.stringify(year)} itemData={year} />
      ))}
    </Years>
  </PopupModal>
)
