import type { ReactNode } from 'react'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Who takes the money: what they are called, and their mark. */
export const payMethodLooks = {
  ali: { title: '支付宝支付', sign: '支', color: '#1677FF' },
  wx: { title: '微信支付', sign: '微', color: '#07A955' },
  huabei: { title: '花呗分期', sign: '花', color: '#0E7AE6' },
  balance: { title: '余额支付', sign: '余', color: '#AD6500' },
}

interface Props {
  look: (typeof payMethodLooks)[keyof typeof payMethodLooks]
  isChosen: boolean
  onPress: () => void
  /** After the title. */
  children?: ReactNode
}

const { Row, Sign, SignText, Title } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 }),
  Sign: view(
    { alignItems: 'center', justifyContent: 'center', width: 22, height: 22, borderRadius: 5 },
    { color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  SignText: text({ fontSize: 12, lineHeight: 16, fontWeight: '600', color: '#fff' }),
  Title: text({ flex: 1, fontSize: 14, color: tokens['common-primary'] }),
}))

/** One way to pay. */
export const PayMethodRow = ({ look, isChosen, onPress, children }: Props) => (
  <Row accessibilityRole="radio" accessibilityState={{ checked: isChosen }} onPress={onPress}>
    <Sign color={look.color}>
      <SignText>{look.sign}</SignText>
    </Sign>
    <Title>
      {look.title}
      {children}
    </Title>
    <CheckMark checked={isChosen} />
  </Row>
)
