/*
 * Draws one task as a row with icon, words and a button-like label, and makes the whole row a link
 * to the task's target. Around it stands an exposure tracker that is given the texts shown, so
 * what is recorded and what is read come from the same fields.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker, type ExposureTrackerProps } from '@/core/exposure/ExposureTracker'
import { LevelRow } from '@/page/growth/level/LevelRow'
import type { LevelTaskItem } from '@/page/growth/level/levelTasks'

interface Props {
  task: LevelTaskItem
  /**
   * Drops the line below the row, which would otherwise double the edge of the card around it.
   */
  isLast?: boolean
  /** Recorded beside the task's own. */
  extra?: ExposureTrackerProps['extra']
}

/**
 * Words takes the width that Icon and Go leave. In it Title may shrink, so a long title is cut off
 * and the tag beside it stays in view. Tag and Go hide their overflow because iOS doesn't round
 * the background of a text otherwise; the radius 14 is half of Go's line height 28, which makes
 * its ends round.
 */
const { Row, Icon, Words, Title, Tag, Desc, Go } = makeParts((tokens, isDark) => ({
  Row: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: 16,
      borderBottomWidth: 0.5,
      borderBottomColor: tokens['common-border'],
    },
    { last: { borderBottomWidth: 0 } },
  ),
  Icon: netImage({ width: 44, height: 44, marginRight: 8 }),
  Words: view({ flex: 1, marginRight: 8 }),
  Title: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: tokens['common-primary'] }),
  Tag: text({
    marginLeft: 4,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    fontWeight: 'bold',
    color: '#E88D0C',
    backgroundColor: '#FFEDCE',
  }),
  Desc: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: isDark ? tokens['common-secondary'] : '#6E727A' }),
  Go: text({
    width: 63,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#AD6500',
    backgroundColor: '#FFF0DB',
  }),
}))

/** Something that raises the member's score. */
export const LevelTaskRow = ({ task, isLast = false, extra }: Props) => {
  // Icon and target aren't recorded. The caller's extra is spread last, so a key such as title in
  // it replaces the task's own.
  const { title, desc, button_text, tag, icon, target } = task
  return (
    <ExposureTracker object="task" extra={{ title, desc, button_text, tag, ...extra }}>
      <HrefLink href={target} wrap={false}>
        <Row last={isLast}>
          <Icon source={{ uri: icon }} resizeMode="stretch" />
          <Words>
            <LevelRow>
              <Title numberOfLines={1}>{title}</Title>
              {tag ? <Tag>{tag}</Tag> : null}
            </LevelRow>
            {desc ? <Desc>{desc}</Desc> : null}
          </Words>
          {button_text ? <Go numberOfLines={1}>{button_text}</Go> : null}
        </Row>
      </HrefLink>
    </ExposureTracker>
  )
}
