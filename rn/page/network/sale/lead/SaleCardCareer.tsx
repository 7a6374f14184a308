/*
 * Renders the line with a lead's career and the member's badge beside it. The search words are
 * highlighted within the career, which is cut to one line. When `getCareer` yields nothing the
 * whole row goes, so a badge never stands there alone.
 */
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { getCareer } from '@/core/member/getCareer'
import type { SaleLineProps } from '@/page/network/sale/lead/SaleCardName'

const { Row, Career } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 2 }),
  Career: part(KeywordHighlightText, { flexShrink: 1, fontSize: 13, lineHeight: 18 }),
}))

/**
 * Kept outside the component, so every render passes the same object.
 */
const mark = { resizeMode: 'cover', isUIV6: true } as const

export function SaleCardCareer({ contact = {}, highlight_words = [] }: SaleLineProps) {
  const career = getCareer(contact, '', '·')
  return career ? (
    <Row>
      <Career text={career} keywords={highlight_words} numberOfLines={1} />
      {getContactVImageByUser({ userInfo: contact, componentParams: mark })}
    </Row>
  ) : null
}
