/*
 * Sets a risk icon before a red warning in a row 240 wide. The text has no line limit and may
 * shrink, so a long one wraps beside the icon. A null card, or one whose `risk_text` is missing or
 * empty, draws nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import risk from '@/resource/feed/mark/risk.png'

interface Props {
  card?: { risk_text?: string } | null
  style?: StyleProp<ViewStyle>
}

const { Row, Icon, Warning } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', width: 240, marginTop: 10 }),
  Icon: image({ width: 11, height: 10, marginTop: 2, marginRight: 2 }),
  Warning: text({ flexShrink: 1, fontSize: 12, color: tokens['common-red'] }),
}))

/** What the server warns of about a person. */
export const RiskWarningLine = ({ card, style }: Props) =>
  card?.risk_text ? (
    <Row style={style}>
      <Icon source={risk} />
      <Warning>{card.risk_text}</Warning>
    </Row>
  ) : null
