import { use } from 'react'
import { Text } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import type { InlineImageLeaf } from '@/components/richText/markup/MarkupTree'
import { besideLetters } from '@/components/richText/nodes/besideLetters'
import { pressNode } from '@/components/richText/nodes/pressNode'
import { RichTextContext, type RichTextProps } from '@/components/richText/RichTextProps'

interface Props {
  node: InlineImageLeaf
  richTextProps: RichTextProps
}

/** An emoji, as high as the letters beside it. */
export function InlineImageNode({ node, richTextProps }: Props) {
  const { fontSize = 14 } = use(RichTextContext)
  const { emojiSize: side = fontSize, onPressNode } = richTextProps
  return (
    <Text onPress={onPressNode && (event => pressNode(event, richTextProps, { node }))}>
      <InlineImage
        source={{ uri: node.imageUrl }}
        accessibilityLabel={node.code}
        style={[besideLetters(side, fontSize), { width: side, height: side }]}
      />
    </Text>
  )
}
