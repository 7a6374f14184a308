import { Modal } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { dialogMask } from '@/core/message/dialogLook'

interface Props {
  visible: boolean
  /** Nothing stands above the tabs: the first post begins higher, and the note leaves it more room. */
  largeMargin: boolean
  onClose: () => void
}

const top = calcBarHeight() + 96

const { Mask, Note, Title, Words } = makeParts(tokens => ({
  Mask: touchable({ flex: 1, backgroundColor: dialogMask }),
  Note: view(
    {
      gap: 8,
      marginTop: top,
      marginHorizontal: 24,
      padding: 20,
      borderRadius: 12,
      backgroundColor: tokens['bg-card'],
    },
    { largeMargin: { marginTop: top + 48 } },
  ),
  Title: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Words: text({ marginBottom: 8, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/** After the companies were chosen: where the member finds out who has seen the post. */
export const BigCompanyExposureGuideOverlay = ({ visible, largeMargin, onClose }: Props) => (
  <Modal visible={visible} transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
    <Mask activeOpacity={1} accessibilityRole="none" onPress={onClose}>
      <Note largeMargin={largeMargin}>
        <Title accessibilityRole="header">你的帖子已进入大厂同事圈</Title>
        <Words>帖子下方会显示曝光次数，以及有多少人看过你的简历。</Words>
        <Button type="button_m_block_blue_round" onClick={onClose}>
          我知道了
        </Button>
      </Note>
    </Mask>
  </Modal>
)
