/*
 * Draws a bare web address as a small link icon and a fixed label, both in one colour. The address
 * itself shows nowhere, but a press reports it and then opens it. Unlike the runs, this node
 * always has a press handler, because it always has something to open.
 */
import { use } from 'react'
import { Text } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { InlineImage } from '@/components/image/InlineImage'
import type { WebUrlLeaf } from '@/components/richText/markup/MarkupTree'
import { pressNode } from '@/components/richText/nodes/pressNode'
import { useOpenWebUrl } from '@/components/richText/nodes/useOpenWebUrl'
import { useRunStyle } from '@/components/richText/nodes/useRunStyle'
import { RichTextContext, type RichTextProps } from '@/components/richText/RichTextProps'

interface Props {
  node: WebUrlLeaf
  richTextProps: RichTextProps
}

/**
 * Written as a run's attribute so that `useRunStyle` adapts the colour to the dark theme as it
 * does for runs.
 */
const link = { cs: '#1C4781' }
const moved = { transform: [{ translateX: 2 }, { translateY: -2 }] }

/** A web address in a text. It is long and tells little, so a short link stands in its place. */
export function WebUrlNode({ node, richTextProps }: Props) {
  const { fontSize = 16 } = use(RichTextContext)
  const { color } = useRunStyle(link)
  // The icon is a little smaller than the letters: 12 at the default size of 16.
  const side = fontSize - 4
  const { url } = node
  const open = useOpenWebUrl(url, url)
  return (
    <Text
      accessibilityRole="link"
      style={{ color }}
      onPress={event => pressNode(event, richTextProps, { node, name: 'web_url', navigateUrl: url }, open)}
    >
      <InlineImage
        source={iconPictures.link}
        tintColor={color}
        resizeMode="contain"
        style={[moved, { width: side, height: side }]}
      />
      {'\u00a0网页链接'}
    </Text>
  )
}
