/*
 * Turns a marked text into nested text elements. The text is parsed into a tree, useTruncation
 * tells after how much of it to cut, and the tree, cut if needed, is drawn by MarkupNodes with the
 * truncation token behind it. Presses on the text and its nodes go through one wrapper that notes
 * whether the text was cut.
 */
import { useMemo } from 'react'
import { Text as InnerText, StyleSheet } from 'react-native'
import { cutTree } from '@/components/richText/markup/cutTree'
import { parse } from '@/components/richText/markup/parse'
import { MarkupNodes } from '@/components/richText/nodes/MarkupNodes'
import { RichTextContext, type RichTextProps } from '@/components/richText/RichTextProps'
import { useTruncation } from '@/components/richText/useTruncation'
import { longPressAction } from '@/components/touch/longPressAction'
import { usePageContext } from '@/core/page/PageContext'
import { makeStyles } from '@/core/theme/makeStyles'
import { Text } from '@/core/theme/Text'

const useStyles = makeStyles(tokens => ({ plain: { color: tokens['common-primary'] } }))

/** A marked text, drawn by the script. */
export function DrefRichText(props: RichTextProps) {
  const { text = '', style, numberOfLines = 0, ellipsizeMode, truncationToken, onPress, onLongPress } = props
  const page = usePageContext()
  const { plain } = useStyles()
  const tree = useMemo(() => parse(text), [text])
  // Without a line height, 1.45 times the font size is used for measuring: 20.3 for the default of
  // 14, 29 for 20.
  const { fontSize, lineHeight = (fontSize ?? 14) * 1.45, color } = StyleSheet.flatten(style) ?? {}
  const { length, measured } = useTruncation(text, numberOfLines, lineHeight, truncationToken?.text)
  // An undefined length means that nothing is cut, and the parsed tree is used as it is.
  const shown = useMemo(() => (length === undefined ? tree : cutTree(tree, length)), [tree, length])

  // Kept as one object while the size stays the same, so that readers of the context are not drawn
  // again at each render.
  const context = useMemo(() => ({ fontSize }), [fontSize])
  // Stands after the hooks, because their number must not change when a text becomes empty.
  if (!text) return null

  // The nodes get this wrapper in any case, but the outer text only if the caller gave onPress;
  // else a tap would stop here instead of reaching a card around it.
  const press: typeof onPress = event => {
    event.showTruncation = length !== undefined
    onPress?.(event)
  }
  const richTextProps = { ...props, react_id: props.react_id ?? page.react_id, onPress: press }
  // A tree of one plain text is drawn as a bare string, without nodes or context.
  const [first, ...others] = shown.children
  return (
    <Text
      numberOfLines={numberOfLines || undefined}
      ellipsizeMode={ellipsizeMode}
      suppressHighlighting
      onPress={onPress && press}
      onLongPress={onLongPress}
      {...longPressAction(onLongPress)}
      {...measured}
      style={[style, !color && plain, measured?.style]}
    >
      {first?.type === 'text' && others.length === 0 ? (
        first.text
      ) : (
        <RichTextContext value={context}>
          <MarkupNodes nodes={shown.children} richTextProps={richTextProps} />
        </RichTextContext>
      )}
      {length !== undefined && (
        <InnerText style={{ color: truncationToken?.textColor }} onPress={props.onPressTruncationToken}>
          {truncationToken?.text}
        </InnerText>
      )}
    </Text>
  )
}
