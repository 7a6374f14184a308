/*
 * Draws a text on one line, cut if it is too long, and nothing at all for null, undefined or an
 * empty string.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Line } = makeParts(tokens => ({
  Line: text({ marginTop: 2, fontSize: 13, color: tokens['common-primary'] }),
}))

/** One small line under something. */
export const SingleLineText = ({ text = '' }: { text?: string | null }) =>
  text ? <Line numberOfLines={1}>{text}</Line> : null
