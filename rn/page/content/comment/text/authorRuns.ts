import { get_memmber_str } from '@/components/member/memberMarker'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { ThemeTokens } from '@/core/theme/Theme'
import { markedRun } from '@/page/content/comment/text/markedRun'
import type { CommentUser } from '@/page/record/comment/CommentRecord'

// What stands under an author's name: company and position, or a title that the member chose. Each is empty for an
// author who has neither.

/** How runs name an author. Who hides behind another name is not named by their own id. */
export const idOfAuthor = ({ is_anony, encode_ktid, ktid, id }: CommentUser) => (is_anony ? encode_ktid : ktid || id)

export function authorLine(author: CommentUser = {}, tokens: ThemeTokens) {
  const { compos, custom_title, is_anony, vip_member, from } = author
  if (!compos && !custom_title) return ''
  if (is_anony) return hiddenAuthorLine(author, tokens['common-secondary'], author.judge ?? 0)

  const cs = tokens[vip_member === 1 ? 'vip-text' : 'common-secondary']
  if (custom_title && from !== 'growth') return markedRun({ t: 1, f: 12, cs }, plainRunText(custom_title))
  return positionRun(author, cs)
}

/** The position, whatever title the member chose. Alumni are marked as such. */
export function positionRun(author: CommentUser, cs: string) {
  const { compos, custom_title, judge = 0, position_judge = 0, from } = author
  if (from === 'growth' && (compos || custom_title)) {
    return (
      markedRun({ t: 1, f: 12, cs }, plainRunText(compos || custom_title)) +
      // Of two kinds the later one holds.
      `<dref t=1 v=校友会 t=12 f=13 cs=${cs}></dref>`
    )
  }
  return compos
    ? markedRun({ t: 1, judge, position_judge, v: idOfAuthor(author), f: 12, cs }, plainRunText(compos))
    : ''
}

/** Of an author under another name. The line leads to a profile only where that name has one. */
function hiddenAuthorLine(author: CommentUser, cs: string, judge?: number) {
  const { compos, custom_title, encode_ktid, webcid } = author
  const t = encode_ktid && !webcid ? 1 : 2
  if (custom_title) return markedRun({ t, f: 12, cs }, plainRunText(custom_title))
  return markedRun({ t, f: 12, cs, judge, v: encode_ktid }, plainRunText(compos))
}

/** Under anonymous posts everybody is written like this, with the badge of members. */
export function gossipAuthorLine(author: CommentUser = {}, cs: string) {
  const { compos, custom_title, mem_st, mem_id } = author
  if (!compos && !custom_title) return ''
  const badge = custom_title ? '' : markedRun({ t: 12, v: get_memmber_str(mem_st === 1 ? mem_id : undefined) })
  return hiddenAuthorLine(author, cs) + badge
}
