import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CreatorEquityBanner } from '@/page/content/creator/spread/CreatorEquityBanner'
import { FirstPostActivityRow } from '@/page/content/creator/spread/FirstPostActivityRow'
import type { PublishBar } from '@/page/content/creator/spread/PublishBar'
import { SpreadPackEntry } from '@/page/content/creator/spread/SpreadPackEntry'

const { Rows } = makeParts(() => ({ Rows: view({ paddingHorizontal: 12 }) }))

const apart = { marginVertical: 4 }

/** Above a creator's own content: the traffic packs or, without a level, the way to them; and what a first post brings. */
export const PublishBarRows = ({ data }: { data: PublishBar }) => (
  <Rows>
    {data.spread_pack === undefined ? (
      <CreatorEquityBanner style={apart} />
    ) : (
      <SpreadPackEntry data={data} style={apart} />
    )}
    {data.target ? <FirstPostActivityRow data={data} style={apart} /> : null}
  </Rows>
)
