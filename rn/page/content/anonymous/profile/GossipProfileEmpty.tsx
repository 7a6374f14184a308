import { IconPicture } from '@/components/icon/IconPicture'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /** 1 on the member's own profile. */
  is_owner?: boolean | number
  showEmpty?: boolean
}

const { Line, Words } = makeParts(tokens => ({
  Line: touchable({ flexDirection: 'row', alignItems: 'center', marginTop: 12 }),
  Words: text({ fontSize: 14, color: tokens['common-primary'] }),
}))

const ground = { minHeight: 320, backgroundColor: 'transparent' }

/** An anonymous profile on which no post stands. */
export function GossipProfileEmpty({ is_owner, showEmpty }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const explain = useTapOnce(() => openRNPage(react_id, 'GossipProfileIntro', { fr: 2 }))
  if (!showEmpty) return null

  const line = is_owner ? (
    <Line onPress={explain}>
      <Words>如何将内容展示在社区身份主页</Words>
      <IconPicture kind="right" size={12} color={tokens['common-primary']} />
    </Line>
  ) : (
    <Line disabled>
      <Words>TA未在社区身份下展示任何内容</Words>
    </Line>
  )
  return <BlockLoader status="empty" emptyText={line} wrapperStyle={ground} />
}
