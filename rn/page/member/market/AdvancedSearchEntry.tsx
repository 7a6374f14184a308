import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type AdvancedSearcher, advancedSearch } from '@/page/member/market/advancedSearch'

interface Props {
  who: AdvancedSearcher
  keyword?: string
  /** What the panel has chosen. */
  filter?: object
  /** Records what happens in the panel. */
  onPing?: (fields: object) => void
  extra?: object
  /** Closes the panel. */
  onLeave?: () => void
}

const { Row, Label } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 48 }),
  Label: text({ flex: 1, fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** The panel is gone by then. */
const delay = 500

/** The last row of the panel that narrows a search, for who has a further page to search on. */
export function AdvancedSearchEntry({ who, keyword, filter, onPing, extra, onLeave }: Props) {
  const { u } = usePageContext().auth_info
  const { tokens } = useTheme()
  const target = advancedSearch(who, { u, keyword, filter })
  const open = useTapOnce(() => {
    onPing?.({ type: 'click', pos: 'advanced', ...extra })
    onLeave?.()
    setTimeout(() => openSchema('', target?.url, target?.options), delay)
  })
  return target ? (
    <Row onPress={open}>
      <Label>高级搜索</Label>
      <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
    </Row>
  ) : null
}
