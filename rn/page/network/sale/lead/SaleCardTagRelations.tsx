import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { MyCard } from '@/core/member/MyCard'
import type { Lead } from '@/page/network/sale/Lead'
import { getTagRelations } from '@/page/network/sale/leadActions'

interface Props {
  contact?: Lead
  my_card?: Partial<MyCard>
}

const { Tags, Tag } = makeParts(tokens => ({
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 }),
  Tag: text({
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: 5,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 17,
    color: tokens['common-secondary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/** Where the lead is, and what joins him to the viewer. */
export function SaleCardTagRelations({ contact = {}, my_card = {} }: Props) {
  const labels = [...new Set(getTagRelations({ contact, my_mem_st: my_card.mem_st }))]
  return labels.length > 0 ? (
    <Tags>
      {labels.map(label => (
        <Tag key={label} numberOfLines={1}>
          {label}
        </Tag>
      ))}
    </Tags>
  ) : null
}
