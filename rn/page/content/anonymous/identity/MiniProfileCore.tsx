/*
 * Shows a short profile of a member, either as a centred card with counts or as a compact row,
 * which may carry a button towards the nickname settings. The type picks the form, and the other
 * values are passed through to it. Both forms are drawn inside a theme context, so that a caller
 * can give this part another theme than the page around it.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { parseNum } from '@/core/util/counts'
import { useTapOnce } from '@/core/util/useTapOnce'
import { gossipUniqName } from '@/page/content/gossip/open/gossipNickname'

type Count = number | string

export interface MiniProfile {
  avatar?: string
  nickname?: string
  /** The line under the nickname. */
  role?: string
  /** The role is proved. Rows take a missing one for yes, the card for no. */
  judge?: boolean | number
  /**
   * Shown by the card only. Each count may be missing on its own, and so may the whole object.
   */
  stats?: { gossip?: Count; discuss?: Count; likes?: Count }
}

interface Props extends MiniProfile {
  /** 0 a card, 1 and 3 a row, 2 a row that leads to the nickname. */
  type?: number
  /**
   * Called in addition to opening the nickname settings, not in place of it, and only for type 2,
   * which has the button.
   */
  gotoSetting?: () => void
  /** When it is not that of the page. */
  semanticTheme?: Theme
}

/**
 * Name has two forms: 'apart' keeps 40 free at its right when there is no button, and 'short' caps
 * it at 166 when the button needs the room.
 */
const { Card, CardName, Role, RoleLine, Counts, Count, Line, Row, Column, Name, Settings } = makeParts(tokens => ({
  Card: view({ alignItems: 'center' }),
  CardName: text({ marginTop: 12, fontSize: 18, fontWeight: '500', color: tokens['common-primary'] }),
  RoleLine: view({ flexDirection: 'row', alignItems: 'center', marginTop: 4 }),
  Role: text({ flexShrink: 1, maxWidth: 279, fontSize: 12, color: tokens['common-secondary'] }),
  Counts: view({
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    marginTop: 20,
    marginBottom: 36,
  }),
  Count: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Line: text({ fontSize: 13, color: tokens['common-disabled'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 56 }),
  Column: view({ flex: 1, marginLeft: 8 }),
  Name: text(
    { fontSize: 14, color: tokens['common-primary'] },
    { apart: { marginRight: 40 }, short: { maxWidth: 166 } },
  ),
  Settings: part(Button, { width: 79, height: 36, borderRadius: 18, backgroundColor: tokens['common-main'] }),
}))

const mark = { width: 11, height: 11 }

/** Who a member is under a nickname, in short. */
export function MiniProfileCore({ type = 0, semanticTheme, ...profile }: Props) {
  // Read before the early return, because React needs the hooks of a component to run on each
  // render in the same order.
  const pageTheme = useTheme()
  // Any other number, such as 4, draws nothing. 1 and 3 give the same row, as only 2 is tested for
  // the button.
  if (![0, 1, 2, 3].includes(type)) return null
  // Without a theme from the caller the page's own is passed on, which changes nothing for the
  // parts inside.
  return (
    <ThemeContext value={semanticTheme ?? pageTheme}>
      {type === 0 ? <LargeCard {...profile} /> : <ProfileRow {...profile} hasButton={type === 2} />}
    </ThemeContext>
  )
}

/** For callers who name it. */
export default MiniProfileCore

/**
 * The default for judge holds only when it is undefined; 0 and false both become an unproved mark.
 * With no role the whole line is left out, the mark included. Missing stats become an empty
 * object, so that taking the three counts out of it cannot fail.
 */
function LargeCard({ avatar, nickname, role, judge = false, stats: { gossip, discuss, likes } = {} }: MiniProfile) {
  return (
    <Card>
      <Avatar uri={avatar} size={56} shape="round" />
      <CardName numberOfLines={1} ellipsizeMode="middle">
        {nickname}
      </CardName>
      {role ? (
        <RoleLine>
          <Role numberOfLines={1} ellipsizeMode="middle">
            {role}
          </Role>
          <PositionVerifiedMark isPositionJudge={Boolean(judge)} style={mark} />
        </RoleLine>
      ) : null}
      <Counts>
        <Count>{`发布${parseNum(gossip)}帖`}</Count>
        <Line>|</Line>
        <Count>{`参与讨论${parseNum(discuss)}次`}</Count>
        <Line>|</Line>
        <Count>{`获得${parseNum(likes)}赞`}</Count>
      </Counts>
    </Card>
  )
}

/**
 * Here a missing judge counts as proved, the opposite of the card, so a caller who knows the role
 * is unproved has to pass false or 0. The role is capped at 166 beside the button and at 267
 * without it.
 */
function ProfileRow({ avatar, nickname, role, judge = true, gotoSetting, hasButton }: Props & { hasButton: boolean }) {
  // The settings are opened first, then the caller is told, if it asked to be.
  const openSettings = useTapOnce(() => {
    gossipUniqName()
    gotoSetting?.()
  })
  return (
    <Row>
      <Avatar uri={avatar} size={36} shape="round" />
      <Column>
        <Name numberOfLines={1} ellipsizeMode="middle" apart={!hasButton} short={hasButton}>
          {nickname}
        </Name>
        {role ? (
          <RoleLine>
            <Role numberOfLines={1} ellipsizeMode="middle" style={{ maxWidth: hasButton ? 166 : 267 }}>
              {role}
            </Role>
            <PositionVerifiedMark isPositionJudge={Boolean(judge)} style={mark} />
          </RoleLine>
        ) : null}
      </Column>
      {hasButton ? (
        <Settings type="button_m_exact_blue_round" onClick={openSettings}>
          去设置
        </Settings>
      ) : null}
    </Row>
  )
}
