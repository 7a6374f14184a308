/*
 * Draws one emoji picture as a square inside its own text element, so that it flows with the
 * letters. Outside a run a press goes through `pressNode`; inside one the handler is left out and
 * the press falls to the run's text.
 */
import { use } from 'react'
import { Text } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import type { InlineImageLeaf } from '@/components/richText/markup/MarkupTree'
import { lowered } from '@/components/richText/nodes/lowered'
import { pressNode } from '@/components/richText/nodes/pressNode'
import { RichTextContext, type RichTextProps } from '@/components/richText/RichTextProps'

interface Props {
  node: InlineImageLeaf
  richTextProps: RichTextProps
  /** The run takes the press: it may lead somewhere. */
  isInRun?: boolean
}

/** An emoji, as high as the letters beside it. */
export function InlineImageNode({ node, richTextProps, isInRun }: Props) {
  const { fontSize = 14 } = use(RichTextContext)
  // An explicit `emojiSize` wins; otherwise the side is the surrounding font size, or 14 without
  // one.
  const { emojiSize: side = fontSize, onPressNode } = richTextProps
  return (
    <Text onPress={onPressNode && !isInRun ? event => pressNode(event, richTextProps, { node }) : undefined}>
      <InlineImage
        source={{ uri: node.imageUrl }}
        accessibilityLabel={node.code}
        style={[lowered, { width: side, height: side }]}
      />
    </Text>
  )
}
