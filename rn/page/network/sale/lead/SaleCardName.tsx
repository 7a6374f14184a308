/*
 * Renders the lead's name with the search words highlighted, and next to it the tag about other
 * followers. The tag applies its own threshold, so passing `other_followers` does not yet mean
 * that it shows. A lead without a name gets no row, and therefore no tag either.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import type { Lead } from '@/page/network/sale/Lead'
import { OtherFollowerTag } from '@/page/network/sale/lead/OtherFollowerTag'

export interface SaleLineProps {
  contact?: Lead
  /** The words of the search that has found the lead. */
  highlight_words?: readonly string[]
}

const { Row, Name } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: part(KeywordHighlightText, { flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22 }),
}))

export const SaleCardName = ({
  contact,
  highlight_words = [],
  other_followers,
}: SaleLineProps & Pick<Lead, 'other_followers'>) =>
  contact?.name ? (
    <Row>
      <Name text={contact.name} keywords={highlight_words} numberOfLines={1} />
      {other_followers ? <OtherFollowerTag {...other_followers} /> : null}
    </Row>
  ) : null
