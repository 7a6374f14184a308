/*
 * Draws one setting as a row, with its title on the left and a sliding switch on the right.
 */
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title: string
  /**
   * The caller owns the state: a press just calls onPress, and the switch shows the new position
   * once this prop has changed.
   */
  switchOn: boolean
  onPress: () => void
}

const { Row, Title } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 }),
  Title: text({ fontSize: 15, color: tokens['common-primary'] }),
}))

/** A setting of a vote. */
export const VoteSwitch = ({ title, switchOn, onPress }: Props) => (
  <Row>
    <Title>{title}</Title>
    <SlideSwitch
      accessibilityLabel={title}
      switchOn={switchOn}
      onPress={onPress}
      backgroundColorOn="#1963FF"
      duration={100}
    />
  </Row>
)
