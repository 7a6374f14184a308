import { isEqual } from 'es-toolkit'
import { useState } from 'react'
import { Text as InnerText, PixelRatio, StyleSheet, type TextLayoutEvent, type TextProps, View } from 'react-native'
import { FoldToken } from '@/components/text/FoldToken'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'

interface Props extends TextProps {
  foldTokenText?: string
  foldTokenColor?: string
  /** That of the text when not given. */
  foldTokenFontSize?: number
  /** Takes the press, and the text stays folded, unless there is a word to fold it again. */
  onPressFoldToken?: () => void
  collapseTokenText?: string
  collapseTokenColor?: string
}

interface Fold {
  /** Of the lines that may be drawn. */
  height: number
  /** The last of them, when more would follow. */
  lastLine?: { width: number; height: number }
}

/** A text that ends in a word to unfold it, where it needs more lines than it may have. It stands on a card. */
export function FoldableText({
  numberOfLines = 0,
  children,
  style,
  foldTokenText = '...全文',
  foldTokenColor,
  foldTokenFontSize,
  onPressFoldToken,
  onTextLayout,
  collapseTokenText,
  collapseTokenColor,
  ...text
}: Props) {
  const { tokens } = useTheme()
  const { fontSize = 14, lineHeight = fontSize * 1.45 } = StyleSheet.flatten(style) ?? {}
  const [isOpen, setOpen] = useState(numberOfLines === 0)
  const [fold, setFold] = useState<Fold>({ height: numberOfLines * lineHeight * PixelRatio.getFontScale() })

  const measure = (event: TextLayoutEvent) => {
    const { lines } = event.nativeEvent
    const line = lines[Math.min(numberOfLines, lines.length) - 1]
    const isLong = lines.length > numberOfLines
    // Another text may come while this one is unfolded: a short one has nothing to fold.
    if (line && !(isOpen && isLong)) {
      const { width, height } = line
      const measured = { height: line.y + height, lastLine: isLong ? { width, height } : undefined }
      setFold(before => (isEqual(before, measured) ? before : measured))
      setOpen(false)
    }
    onTextLayout?.(event)
  }
  const pressToken = () => {
    onPressFoldToken?.()
    if (!onPressFoldToken || collapseTokenText) setOpen(true)
  }

  return (
    <View>
      <Text
        {...text}
        // The platform tells of no more lines than a text may have: this one may have one more, which nobody sees.
        numberOfLines={isOpen ? 0 : numberOfLines + 1}
        onTextLayout={measure}
        style={[
          { color: tokens['common-primary'] },
          style,
          isOpen ? null : [styles.folded, { maxHeight: fold.height }],
        ]}
      >
        {children}
        {isOpen && fold.lastLine ? (
          <InnerText
            accessibilityRole="button"
            suppressHighlighting
            style={{ color: collapseTokenColor ?? tokens['common-link'] }}
            onPress={() => setOpen(false)}
          >
            {` ${collapseTokenText ?? '收起'}`}
          </InnerText>
        ) : null}
      </Text>
      {fold.lastLine && !isOpen ? (
        <FoldToken
          text={foldTokenText}
          color={foldTokenColor ?? tokens['common-link']}
          fontSize={foldTokenFontSize ?? fontSize}
          line={fold.lastLine}
          onPress={pressToken}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ folded: { overflow: 'hidden' } })
