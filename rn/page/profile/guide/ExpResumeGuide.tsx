import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title: string
  button: string
  /** It belongs to what stands below it, and joins it. */
  isCompleteGuide?: boolean
  /** True for an edit that follows a guide. */
  handleEditExp: (isGuide: boolean) => void
}

export const { GuideGround, GuideLine, GuideWords } = makeParts((tokens, isDark) => ({
  GuideGround: view(
    {
      marginBottom: 12,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 8,
      backgroundColor: isDark ? tokens['common-blue-bg'] : '#E7ECFA',
    },
    { joins: { marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 } },
  ),
  GuideLine: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  GuideWords: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/** Over a job or studies that lack something. */
export const ExpResumeGuide = ({ title, button, isCompleteGuide, handleEditExp }: Props) => (
  <GuideGround joins={isCompleteGuide}>
    <GuideLine>
      <GuideWords>{title}</GuideWords>
      <Button type="button_xs_fixed_blue_round" onPress={() => handleEditExp(true)}>
        {button}
      </Button>
    </GuideLine>
  </GuideGround>
)
