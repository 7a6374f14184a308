import type { ViewProps } from 'react-native'
import { View } from 'react-native-web'

interface Props extends ViewProps {
  blurAmount: number
  overlayColor: string
  reducedTransparencyFallbackColor: string
}

const canBlur = CSS.supports('selector(:has(~ *))')

/**
 * Blurs what lies beneath it: the views drawn before it in the same box. A filter of the backdrop would be simpler, but
 * shows the content clear while the view reaches over the edge of the screen.
 */
export function BlurView({ blurAmount, overlayColor, reducedTransparencyFallbackColor, ...view }: Props) {
  return (
    <>
      <style href={`blur-${blurAmount}`} precedence="low">
        {`:has(~ [data-blur='${blurAmount}']) { filter: blur(${blurAmount}px) }`}
      </style>
      <View
        {...view}
        {...{ dataSet: { blur: blurAmount } }}
        style={[view.style, { backgroundColor: canBlur ? overlayColor : reducedTransparencyFallbackColor }]}
      />
    </>
  )
}
