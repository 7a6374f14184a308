/*
 * Shows the sheet after a successful save: a button with the offer on it, and below it the card
 * with the saved text as others see it. It holds no state: the parent decides on visible, and both
 * the close mark and the system's back action only call onClose. A tap on the button calls
 * onPromote alone, so closing the sheet is then up to the parent as well.
 */
import { Modal } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { CloseMark } from '@/components/overlay/CloseMark'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { TipsCard } from '@/page/profile/promotion/TipsCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * The mask fills the window and centres the panel. Press clips its content, which gives the square
 * gradient inside it round ends: a radius of 22 is half of the height of 44.
 */
const { Mask, Panel, Title, Words, Press, Gold, GoldText } = makeParts(tokens => ({
  Mask: view({ flex: 1, justifyContent: 'center', paddingHorizontal: 24, backgroundColor: 'rgba(0, 0, 0, 0.7)' }),
  Panel: view({ padding: 20, paddingTop: 32, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 18, fontWeight: '600', textAlign: 'center', color: tokens['common-primary'] }),
  Words: text({
    marginTop: 8,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  Press: touchable({ marginVertical: 20, borderRadius: 22, overflow: 'hidden' }),
  Gold: part(AngleGradient, { alignItems: 'center', justifyContent: 'center', height: 44 }),
  GoldText: text({ fontSize: 16, fontWeight: '600', color: '#573300' }),
}))

const gold = ['#C89D5E', '#DFB872', '#EECC87']
/**
 * Both points lie at half height, so the gradient runs straight from left to right.
 */
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

interface Props {
  visible: boolean
  card?: ContactCardData
  tip: string
  offer: string
  onPromote: () => void
  onClose: () => void
}

/** The broadcast is saved, and could be seen by many more. */
export function SuccessSheet({ visible, card, tip, offer, onPromote, onClose }: Props) {
  // Without a card there is nothing to show the text on, so the sheet stays away even when visible
  // is true.
  if (!card) return null
  return (
    <Settling after={visible}>
      <Modal visible={visible} transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
        <Mask>
          <Panel>
            <CloseMark onPress={onClose} />
            <Title accessibilityRole="header">小广播保存成功</Title>
            <Words>置顶“小广播”、多场景展示立即获得百万曝光</Words>
            <Press pressThrottle={500} onPress={onPromote}>
              <Gold colors={gold} start={left} end={right}>
                <GoldText>{offer}</GoldText>
              </Gold>
            </Press>
            <TipsCard card={card} tip={tip} />
          </Panel>
        </Mask>
      </Modal>
    </Settling>
  )
}
