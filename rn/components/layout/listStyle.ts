/*
 * Styles a list's header and body; the first body drops its top margin of 8.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export const listStyle = makeParts(tokens => ({
  header: text({ fontSize: 16, fontWeight: 'bold', color: tokens['common-primary'] }),
  body: view({ marginTop: 8 }, { isFirst: { marginTop: 0 } }),
}))
