/*
 * Fills the place of the posts on an anonymous profile that shows none. The owner gets a line to
 * tap, which opens the page that explains how posts come to stand there. Any other visitor gets a
 * disabled line saying that nothing is shown.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useTheme } from '@/components/theme/useTheme'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { EmptyTipParts } from '@/page/content/gossip/card/EmptyTipParts'

interface Props {
  /** 1 on the member's own profile. */
  is_owner?: boolean | number
  showEmpty?: boolean
}

const { TipContainer, TipText, Icon } = EmptyTipParts

/** The picture of the kit ends 8 above. */
const belowPicture = { marginTop: 36 }
const ground = { minHeight: 320, backgroundColor: 'transparent' }

/** An anonymous profile on which no post stands. */
export function GossipProfileEmpty({ is_owner, showEmpty }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const explain = useTapOnce(() => openRNPage(react_id, 'GossipProfileIntro', { fr: 2 }))
  // Returns only after the hooks above, since React needs them called in the same order on each
  // render, whether or not showEmpty is set.
  if (!showEmpty) return null

  const line = is_owner ? (
    <TipContainer onPress={explain} style={belowPicture}>
      <TipText>如何将内容展示在社区身份主页</TipText>
      <Icon source={iconPictures.right} tintColor={tokens['common-primary']} />
    </TipContainer>
  ) : (
    <TipContainer disabled style={belowPicture}>
      <TipText>TA未在社区身份下展示任何内容</TipText>
    </TipContainer>
  )
  return <BlockLoader status="empty" emptyText={line} wrapperStyle={ground} />
}
