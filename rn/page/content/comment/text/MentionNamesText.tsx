/*
 * Joins the mentioned names into one text, each with "@" in front and two spaces between them.
 */
import type { TextProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props extends Omit<TextProps, 'children'> {
  data?: readonly { name?: string }[] | null
}

const { Names } = makeParts(tokens => ({
  Names: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Whom a text mentions, in one line. */
export function MentionNamesText({ data, ...props }: Props) {
  // Entries without a name drop out; if none is left, or `data` is null, nothing is rendered.
  const names = data?.flatMap(({ name }) => (name ? [`@${name}`] : []))
  return names?.length ? <Names {...props}>{names.join('  ')}</Names> : null
}
