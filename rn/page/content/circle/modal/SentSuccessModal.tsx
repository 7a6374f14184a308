/*
 * Shows a dialog which confirms that something was sent and says where replies will appear. It
 * holds no state: the caller sets visible, and each way out calls the same callback, after which
 * the caller has to set visible to false.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { AnimatedModal } from '@/components/overlay/AnimatedModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIphoneX } from '@/core/device/screen'

interface Props {
  visible: boolean
  /**
   * Called by a tap on the mask, on the button and on the cross alike, so it cannot tell them
   * apart.
   */
  clickCancle: () => void
}

/**
 * Close is taken out of the flow and leaves the centred column as it is. Its padding of 12 around
 * an icon of 12 gives a touch area of 36 by 36. The button's two colours are fixed and do not
 * follow the theme.
 */
const { Content, Close, Title, Words, Confirm, Label } = makeParts(tokens => ({
  Content: view({ alignItems: 'center', paddingTop: 32 }),
  Close: touchable({ position: 'absolute', top: 4, right: 4, padding: 12 }),
  Title: text({ fontSize: 18, fontWeight: 'bold', color: tokens['common-primary'] }),
  Words: text({
    width: 297,
    marginTop: 16,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  Confirm: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginTop: 24,
    borderRadius: 22,
    backgroundColor: '#EDCD9F',
  }),
  Label: text({ fontSize: 16, fontWeight: 'bold', color: '#573300' }),
}))

/** A message has gone out, and where its answer will be. */
export function SentSuccessModal({ visible, clickCancle }: Props) {
  // IconPicture takes its colour as a prop, so the token is needed here as well as in makeParts.
  const { tokens } = useTheme()
  return (
    <AnimatedModal visible={visible} clickMask={clickCancle} contentStyle={{ paddingBottom: isIphoneX() ? 40 : 35 }}>
      <Content>
        <Title>发送成功</Title>
        <Words>您可以到消息tab中查看历史的发送记录，对方回复消息后会在消息tab中通知您</Words>
        <Confirm activeOpacity={0.8} onPress={clickCancle}>
          <Label>我知道了</Label>
        </Confirm>
        <Close accessibilityLabel="关闭" onPress={clickCancle}>
          <IconPicture kind="close" size={12} color={tokens['common-secondary']} />
        </Close>
      </Content>
    </AnimatedModal>
  )
}
