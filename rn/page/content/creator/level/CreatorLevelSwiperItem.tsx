/*
 * Draws the page of one level: a picture as its title, a line with the number of rights, and the
 * rights themselves, which the caller passes as children. The picture holds the title, so its
 * label names the level for screen readers.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import type { CreatorLevel } from '@/page/content/creator/level/creatorLevels'

interface Props {
  /**
   * The number in the line is unLockRightsCount and not a count of the children, so the caller has
   * to take both from the same level.
   */
  data: CreatorLevel
  /** The member's. */
  currentLevel?: number
  /** The rights. */
  children?: ReactNode
}

/**
 * Flag lies outside the flow, so the title stays in place whether it is shown or not. It is shown
 * by strict equality: a member at level 0 gets it on page 0, and without a currentLevel no page
 * has it.
 */
const { Page, Title, Divider, Line, Count, Flag, Rights } = makeParts(tokens => ({
  Page: view({ alignItems: 'center', paddingTop: 20, paddingHorizontal: 12 }),
  Title: netImage({ width: px2dpBy393(174), height: px2dpBy393(35) }),
  Divider: view({ alignSelf: 'stretch', height: 1, marginVertical: 10, backgroundColor: tokens['common-border'] }),
  Line: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Count: text({ fontSize: 15, fontWeight: 'bold', color: tokens['common-blue'] }),
  Flag: text({
    position: 'absolute',
    top: 0,
    right: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    fontSize: 11,
    lineHeight: 20,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Rights: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignSelf: 'stretch' }),
}))

/** What a creator has at one level. */
export const CreatorLevelSwiperItem = ({ data, currentLevel, children }: Props) => (
  <Page>
    <Title source={{ uri: data.titleIcon }} accessibilityLabel={`LV${data.level}`} />
    <Divider />
    <Line>
      {`LV${data.level}等级可点亮 `}
      <Count>{data.unLockRightsCount}</Count>
      {' 项权益'}
    </Line>
    {currentLevel === data.level ? <Flag>当前等级</Flag> : null}
    <Rights>{children}</Rights>
  </Page>
)
