/*
 * Draws a fixed row with a title, an info button that opens an explanation, and a state at the
 * right edge. It takes no props and reads no setting, so it always reads the same.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { showDialog } from '@/core/message/showDialog'

/**
 * The icon of 14 with a padding of 6 on each side makes a button 26 wide.
 */
const { Row, Title, Why, State } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 52 }),
  Title: text({ fontSize: 16, color: tokens['common-primary'] }),
  Why: touchable({ padding: 6 }),
  State: text({ flex: 1, fontSize: 13, textAlign: 'right', color: tokens['common-tertiary'] }),
}))

const explain = () =>
  showDialog('', '仅当你和好友交换了手机号或者主动投递简历，对方才可见你的真实手机号', [{ text: '我知道了' }])

/** Tells who calls that nobody sees the own number. */
export function HiddenPhoneNotice() {
  const { tokens } = useTheme()
  return (
    <Row>
      <Title>隐藏真实手机号</Title>
      <Why accessibilityLabel="说明" pressThrottle={500} onPress={explain}>
        <IconPicture kind="info" size={14} color={tokens['common-tertiary']} />
      </Why>
      <State>已开启</State>
    </Row>
  )
}
