/*
 * Shows interns what their circle is good for and leads them to the editor for a first post. Title
 * and description come from the server's introduction where it has them, while the three reasons
 * are fixed here. Nothing is published or reloaded in this component: the button only hands
 * rootStore to openCircleEditor.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { introductionOf } from '@/page/content/circle/combined/circleIntroduction'
import { GuideParts } from '@/page/content/circle/combined/GuideParts'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { openCircleEditor } from '@/page/content/circle/company/openCircleEditor'

interface Props {
  store: CombinationMainListStore
  rootStore: CompanyCircleRootStore
}

/**
 * Made once for the module, not at each render. The sign is a disc, its radius of 18 being half of
 * its 36 points. The text takes the rest of the row, so long words wrap beside the sign and do not
 * push it out.
 */
const { Reasons, Reason, Sign, ReasonText } = makeParts(tokens => ({
  Reasons: view({
    gap: 16,
    marginTop: 20,
    marginBottom: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Reason: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Sign: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: tokens['common-blue-bg'],
  }),
  ReasonText: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * The icon kind also serves as the React key of its row, so a kind may stand here only once.
 */
const reasons: readonly [IconKind, string][] = [
  ['comment', '和各家公司的实习生聊面试、转正和日常'],
  ['link', '发帖时带上简历，师兄师姐看到就能帮你内推'],
  ['building', '把帖子曝光到大厂同事圈，让更多人看到你'],
]

/** Explains the circle of the interns, and asks for a first post. */
export const InternGuideView = observer(function InternGuideView({ store, rootStore }: Props) {
  const { tokens } = useTheme()
  // The defaults step in field by field: a circle with a title but no description keeps its title
  // and gets the description from here.
  const { title = '欢迎来到实习圈', desc = '这里只有实习生，大家都用昵称说话。' } = introductionOf(store)
  // Goes through useTapOnce, as the editor should open once even when the button is tapped twice
  // in a row.
  const write = useTapOnce(() => openCircleEditor(rootStore))
  return (
    <GuideParts.Ground>
      <GuideParts.Title accessibilityRole="header">{title}</GuideParts.Title>
      <GuideParts.Words>{desc}</GuideParts.Words>
      <Reasons>
        {reasons.map(([kind, words]) => (
          <Reason key={kind}>
            <Sign>
              <IconPicture kind={kind} size={18} color={tokens['common-blue']} />
            </Sign>
            <ReasonText>{words}</ReasonText>
          </Reason>
        ))}
      </Reasons>
      <Button type="button_xl_block_blue_round" onClick={write}>
        发布第一条帖子
      </Button>
    </GuideParts.Ground>
  )
})
