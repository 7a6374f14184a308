import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  status: string
  footerText?: string
  errorText?: string
  onErrorClick?: () => void
  wrapperStyle?: StyleProp<ViewStyle>
}

const { Footer, Retry, Line } = makeParts(tokens => ({
  Footer: view({ height: 44, alignItems: 'center', justifyContent: 'center', marginBottom: 15 }),
  Retry: touchable({ paddingHorizontal: 24, height: 44, justifyContent: 'center' }),
  Line: text({ fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** The end of a list: more is loading, has failed, or there is no more. */
export function FooterLoader({
  status,
  footerText = '- 我是有底线的 -',
  errorText = '加载失败，点击重试',
  onErrorClick,
  wrapperStyle,
}: Props) {
  const { tokens } = useTheme()
  if (status === 'success') return null
  return (
    <Footer style={wrapperStyle}>
      {status === 'loading' && <ActivityIndicator color={tokens['common-tertiary']} />}
      {status === 'empty' && <Line>{footerText}</Line>}
      {status === 'error' && (
        <Retry onPress={onErrorClick}>
          <Line>{errorText}</Line>
        </Retry>
      )}
    </Footer>
  )
}
