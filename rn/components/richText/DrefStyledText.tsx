/*
 * Draws the first words of a marked text in a single Text. The string is parsed into a tree, the
 * first text leaf found gives the words, and the tree's attributes give a style that is laid over
 * the caller's. Nothing is drawn when no leaf is found.
 */
import { useMemo } from 'react'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import type { TextLeaf } from '@/components/richText/markup/MarkupTree'
import { findNode, parse } from '@/components/richText/markup/parse'
import { useRunStyle } from '@/components/richText/nodes/useRunStyle'
import { makeStyles } from '@/core/theme/makeStyles'
import { Text } from '@/core/theme/Text'

interface Props extends Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  /** A marked text of one run. Of any other, the first words are drawn. */
  children?: string
  style?: StyleProp<TextStyle>
}

const useStyles = makeStyles(tokens => ({ plain: { color: tokens['common-primary'] } }))

/** A text that brings its style along. */
export function DrefStyledText({ children = '', style, numberOfLines, ellipsizeMode }: Props) {
  const { plain } = useStyles()
  const tree = useMemo(() => parse(children), [children])
  const leaf = useMemo(() => findNode(tree, (node): node is TextLeaf => node.type === 'text'), [tree])
  const runStyle = useRunStyle(tree.attributes ?? {})
  // This return must stay below the hooks, which React needs to run in the same order on each
  // draw.
  if (!leaf) return null
  return (
    <Text numberOfLines={numberOfLines} ellipsizeMode={ellipsizeMode} style={[plain, style, runStyle]}>
      {leaf.text}
    </Text>
  )
}
