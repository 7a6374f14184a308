/*
 * Draws one product as a linked card: a logo where there is one, the name beside a fixed mark, and
 * up to two lines of introduction. It takes the whole product list but reads its first entry only,
 * so the order of the list decides what is shown.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { HrefLink } from '@/components/touch/HrefLink'
import type { CompanyProduct } from '@/page/company/data/companyPageRecords'

/**
 * Name may shrink while Mark has no such rule, so a long name is cut to one line and the mark
 * stays beside it.
 */
const { Card, Logo, Lines, Head, Name, Mark, Words } = makeParts(tokens => ({
  Card: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Logo: netImage({ width: vwv(104), height: vwv(104), borderRadius: vwv(23) }),
  Lines: view({ flex: 1, gap: 4 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flexShrink: 1, fontSize: vwv(36), fontWeight: '600', color: tokens['common-primary'] }),
  Mark: text({
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderWidth: 0.5,
    borderColor: tokens['common-tertiary'],
    borderRadius: 3,
    fontSize: vwv(20),
    color: tokens['common-secondary'],
  }),
  Words: text({ fontSize: vwv(24), lineHeight: vwv(36), color: tokens['common-secondary'] }),
}))

/** The first thing that a company offers. */
export function CompanyProductCard({ data: [product] = [] }: { data?: readonly CompanyProduct[] }) {
  // Data left undefined falls back to an empty list, so a list not yet loaded and one without
  // products both end here and draw nothing.
  if (!product) return null
  const { url, logo, market_name, introduction } = product
  return (
    <HrefLink href={url}>
      <Card>
        {logo ? <Logo source={{ uri: logo }} resizeMode="contain" /> : null}
        <Lines>
          <Head>
            <Name numberOfLines={1}>{market_name}</Name>
            <Mark>产品服务</Mark>
          </Head>
          <Words numberOfLines={2}>{introduction}</Words>
        </Lines>
      </Card>
    </HrefLink>
  )
}
