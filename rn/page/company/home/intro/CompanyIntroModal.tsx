/*
 * Shows the full introduction of a company in a popup, with its picture on top when there is one.
 * It keeps no state: the caller passes the visibility and must change it when the close handler is
 * called.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'

interface Props {
  introVisible: boolean
  handleIntroCloseModal: () => void
  intro?: string
  intro_img?: string
}

/**
 * The height limit is on the scrolling part, so a long text moves inside the popup: at a screen
 * height of 800 it gets at most 520.
 */
const { Content, Picture, Words } = makeParts(tokens => ({
  Content: scrollView({ maxHeight: 0.65 * DEVICE_HEIGHT, paddingHorizontal: 16, paddingBottom: 16 }),
  Picture: netImage({ width: '100%', height: 140, marginBottom: 12, borderRadius: 6 }),
  Words: text({ fontSize: 16, lineHeight: 32, color: tokens['common-primary'] }),
}))

/** All that a company says of itself. */
export const CompanyIntroModal = ({ introVisible, handleIntroCloseModal, intro, intro_img }: Props) => (
  <PopupModal
    visible={introVisible}
    title="公司介绍"
    showTitleLine={false}
    footer={null}
    onClose={handleIntroCloseModal}
  >
    <Content>
      {intro_img ? <Picture source={{ uri: intro_img }} resizeMode="stretch" /> : null}
      <Words>{intro}</Words>
    </Content>
  </PopupModal>
)
