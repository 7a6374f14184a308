import { GreyTags } from '@/components/tag/GreyTags'
import type { MyCard } from '@/core/member/MyCard'
import type { Lead } from '@/page/network/sale/Lead'
import { getTagRelations } from '@/page/network/sale/leadActions'

interface Props {
  contact?: Lead
  my_card?: Partial<MyCard>
}

const belowLine = { marginTop: 6 }

/** Where the lead is, and what joins him to the viewer. */
export const SaleCardTagRelations = ({ contact = {}, my_card = {} }: Props) => (
  <GreyTags small words={getTagRelations({ contact, my_mem_st: my_card.mem_st })} style={belowLine} />
)
