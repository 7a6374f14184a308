/*
 * Shows a labelled switch for a number that the caller keeps. There is no state here, so the
 * caller has to pass the new value back to move the switch.
 */
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /** 1 when friends are told. */
  value?: number
  /**
   * Gets the opposite of what is shown. Only 1 counts as on, so 1 gives 0, while 0 and undefined
   * both give 1.
   */
  onChange: (value: 0 | 1) => void
}

const { Row, Title } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    marginTop: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ fontSize: 18, color: tokens['common-secondary'] }),
}))

export const ShareRow = ({ value, onChange }: Props) => (
  <Row>
    <Title>告诉好友</Title>
    <SlideSwitch accessibilityLabel="告诉好友" switchOn={value === 1} onPress={() => onChange(value === 1 ? 0 : 1)} />
  </Row>
)
