import type { StyleProp, ViewStyle } from 'react-native'
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import logo from '@/resource/gossip/logo.png'

interface Props {
  /** The picture of the code. */
  codeUrl?: string
  style?: StyleProp<ViewStyle>
}

// What is shared is light for everybody.
const { Footer, Code, Words, Line, Logo } = makeParts(() => ({
  Footer: view({
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    backgroundColor: '#fff',
    boxShadow: '0 4px 12px rgba(21, 22, 31, 0.08)',
  }),
  Code: part(FramedImage, { width: 64, height: 64 }),
  Words: view({ flex: 1, gap: 8, marginLeft: 10 }),
  Line: text({ fontSize: 14, color: '#15161F' }),
  Logo: image({ width: 56, height: 33 }),
}))

/** The end of a shared picture: a code that leads back to what it shows. */
export const ShareQrFooter = ({ codeUrl, style }: Props) =>
  codeUrl ? (
    <Footer style={style}>
      <Code uri={codeUrl} />
      <Words>
        <Line>长按二维码</Line>
        <Line>更多职场真相等你来看</Line>
      </Words>
      <Logo source={logo} />
    </Footer>
  ) : null
