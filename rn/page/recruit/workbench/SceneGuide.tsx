/*
 * Shows a card that suggests searching actively when no recommended person fits. The whole card is
 * one button: a press is tracked with its scene and then handed to the owner, who decides where it
 * leads.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ping } from '@/core/tracking/ping'

interface Props {
  /** Where it stands. */
  scene: 'app_recommend_and_search'
  /**
   * The card does no navigation of its own, so without a working handler a press is merely
   * tracked.
   */
  onPress: () => void
}

const { Card, Lines, Title, Words } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Leads from those who are recommended to all others. */
export function SceneGuide({ scene, onPress }: Props) {
  const { tokens } = useTheme()
  return (
    <Card
      accessibilityRole="button"
      pressThrottle={500}
      onPress={() => {
        // Tracked before the handler runs, so the click is recorded even if `onPress` throws or
        // leaves the page.
        ping('recruiter_scene_guide_click', { scene })
        onPress()
      }}
    >
      <IconPicture kind="search" size={18} color={tokens['common-blue']} />
      <Lines>
        <Title>没有合适的人才？</Title>
        <Words>按职位、公司或行业主动搜索</Words>
      </Lines>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Card>
  )
}
