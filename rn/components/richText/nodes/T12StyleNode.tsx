/*
 * Draws a run as a picture on the line, followed by the run's content. The picture is looked up
 * from `v`, and the optional `url` decides where a press leads. With neither a route nor an
 * `onPressNode`, no handler is set and the press is left to the text around it.
 */
import { use } from 'react'
import { Text } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import { DrefImage } from '@/components/richText/DrefImage'
import { EmojiImageTable } from '@/components/richText/EmojiImageTable'
import { lowered } from '@/components/richText/nodes/lowered'
import { pressNode } from '@/components/richText/nodes/pressNode'
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { readTarget } from '@/components/richText/nodes/readTarget'
import { RichTextContext } from '@/components/richText/RichTextProps'
import { openSchemaThrottle } from '@/core/navigation/openSchema'

/** A picture in the line, by its name or its address. */
export function T12StyleNode({ v = '', url, node, richTextProps, children }: RunProps) {
  const { fontSize = 14 } = use(RichTextContext)
  // So is a member without a badge written.
  if (v === '会员') return null

  const { react_id = '', onPressNode } = richTextProps
  const route = readTarget(url)
  // Without a valid route a press can still be reported, but it opens nothing.
  const open = route ? () => openSchemaThrottle(react_id, route) : undefined
  const named = DrefImage[v]
  // The emoji table is asked first, with the brackets its keys carry, then the named pictures.
  // Otherwise `v` counts as an address only if it contains a slash.
  const uri = EmojiImageTable[`[${v}]`] ?? named?.url ?? (v.includes('/') ? v : undefined)
  // The height is always the font size; at size 14 a ratio of 2 gives 28 by 14.
  const size = { width: fontSize * (named?.ratio ?? 1), height: fontSize }
  return (
    <Text
      accessibilityRole={open && 'link'}
      onPress={
        open || onPressNode
          ? event => pressNode(event, richTextProps, { node, name: 't12', navigateUrl: url }, open)
          : undefined
      }
    >
      {/* Marks follow a name or a line without a blank. */}
      {named && !named.leads ? '\u00a0' : null}
      <InlineImage source={{ uri }} accessibilityLabel={named && v} style={[lowered, size]} />
      {named?.leads ? '\u00a0' : null}
      {children}
    </Text>
  )
}
