/*
 * Shows the rights of one level as a grid of three to a row, under a heading that counts the open
 * ones. The record comes from the caller with the rights of all levels, and the list for this
 * level is picked out at each render. The heading stands outside the RecordLoader and so needs a
 * count even before the data is there, while the grid and the tips are drawn from loaded data.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'
import type { RecordStatus } from '@/core/list/useRecord'
import type { fetchEquityList, LevelRight } from '@/page/growth/level/levelApi'
import { getFullName } from '@/page/growth/level/levels'
import { openRights, rightTitles } from '@/page/growth/level/rightKinds'
import line from '@/resource/growth/level/line.png'
import panel from '@/resource/growth/level/panel.png'

interface Props {
  level: number
  equity: RecordStatus<Awaited<ReturnType<typeof fetchEquityList>>>
  /**
   * Called for locked rights as well: fetchEquityList has already given those an address where the
   * member can upgrade.
   */
  onOpen: (right: LevelRight) => void
}

/**
 * Panel clips its content, or the stretched picture in Behind would cover the rounded corners.
 * Behind comes first among the children so that the rest is painted over it.
 */
const { Panel, Behind, Ground, Rule, Line, RuleText, Grid, Right, Icon, Lock, Title, Desc, Tip } = makeParts(() => ({
  Panel: view({
    flexGrow: 1,
    marginTop: 20,
    paddingTop: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  }),
  Behind: view({ position: 'absolute', inset: 0 }),
  Ground: image({ width: '100%', height: '100%' }),
  Rule: view({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 }),
  Line: image({ flex: 1, height: 1 }, { mirrored: { transform: [{ scaleX: -1 }] } }),
  RuleText: text({ marginHorizontal: 14, fontSize: 12, lineHeight: 28, fontWeight: 'bold', color: '#fff' }),
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 }),
  Right: touchable(
    { width: '33.33%', alignItems: 'center', paddingVertical: 14, paddingHorizontal: 4 },
    { locked: { opacity: 0.5 } },
  ),
  Icon: netImage({ width: 40, height: 40, marginBottom: 6 }),
  Lock: view({ position: 'absolute', top: 10, right: '28%' }),
  Title: text({ fontSize: 12, lineHeight: 16, textAlign: 'center', color: '#fff' }),
  Desc: text({ marginTop: 2, fontSize: 10, lineHeight: 14, textAlign: 'center', color: '#ffffff99' }),
  Tip: text({
    marginTop: 8,
    paddingHorizontal: 24,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: '#ffffff99',
  }),
}))

/** What a level is good for: what is open there, and what a higher one opens. */
export const LevelRights = ({ level, equity, onOpen }: Props) => {
  // Matched by the level written in the rights, not by place in the list, so the order of the
  // reply doesn't matter. An empty list has no first right and never matches; it ends in the tip
  // that there is nothing to show, as a missing level does.
  const rights = equity.data?.list.find(([first]) => first?.level === level)
  // Five rights of which two are locked give 3. Without a list, while loading or after a failure,
  // the count comes from openRights, and a level unknown there counts as 0, which turns the
  // heading into the call to upgrade.
  const open = rights ? rights.filter(({ lock }) => !lock).length : (openRights[level] ?? 0)
  return (
    <Panel>
      <Behind>
        <Ground source={panel} resizeMode="stretch" />
      </Behind>
      <Rule>
        <Line source={line} resizeMode="stretch" />
        <RuleText accessibilityRole="header">
          {open > 0 ? `${getFullName(level)}可享 ${open} 项特权` : '升级后解锁特权'}
        </RuleText>
        <Line source={line} resizeMode="stretch" mirrored />
      </Rule>
      <RecordLoader record={equity}>
        {({ tipText }) => (
          <>
            <Grid>
              {rights?.map(right => (
                <Right
                  key={right.key}
                  accessibilityLabel={right.lock ? `${titleOf(right)}，未解锁` : undefined}
                  locked={Boolean(right.lock)}
                  onPress={() => onOpen(right)}
                >
                  <Icon source={{ uri: right.icon }} />
                  {right.lock ? (
                    <Lock>
                      <IconPicture kind="lock" size={14} color="#fff" />
                    </Lock>
                  ) : null}
                  <Title numberOfLines={1}>{titleOf(right)}</Title>
                  {right.desc ? <Desc numberOfLines={1}>{right.desc}</Desc> : null}
                </Right>
              ))}
            </Grid>
            {rights ? null : <Tip>暂时没有特权介绍</Tip>}
            {tipText ? <Tip>{tipText}</Tip> : null}
          </>
        )}
      </RecordLoader>
    </Panel>
  )
}

/**
 * An empty title falls back to the built-in one too, hence || and not ??.
 */
const titleOf = ({ key, title }: LevelRight) => title || rightTitles[key]
