/*
 * Shows one tappable row that leads to the page for adding several people at once, with its words
 * taken from the server's configuration. A second request decides whether a red dot stands beside
 * them. The row waits for the configuration alone: the dot may join later without holding up the
 * arrival.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useFetchExpandConfig, useFetchShowExpandRedTag } from '@/page/network/data/networkData'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'

const { ModuleBlock, Title } = V7ModuleParts
const { Row, Words, Subtitle } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 }),
  Words: view({ flex: 1, gap: 4 }),
  Subtitle: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

/** The way to several people at once. */
export function QuickExpansionEntry() {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { data: config } = useFetchExpandConfig()
  // Until this answers, redTag is undefined and the dot stays hidden.
  const { data: redTag, mutate } = useFetchShowExpandRedTag()
  useArrival(config === undefined)
  // Covers the wait, an empty answer and a configuration without a title; the subtitle alone is
  // not enough for a row.
  if (!config?.title) return null

  // Sets the dot's data to hidden before the page opens, so it is gone at the tap and not just
  // after the next fetch.
  const open = () => {
    mutate({ show: false }, false)
    openSchemaThrottle(page, screenRoute('QuickExpansionPage', { fr: 'network_tab' }))
  }
  return (
    <ModuleBlock>
      <Row accessibilityRole="link" activeOpacity={0.7} onPress={open}>
        <Words>
          <Title numberOfLines={1}>{config.title}</Title>
          {config.sub_title ? <Subtitle numberOfLines={1}>{config.sub_title}</Subtitle> : null}
        </Words>
        <CountBadge dot show={Boolean(redTag?.show)} />
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </Row>
    </ModuleBlock>
  )
}
