/*
 * Draws an ad's text and the pictures handed in as children inside one touchable, with the mark
 * row beneath it as a sibling, so a press on that row does not run the touchable's onPress.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { AdMarkRow } from '@/page/ad/template/AdMarkRow'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { useTemplateStyles } from '@/page/ad/template/useTemplateStyles'

const { Words } = makeParts(() => ({ Words: text({ marginBottom: 8 }) }))

interface Props extends LayoutProps {
  /** An empty text has its line too. */
  keepsLine?: boolean
  children: ReactNode
}

/** An ad's text over its pictures, and its mark below. */
export function WordsAbove({ keepsLine, children, ...props }: Props) {
  const { ad, textLine = 2, textStyle, onPress } = props
  const styles = useTemplateStyles()
  // Trimmed first, so a text of spaces alone counts as empty: it gets no line unless keepsLine is
  // set, and the label falls back to 广告.
  const words = ad.text?.trim()
  return (
    <View>
      <KTTouchableOpacity activeOpacity={1} accessibilityLabel={words || '广告'} pressThrottle={500} onPress={onPress}>
        {words || keepsLine ? (
          <Words numberOfLines={textLine} style={[styles.text, textStyle]}>
            {words}
          </Words>
        ) : null}
        {children}
      </KTTouchableOpacity>
      <AdMarkRow {...props} />
    </View>
  )
}
