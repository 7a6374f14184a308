import type { TextStyle } from 'react-native'
import type { MarkupNode, MarkupTree } from '@/components/richText/markup/MarkupTree'
import { parseStyle } from '@/components/richText/markup/parseStyle'

interface StyledCharacter {
  /** The places of the character and of the nodes around it: "0_2". */
  id: string
  text: string
  style?: TextStyle
}

interface Options {
  /** Is added to. */
  result?: StyledCharacter[]
  ast?: MarkupTree | MarkupNode
  parentStyle?: TextStyle
  parentId?: string
}

/** The characters of a tree one by one, for texts that appear letter by letter. */
export function generateTextElementsWithStyle({ result, ast, parentStyle, parentId }: Options): StyledCharacter[] {
  const elements = Array.isArray(result) ? result : []
  const children = (ast && 'children' in ast && ast.children) || []
  for (const [place, child] of children.entries()) {
    // What was not parsed here may hold anything: a node without a style ends its level.
    if (child?.type === 'text' ? typeof child.text !== 'string' : !child?.attributes) break
    const id = parentId ? `${parentId}_${place}` : String(place)
    if (child.type === 'text') {
      // By units, as texts are counted: an emoji may take two.
      for (const [at, text] of child.text.split('').entries()) {
        elements.push({ id: `${id}_${at}`, text, style: parentStyle })
      }
    } else {
      const style = { ...parentStyle, ...parseStyle(child.attributes) }
      generateTextElementsWithStyle({ result: elements, ast: child, parentStyle: style, parentId: id })
    }
  }
  return elements
}
