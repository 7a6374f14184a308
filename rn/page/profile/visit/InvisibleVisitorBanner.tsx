/*
 * Fills the place of the visitor list with a picture, two lines of text and two ways on: a button
 * for paying, and a link to the setting that turns the invisible mode off. It keeps no state; `fr`
 * is only handed on to the button.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { VisitHistoryHidePayButton } from '@/page/member/VisitHistoryHidePayButton'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import hiddenVisitors from '@/resource/profile/visit/hiddenVisitors.png'

/**
 * Picture and text sizes go through `scaleSize`, while the side padding of 16 and the 20 around
 * the link stay as written.
 */
const { Column, Picture, Line, TurnOff } = makeParts((tokens, isDark) => ({
  Column: view({ flex: 1, alignItems: 'center', paddingTop: scaleSize(114), backgroundColor: tokens['bg-card'] }),
  Picture: image({ width: scaleSize(337.5), height: scaleSize(200), marginBottom: scaleSize(74) }),
  Line: text({
    paddingHorizontal: 16,
    fontSize: scaleSize(28),
    lineHeight: scaleSize(80),
    color: isDark ? tokens['common-primary'] : '#3e3e3e',
  }),
  TurnOff: text({
    paddingVertical: 20,
    fontSize: scaleSize(28),
    color: isDark ? tokens['common-blue'] : '#1883ff',
  }),
}))

/** Who visits others unseen sees no visitors either, unless he is a member. */
export function InvisibleVisitorBanner({ fr = 'visit_history_hide' }: { fr?: string }) {
  const openNode = useOpenNode()
  return (
    <Column>
      <Picture source={hiddenVisitors} />
      <Line>不需要关闭隐身模式，也能看到对你感兴趣的人。</Line>
      <Line>开通会员，立即解锁隐身模式下查看访客记录。</Line>
      <VisitHistoryHidePayButton fr={fr} style={belowLines} />
      <TurnOff accessibilityRole="link" onPress={() => openNode('user_conf/profile_invisible_setting')}>
        或关闭隐身模式
      </TurnOff>
    </Column>
  )
}

/**
 * Read only when the banner is drawn, by which time the module has run to its end, so it may stand
 * below its use.
 */
const belowLines = { marginTop: 24 }
